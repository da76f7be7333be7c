/** Jest can't run `import()`. */
const requireLater = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type === 'Import')
        path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${path.node.arguments[0]}))`);
    },
  },
});

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? [requireLater] : [],
});
