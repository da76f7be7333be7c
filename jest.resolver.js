const reactNative = require('@react-native/jest-preset/jest/resolver');
const reanimated = require('react-native-reanimated/jest/resolver');

/** Jest takes one resolver, and both packages bring one: the second runs inside the first. */
module.exports = (request, options) => {
  // The phone's SDKs have no native side here: platform/x becomes its browser twin, where it has one. The way back is
  // React Native's own.
  const platform =
    /^\.{1,2}\/(?:.*\/)?platform\/[^./]+$|^ov-mobile-shared\/src\/platform\/[^./]+$/.test(request) &&
    !request.endsWith('/systemBack');
  const inside = /ov-mobile-shared\/src\/platform$/.test(options.basedir) && /^\.\/[^./]+$/.test(request);
  const resolve = (name) =>
    reanimated(name, {
      ...options,
      defaultResolver: (inner, innerOptions) =>
        reactNative(inner, { ...innerOptions, defaultResolver: options.defaultResolver }),
    });
  if (platform || inside)
    try {
      return resolve(`${request}.web`);
    } catch {}
  return resolve(request);
};
