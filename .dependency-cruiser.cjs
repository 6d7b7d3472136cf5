const above = (name, path, to, comment) => ({ name, comment, severity: 'error', from: { path }, to: { path: to } });

/** Dependencies point one way: app, screens, components, services, foundation, device. */
module.exports = {
  forbidden: [
    { name: 'no-cycles', severity: 'error', from: {}, to: { circular: true, dependencyTypesNot: ['type-only'] } },
    above('platform-knows-no-app', '^platform/', '^app/', 'The platform serves every brand build.'),
    above('components-below-screens', '^platform/(?!screens/)', '^platform/screens/', 'Screens use everything else, never the reverse.'),
    above(
      'services-below-components',
      '^platform/(config|constants|utils|storage|device|translations|api|auth|analytics|tracker|offline|filters)/.*\\.ts$',
      '^platform/components/',
      'Services have no look.',
    ),
    above(
      'foundation-below-services',
      '^platform/(config|constants|storage|device)/',
      '^platform/(translations|api(?!/generated/schema)|auth|analytics|tracker|offline|filters|notifications|community|components)/',
      'The foundation knows no service, only the vocabulary of the backend.',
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
