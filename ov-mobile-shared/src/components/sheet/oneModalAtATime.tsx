import { createContext, type ReactNode, useContext, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Platform } from 'react-native';

/** The modals that want to lie over the same ground, in the order in which they came. */
class Ground {
  private readonly modals: object[] = [];
  private readonly watchers = new Set<() => void>();
  readonly watch = (watcher: () => void) => {
    this.watchers.add(watcher);
    return () => this.watchers.delete(watcher);
  };
  readonly isFirst = (modal: object) => this.modals[0] === modal;
  enter(modal: object) {
    this.modals.push(modal);
    this.tell();
    return () => {
      this.modals.splice(this.modals.indexOf(modal), 1);
      this.tell();
    };
  }
  private tell() {
    for (const watcher of this.watchers) watcher();
  }
}

/** The app, or for what stands in a modal, that one. */
const Under = createContext(new Ground());

/** iOS lays one modal over the app, and one over each modal. A second one would never show: it waits until the first has gone. */
function useTurnOnIos(wants: boolean) {
  const ground = useContext(Under);
  const [modal] = useState(() => ({}));
  useLayoutEffect(() => (wants ? ground.enter(modal) : undefined), [wants, ground, modal]);
  return useSyncExternalStore(ground.watch, () => ground.isFirst(modal)) && wants;
}

/** Whether a modal that wants to show may do so. */
export const useTurn = Platform.OS === 'ios' ? useTurnOnIos : (wants: boolean) => wants;

/** Around the content of a modal. */
export function OwnGround({ children }: { children: ReactNode }) {
  const [ground] = useState(() => new Ground());
  return <Under value={ground}>{children}</Under>;
}
