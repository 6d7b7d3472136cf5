/** Jest can't load a module on demand, so in tests `import()` is a late `require`. */
const lateRequire = ({ template }) => {
  const build = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      CallExpression(path) {
        if (path.get('callee').isImport()) path.replaceWith(build({ SOURCE: path.node.arguments[0] }));
      },
    },
  };
};

module.exports = (api) => {
  api.cache(true);
  // Sticky headers have no public name, and lint guards all other imports.
  const presets = [['babel-preset-expo', { disableDeepImportWarnings: true }]];
  return { presets, env: { test: { plugins: [lateRequire] } } };
};
