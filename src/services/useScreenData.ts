import { useIsFocused } from '@react-navigation/native';
import { useNewest } from 'ov-mobile-shared/src/services/useNewest';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

type Shown<Data> = { key: string; data?: Data; hasFailed: boolean };

/**
 * What a screen shows from the back end. It is asked for each time that the screen comes into view, the first included,
 * with one request each time; what was there stays meanwhile. With another `key` it is about something else, and starts
 * anew. `load` gives nothing when it failed, as `ask` does. What does not change `isOnce` there, and is not asked for
 * again.
 *
 *     const { data, status, loadAgain } = useScreenData(() => ask(() => GroupService.getGroup(id)), id);
 *     return <Page status={status} onRetry={loadAgain}>…
 */
export function useScreenData<Data>(load: () => Promise<Data | undefined>, key = '', { isOnce = false } = {}) {
  const isFocused = useIsFocused();
  const [shown, setShown] = useState<Shown<Data>>({ key, hasFailed: false });
  const [isLoading, setIsLoading] = useState(true);
  const [isAsked, setIsAsked] = useState(false);
  const newest = useNewest();
  // Whoever keeps `loadAgain` for later still loads what the screen is about by then.
  const latest = useRef({ load, key });
  useLayoutEffect(() => {
    latest.current = { load, key };
  });

  const [run] = useState(() => async (byMember: boolean) => {
    const asked = latest.current;
    setIsLoading(true);
    setIsAsked(byMember);
    const data = await newest(asked.load().catch((error: unknown) => void console.warn(error)));
    const hasFailed = data === undefined;
    setShown((before) => ({
      key: asked.key,
      data: hasFailed && before.key === asked.key ? before.data : data,
      hasFailed,
    }));
    setIsLoading(false);
    return data;
  });

  const { data, hasFailed } = shown.key === key ? shown : { data: undefined, hasFailed: false };
  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is about something else
  useEffect(() => {
    if (isFocused && !(isOnce && data !== undefined)) void run(false);
  }, [isFocused, key, run]);
  const [loadAgain] = useState(() => () => run(true));

  const isMissing = data === undefined;
  return {
    data,
    /** For `Page` and `ListPage`: what there is to say while nothing can be shown. */
    status: isMissing ? (hasFailed && !isLoading ? ('failed' as const) : ('loading' as const)) : undefined,
    /** The first answer is awaited; later ones come behind what shows. */
    isLoading: isLoading && isMissing,
    /** For a list's sign of a pull: the member has asked for what comes. */
    isRefreshing: isLoading && isAsked && !isMissing,
    hasFailed: hasFailed && !isLoading,
    loadAgain,
  };
}
