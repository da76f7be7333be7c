import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that the system shows while the app starts. */
export const splashScreen = {
  /** Leaves it up after the first screen was drawn, until `hide`. To be called as the app loads. */
  keep: () => void preventAutoHideAsync().catch(() => {}),
  /** Where it is hidden already, nothing happens. */
  hide: () => hide(),
};
