import { BackHandler } from 'react-native';

/** Android's key or gesture for "back". The one who listened last gets it, alone. Gives the end of listening. */
export function onSystemBack(act: () => void): () => void {
  const listening = BackHandler.addEventListener('hardwareBackPress', () => {
    act();
    return true;
  });
  return () => listening.remove();
}
