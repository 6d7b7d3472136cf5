import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { appNameConfig } from './app/brand/name.ts';
import { version } from './package.json';
import { withChangedProject } from './scripts/androidProject.ts';

/**
 * Settings reach the app by name through platform/device/settings; names that are not listed here stay out of the build. One with
 * BrightcoveAuthContextProvider adds BRIGHTCOVE_CLIENT_ID and BRIGHTCOVE_SECRET_KEY, which everybody can read there.
 */
const settingNames = [
  'ENVIRONMENT',
  'API_BFF_URL',
  'WS_BFF_URL',
  'API_URL',
  'WEB_URL',
  'FR_URL',
  'PDF_VIEWER_URL',
  'REACHABILITY_URL',
  'VERSIONS_URL',
  'PROD_HOST',
  'LRS_IRI',
  'LRS_USER_IRI',
  'WEB_VIEW_EXIT_HOST',
  'BRIGHTCOVE_ACCOUNT_ID',
  'BRIGHTCOVE_FALLBACK_ACCOUNT_ID',
  'BRIGHTCOVE_PLAYBACK_URL',
  'BRIGHTCOVE_API_URL',
  'BRIGHTCOVE_OAUTH_URL',
  'BRIGHTCOVE_POLICY_KEY',
];
/** The keys of further accounts have the account's id at their end. */
const isSetting = (name: string) => settingNames.includes(name.replace(/_\d+$/, ''));

// What is left empty counts as not given, or it would take the place of the app's own value.
const settings = Object.fromEntries(Object.entries(process.env).filter(([name, value]) => isSetting(name) && value));

/** Under each family name that the brand's text styles use, a free face; the browser gets its own in fontFiles.web.ts. */
const fonts = Object.entries({
  OptimaLTStd: './app/brand/typography/Heading.ttf',
  'OptimaLTStd-Medium': './node_modules/@expo-google-fonts/alegreya-sans/500Medium/AlegreyaSans_500Medium.ttf',
  'OptimaLTStd-DemiBold': './node_modules/@expo-google-fonts/alegreya-sans/700Bold/AlegreyaSans_700Bold.ttf',
  'OptimaLTStd-Bold': './node_modules/@expo-google-fonts/alegreya-sans/700Bold/AlegreyaSans_700Bold.ttf',
  'OptimaDisplay-Book': './node_modules/@expo-google-fonts/alegreya-sans/500Medium/AlegreyaSans_500Medium.ttf',
  'OptimaDisplay-Light': './node_modules/@expo-google-fonts/alegreya-sans/400Regular/AlegreyaSans_400Regular.ttf',
}).map(([fontFamily, path]) => ({
  fontFamily,
  // Also for bold, or Android would thicken the face.
  fontDefinitions: [400, 700].map((weight) => ({ path, weight })),
}));

/** The account for analytics and crash reports; a build without this file reports nothing. */
const googleServicesFile = './google-services.json';
const reportsToFirebase = existsSync(googleServicesFile);

/** Links in mails open the app at these pages. The browser keeps the site's others, which would only lead back here. */
const sitePages = [
  '/brands',
  '/products',
  '/lessons',
  '/blog',
  '/news-trends',
  '/events',
  '/resources',
  '/videos',
  '/retail-operations',
  '/library',
  '/badges',
  '/profile',
  '/login',
  '/reset-password',
  '/email-confirmation',
];

const { WEB_URL = '', PROD_HOST } = settings;
/** The system hands over only links whose site vouches for the app, which takes a public address. */
const siteHosts = [
  ...new Set(
    [WEB_URL.startsWith('https:') ? new URL(WEB_URL).hostname : undefined, PROD_HOST]
      .filter((host) => host !== undefined && host !== '')
      .flatMap((host) => [host.replace(/^www\./, ''), `www.${host.replace(/^www\./, '')}`]),
  ),
];

const bundleId = 'com.zaq.academy';
const buildNumber = 180;

const config: ExpoConfig = {
  name: appNameConfig.name,
  slug: 'zaq',
  scheme: 'zaq',
  version,
  orientation: 'default',
  icon: './assets/icon.png',
  platforms: ['android', 'web'],
  android: {
    package: bundleId,
    versionCode: buildNumber,
    adaptiveIcon: {
      foregroundImage: './assets/icon-foreground.png',
      monochromeImage: './assets/icon-monochrome.png',
      backgroundColor: '#19428A',
    },
    // Libraries ask for these; the app neither records sound, nor draws over others, nor looks through people's files, nor has ads.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.READ_MEDIA_AUDIO',
      'com.google.android.gms.permission.AD_ID',
    ],
    ...(siteHosts.length > 0 && {
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          // Android takes each of these hosts with each of these paths.
          data: [{ scheme: 'https' }, ...siteHosts.map((host) => ({ host })), ...sitePages.map((pathPrefix) => ({ pathPrefix }))],
        },
      ],
    }),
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

export default withChangedProject(config);
