import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

/**
 * What a screen shows from the back end. It is asked for each time that the screen comes into view, the first included,
 * with one request each time; what was there stays meanwhile. With another `key` it is about something else, and starts
 * anew. `load` gives nothing when it failed, as `ask` does.
 */
export function useScreenData<Data>(load: () => Promise<Data | undefined>, key = '') {
  const isFocused = useIsFocused();
  const [shown, setShown] = useState<{ key: string; data?: Data; hasFailed: boolean }>({ key, hasFailed: false });
  const [isLoading, setIsLoading] = useState(true);
  const newest = useRef(0);
  const latestLoad = useRef(load);
  latestLoad.current = load;

  const reload = async () => {
    const mine = ++newest.current;
    setIsLoading(true);
    const data = await latestLoad.current();
    if (mine !== newest.current) return;
    setShown((before) => ({
      key,
      data: data ?? (before.key === key ? before.data : undefined),
      hasFailed: data === undefined,
    }));
    setIsLoading(false);
  };
  const latestReload = useRef(reload);
  latestReload.current = reload;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is about something else
  useEffect(() => {
    if (isFocused) void latestReload.current();
  }, [isFocused, key]);
  useEffect(() => () => void newest.current++, []);

  const isCurrent = shown.key === key;
  return {
    data: isCurrent ? shown.data : undefined,
    /** The first answer is awaited; later ones come behind what shows. */
    isLoading: isLoading && !(isCurrent && shown.data !== undefined),
    isReloading: isLoading,
    hasFailed: isCurrent && shown.hasFailed && !isLoading,
    reload,
  };
}
