import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';

/** Forgets what web pages in the app have kept. On iOS each keeps its own only for as long as it shows. */
export async function clearWebPages() {
  if (Platform.OS === 'android') await requireNativeModule<{ clear(): Promise<void> }>('WebPages').clear();
}
