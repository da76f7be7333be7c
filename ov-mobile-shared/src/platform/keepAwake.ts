import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';

/** Keeps the screen on while it is needed and the component stands. */
export function useKeepAwake(isNeeded = true) {
  const tag = useId();
  useEffect(() => {
    if (!isNeeded) return;
    const activated = activateKeepAwakeAsync(tag).catch(() => {});
    return () => void activated.then(() => deactivateKeepAwake(tag)).catch(() => {});
  }, [isNeeded, tag]);
}
