/** Jest can't load modules later: in tests an `import()` becomes a `require`. */
const importAsRequire = ({ template }) => {
  const build = template.expression('Promise.resolve().then(() => require(PATH))');
  return {
    visitor: {
      Import: ({ parentPath: call }) =>
        void call.replaceWith(build({ PATH: call.node.arguments[0] })),
    },
  };
};

module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [importAsRequire] } } };
};
