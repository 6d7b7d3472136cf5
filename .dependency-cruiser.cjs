/**
 * Holds the folder order of the repository as import rules, each a pattern for the importing file
 * and one for the imported file. This helper builds the one-way rules: an import from a file under
 * path to a file under to is an error, unless the importing file has .test. in its name. The rules
 * built by hand below need something it can't express, such as several exceptions or a check for
 * circles. Layers are told apart by folder names under platform/, so moving a file to another
 * folder changes what it may import.
 */
const above = (name, path, to, comment) => ({ name, comment, severity: 'error', from: { path, pathNot: '\\.test\\.' }, to: { path: to } });

/**
 * Alternatives for a regular expression, without brackets of their own, so each use has to wrap
 * them in a group. A folder in neither list falls under the rule for services: platform/auth may
 * not import platform/components.
 */
const looks = 'components|shell|screens|gallery';
/**
 * These folders may import each other, so utils may use storage, but not platform/auth. device is
 * listed too, and its own rule further down narrows it to imports from device alone.
 */
const foundation = 'config|constants|utils|storage|device';

/** Dependencies point one way: app, screens, components, services, foundation, device. A new folder in platform/ is a service. */
module.exports = {
  forbidden: [
    {
      name: 'no-cycles',
      comment: 'What is imported on demand, as the later screens are, may import those who ask for it.',
      severity: 'error',
      from: {},
      to: { circular: true, dependencyTypesNot: ['type-only'], viaOnly: { dependencyTypesNot: ['dynamic-import'] } },
    },
    above('platform-knows-no-app', '^platform/', '^app/', 'The platform serves every brand build.'),
    above(
      'screens-below-app',
      '^platform/(?!screens|gallery)',
      '^platform/(screens|gallery)/',
      'Only the app and the gallery open screens.',
    ),
    above('services-below-components', `^platform/(?!${looks})`, `^platform/(${looks})/`, 'Services have no look.'),
    above(
      'foundation-below-services',
      `^platform/(${foundation})/`,
      `^platform/(?!${foundation}|api/generated/schema|translations/messages)`,
      'The foundation knows no service, only the vocabulary of the backend and the names of the texts.',
    ),
    above('device-at-the-bottom', '^platform/device/', '^(app|platform/(?!device/))', 'A device module speaks only of the device.'),
    {
      name: 'native-only-in-device',
      comment: 'One door to the phone: wrap the capability in platform/device.',
      severity: 'error',
      from: { path: '^(app|platform)/', pathNot: ['^platform/device/', '\\.test\\.'] },
      to: {
        path: 'node_modules/(expo-(?!image/|linear-gradient/)|react-native-(mmkv|pdf|webview|blob-util|view-shot|nitro-modules)|jail-monkey|@react-native-community/netinfo|@react-native-firebase)',
      },
    },
    {
      name: 'testing-only-in-tests',
      severity: 'error',
      from: { path: '^(app|platform)/', pathNot: '\\.test\\.' },
      to: { path: '^testing/' },
    },
    {
      name: 'app-without-backend',
      severity: 'error',
      from: { path: '^(app|platform)/', pathNot: '\\.test\\.' },
      to: { path: '^(backend|e2e)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '(^|/)(dist|screenshots)/' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      extensions: ['.ts', '.tsx', '.js', '.json', '.d.ts'],
      conditionNames: ['react-native', 'import', 'require', 'default'],
    },
  },
};
