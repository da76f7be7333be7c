import { useContext, useEffect, useEffectEvent } from 'react';
import { onSystemBack } from '../../platform/systemBack';
import { ScreenShown } from '../sheet/Overlay';

/**
 * What the system's way back does while this screen shows: Android's key, or Escape in a browser. Without a function the
 * system does what it always does.
 *
 *     useSystemBack(hasChanges ? askWhetherToLeave : undefined);
 */
export function useSystemBack(onBack: (() => void) | undefined) {
  const isHeard = useContext(ScreenShown) && !!onBack;
  const act = useEffectEvent(() => onBack?.());
  useEffect(() => (isHeard ? onSystemBack(() => act()) : undefined), [isHeard]);
}
