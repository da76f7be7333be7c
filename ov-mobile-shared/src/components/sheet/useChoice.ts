import { useRef } from 'react';

/**
 * For a sheet of actions. The chosen one runs when the sheet has gone, so that whatever it opens has the screen: iOS shows
 * nothing over a sheet that closes, or closes that in its place.
 */
export function useChoice(isOpen: boolean, onClosed: () => void) {
  const chosen = useRef<(() => void) | undefined>(undefined);
  const choose = (action?: () => void) => {
    if (!isOpen) return; // a second tap while it closes
    chosen.current = action;
    onClosed();
  };
  const onGone = () => {
    const action = chosen.current;
    chosen.current = undefined;
    action?.();
  };
  return { choose, onGone };
}
