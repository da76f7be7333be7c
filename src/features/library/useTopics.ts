import { useIsFocused } from '@react-navigation/native';
import { loadPages, type TopicItem, toTopicItem } from 'ov-mobile-shared/src/library/content';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/**
 * The topics of the library, page by page. Whenever the screen comes into view and some are missing, it goes on where it
 * stopped.
 */
export function useTopics() {
  const [topics, setTopics] = useState<TopicItem[]>([]);
  const [status, setStatus] = useState<'loading' | 'failed'>();
  const known = useRef({ count: 0, total: 0, isLoading: false });
  const isFocused = useIsFocused();

  const load = async (isAnew: boolean) => {
    const now = known.current;
    if (now.isLoading) return;
    now.isLoading = true;
    setStatus('loading');
    let kept = isAnew ? 0 : now.count;
    const hasAll = await loadPages({ content_type: 'topics', include: 2, skip: kept }, (entries, total) => {
      const place = kept;
      kept += entries.length;
      Object.assign(now, { count: kept, total: Math.max(place && now.total, total) });
      setTopics((before) => [...before.slice(0, place), ...entries.map(toTopicItem)]);
    });
    now.isLoading = false;
    setStatus(hasAll ? undefined : 'failed');
  };

  const goOn = useEffectEvent(() => {
    const { count, total } = known.current;
    if (!count || count < total) void load(false);
  });
  useEffect(() => {
    if (isFocused) goOn();
  }, [isFocused]);

  return { topics, status, goOn: () => void load(false), refresh: () => void load(true) };
}
