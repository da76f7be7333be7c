/** Loads with the module around it what `import()` would load later. */
const requireInstead = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type === 'Import')
        path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${path.node.arguments[0]}))`);
    },
  },
});

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Jest can't run `import()`.
  plugins: api.env('test') ? [requireInstead] : [],
  // This SDK splits itself in pieces, and what its pieces share would load with the first screen.
  overrides: [{ test: (file) => file?.includes('/@sendbird/chat/') ?? false, plugins: [requireInstead] }],
});
