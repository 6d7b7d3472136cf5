import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';

/** Settings reach the app by name through platform/device/settings; names that are not listed here stay out of the build. */
const settingNames =
  /^(ENVIRONMENT|API_BFF_URL|WS_BFF_URL|API_URL|WEB_URL|FR_URL|PDF_VIEWER_URL|REACHABILITY_URL|VERSIONS_URL|PROD_HOST|LRS_IRI|LRS_USER_IRI|WEB_VIEW_EXIT_HOST|BRIGHTCOVE_[A-Z_]+(\d+)?)$/;

const settings = Object.fromEntries(Object.entries(process.env).filter(([name]) => settingNames.test(name)));

/** Under each family name that the brand's text styles use, a free face; the browser gets its own in fontFiles.web.ts. */
const fonts = Object.entries({
  OptimaLTStd: 'marcellus/400Regular/Marcellus_400Regular.ttf',
  'OptimaLTStd-Medium': 'alegreya-sans/500Medium/AlegreyaSans_500Medium.ttf',
  'OptimaLTStd-DemiBold': 'alegreya-sans/700Bold/AlegreyaSans_700Bold.ttf',
  'OptimaLTStd-Bold': 'alegreya-sans/700Bold/AlegreyaSans_700Bold.ttf',
  'OptimaDisplay-Book': 'alegreya-sans/500Medium/AlegreyaSans_500Medium.ttf',
  'OptimaDisplay-Light': 'alegreya-sans/400Regular/AlegreyaSans_400Regular.ttf',
}).map(([fontFamily, file]) => ({
  fontFamily,
  // Also for bold, or Android would thicken the face.
  fontDefinitions: [400, 700].map((weight) => ({ path: `./node_modules/@expo-google-fonts/${file}`, weight })),
}));

/** The account for analytics and crash reports; a build without this file reports nothing. */
const googleServicesFile = './google-services.json';
const reportsToFirebase = existsSync(googleServicesFile);

const bundleId = 'com.zaq.academy';
const buildNumber = 180;

const config: ExpoConfig = {
  name: 'Zaq',
  slug: 'zaq',
  scheme: 'zaq',
  version: '1.8.0',
  orientation: 'default',
  icon: './assets/icon.png',
  userInterfaceStyle: 'light',
  platforms: ['android', 'web'],
  android: {
    package: bundleId,
    versionCode: buildNumber,
    adaptiveIcon: {
      foregroundImage: './assets/icon-foreground.png',
      monochromeImage: './assets/icon-monochrome.png',
      backgroundColor: '#19428A',
    },
    permissions: ['android.permission.READ_MEDIA_IMAGES'],
    ...(reportsToFirebase && { googleServicesFile }),
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  plugins: [
    ['expo-font', { android: { fonts } }],
    'expo-localization',
    'expo-secure-store',
    'expo-screen-orientation',
    // Browsers show the same from public/index.html.
    ['expo-splash-screen', { image: './public/splash.png', imageWidth: 200, backgroundColor: '#19428A' }],
    'expo-video',
    ...(reportsToFirebase ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics'] : []),
  ],
  experiments: { reactCompiler: true },
  // Browsers are not told what stands under "android".
  extra: { settings, bundleId, buildNumber },
};

export default config;
