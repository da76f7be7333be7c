const listeners: (() => void)[] = [];

/** Sheets and dialogs take "Escape" for themselves: it then doesn't come as far as the window. */
function hear({ key, isComposing }: KeyboardEvent) {
  if (key === 'Escape' && !isComposing) listeners.at(-1)?.();
}

/** In a browser "Escape" takes the place of a phone's back key. */
export function onSystemBack(act: () => void): () => void {
  if (!listeners.length) window.addEventListener('keyup', hear);
  listeners.push(act);
  return () => {
    listeners.splice(listeners.indexOf(act), 1);
    if (!listeners.length) window.removeEventListener('keyup', hear);
  };
}
