import { Platform } from 'react-native';

/**
 * For a drawing with a name. In a button Android would make `accessible` a stop of its own, and leave its name out of the
 * button's; alone it is read without. iOS reads it alone only with it.
 */
export const says = { accessible: Platform.OS !== 'android' } as const;
