import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';
import { appNameConfig } from '../app/brand/name.ts';

type Change = [generated: string, changed: string];

/** Changes a generated file, where an earlier run has not done so. */
const change = (contents: string, changes: Change[]) =>
  changes.reduce((text, [generated, changed]) => {
    if (text.includes(changed)) return text;
    if (!text.includes(generated)) throw new Error(`The generated project lacks what the app changes there: ${generated}`);
    return text.replace(generated, () => changed);
  }, contents);

const start = '  override fun onCreate(savedInstanceState: Bundle?) {\n';
const rootName = 'getMainComponentName(): String = "main"';

const inActivity: Change[] = [
  // The system starts an app from the list of recent apps with the link that once launched it, and only after that names the one
  // just pressed, if there is one. The script sees only what stands in the intent.
  [
    start,
    `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

${start}    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null
`,
  ],
  // The brand registers the app by this name.
  [rootName, rootName.replace('main', appNameConfig.name)],
];

const beginning = '    loadReactNative(this)\n';
const network = 'com.facebook.react.modules.network';

const inApplication: Change[] = [
  // Requests and pictures would wait for ever where a connection has died, and the next ones on that same connection, as when the
  // phone leaves a Wi-Fi without internet for its mobile network. Only a request that ends for its silence tells the client so, and
  // the app calls most of its questions off after 30 s. Pings would end slow connections, too: their answers wait behind what is
  // being loaded.
  // Many a network drops idle connections without a word, so whoever comes back to the app after a while starts on new ones: the
  // pool ends old ones by a clock that stands while the phone sleeps. In front, the check of the internet leaves no such pause.
  // Where a network's IPv6 leads nowhere, the client would try all of those addresses before the first IPv4 one, and the check of
  // the internet doesn't wait for that. So one IPv4 address goes first, and soon gives way where it is the dead one.
  [
    beginning,
    `    ${network}.OkHttpClientProvider.setOkHttpClientFactory(${network}.OkHttpClientFactory {
      val connections = okhttp3.ConnectionPool()
      var lastRequest = 0L
      ${network}.OkHttpClientProvider.createClientBuilder()
        .connectionPool(connections)
        .connectTimeout(5, java.util.concurrent.TimeUnit.SECONDS)
        .dns(object : okhttp3.Dns {
          override fun lookup(hostname: String): List<java.net.InetAddress> {
            val addresses = okhttp3.Dns.SYSTEM.lookup(hostname)
            return (addresses.filterIsInstance<java.net.Inet4Address>().take(1) + addresses).distinct()
          }
        })
        .addInterceptor { chain ->
          synchronized(connections) {
            val now = android.os.SystemClock.elapsedRealtime()
            if (now - lastRequest > 90_000) connections.evictAll()
            lastRequest = now
          }
          val patience = when {
            chain.request().method == "HEAD" -> 9
            chain.request().header("accept")?.contains("json") == true -> 25
            // Photos, and the renewal of the session
            chain.request().method == "POST" -> 120
            else -> 60
          }
          chain.withReadTimeout(patience, java.util.concurrent.TimeUnit.SECONDS).proceed(chain.request())
        }
        .dispatcher(okhttp3.Dispatcher().apply { maxRequestsPerHost = 10 })
        .build()
    })
${beginning}`,
  ],
];

const signing = '    signingConfigs {\n';
const templatesKey = `/signed-apk-android.
            signingConfig signingConfigs.debug`;

const rules = '"proguard-rules.pro"';

/** The owner's key is named outside of the project, which can be generated anew at any time. */
const inBuild: Change[] = [
  [
    signing,
    `${signing}        release {
            // A release without its key ends there, and says what is missing.
            def own = { key -> project.findProperty(key) ?: "$key is missing" }
            storeFile file(own('ZAQ_UPLOAD_STORE_FILE'))
            storePassword own('ZAQ_UPLOAD_STORE_PASSWORD')
            keyAlias own('ZAQ_UPLOAD_KEY_ALIAS')
            keyPassword own('ZAQ_UPLOAD_KEY_PASSWORD')
        }
`,
  ],
  [templatesKey, templatesKey.replace('.debug', '.release')],
  // What a release build must not shrink
  [rules, `${rules}, "../../scripts/proguard-rules.pro"`],
];

/** The app's permissions imply this hardware, and without a word the store keeps the app from devices that lack a part of it. */
const optionalHardware = ['camera', 'camera.autofocus', 'wifi'];

/** What the app needs otherwise than the template of Android projects has it */
export function withChangedProject(config: ExpoConfig): ExpoConfig {
  const withActivity = withMainActivity(config, (activity) => {
    activity.modResults.contents = change(activity.modResults.contents, inActivity);
    return activity;
  });
  const withApplication = withMainApplication(withActivity, (application) => {
    application.modResults.contents = change(application.modResults.contents, inApplication);
    return application;
  });
  const withBuild = withAppBuildGradle(withApplication, (build) => {
    build.modResults.contents = change(build.modResults.contents, inBuild);
    return build;
  });
  const withManifest = withAndroidManifest(withBuild, (file) => {
    file.modResults.manifest['uses-feature'] = optionalHardware.map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    // On Android 7 to 10, another app could otherwise lay a login of its own over this one.
    AndroidConfig.Manifest.getMainActivityOrThrow(file.modResults).$['android:taskAffinity'] = '';
    return file;
  });
  // The brand has no dark look, so the system's own dialogs and pickers stay light as well, and no phone darkens the app by itself.
  return withAndroidStyles(withManifest, (styles) => {
    const theme = styles.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme) throw new Error('The theme of the generated project has another name');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    const item = { $: { name: 'android:forceDarkAllowed' }, _: 'false' };
    styles.modResults = AndroidConfig.Styles.setStylesItem({ xml: styles.modResults, parent: theme.$, item });
    return styles;
  });
}
