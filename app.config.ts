import type { ExpoConfig } from 'expo/config';

/** Settings reach the app by name through platform/device/settings; names that are not listed here stay out of the build. */
const settingNames =
  /^(ENVIRONMENT|API_BFF_URL|WS_BFF_URL|API_URL|WEB_URL|FR_URL|PDF_VIEWER_URL|REACHABILITY_URL|VERSIONS_URL|PROD_HOST|LRS_IRI|BRIGHTCOVE_[A-Z_]+(\d+)?)$/;

const settings = Object.fromEntries(Object.entries(process.env).filter(([name]) => settingNames.test(name)));

const config: ExpoConfig = {
  name: 'Zaq',
  slug: 'zaq',
  scheme: 'zaq',
  version: '1.8.0',
  orientation: 'default',
  icon: './assets/icon.png',
  userInterfaceStyle: 'light',
  platforms: ['android', 'web'],
  android: { package: 'com.zaq.academy', versionCode: 180 },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  plugins: ['expo-font', 'expo-localization', 'expo-secure-store', 'expo-screen-orientation', 'expo-video'],
  experiments: { reactCompiler: true },
  extra: { settings },
};

export default config;
