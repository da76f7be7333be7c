/** The local back end serves the app's page too. */
export const sandboxAddress = globalThis.location?.origin ?? 'http://localhost:8090';
