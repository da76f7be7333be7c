import { reloadAppAsync } from 'expo';

/** Starts the app's logic anew, as if the member had opened the app. */
export const restartApp = () => reloadAppAsync();
