jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} })); // react-native-mmkv then brings its own stand-in
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
require('react-native-reanimated').setUpTests();

// What a test leaves to happen later, such as the end of a message, would keep its process awake.
const begin = globalThis.setTimeout;
const begun: NodeJS.Timeout[] = [];
globalThis.setTimeout = Object.assign((...call: Parameters<typeof begin>) => {
  const timer = begin(...call);
  begun.push(timer);
  return timer;
}, begin);
afterAll(() => begun.forEach(clearTimeout));
