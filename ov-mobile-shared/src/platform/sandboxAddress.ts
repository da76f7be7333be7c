import { Platform } from 'react-native';

/** Where the local back end is. The Android emulator knows its host machine by an address of its own. */
export const sandboxAddress =
  process.env.EXPO_PUBLIC_SANDBOX || `http://${Platform.OS === 'android' ? '10.0.2.2' : 'localhost'}:8090`;
