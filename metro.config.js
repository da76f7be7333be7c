const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, in place of all with the start of the app.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...about) => {
  const { transform, ...rest } = await getTransformOptions(...about);
  return { ...rest, transform: { ...transform, inlineRequires: true } };
};

module.exports = config;
