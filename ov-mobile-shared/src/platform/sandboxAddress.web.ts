/** The local back end serves the app's page too. Tests have no page. */
export const sandboxAddress =
  globalThis.location?.origin ?? (process.env.EXPO_PUBLIC_SANDBOX || 'http://localhost:8090');
