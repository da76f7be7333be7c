import type { Article, Entry, Id } from 'ov-mobile-shared/src/api/records';
import { loadEntry } from 'ov-mobile-shared/src/library/content';
import { useEffect, useRef, useState } from 'react';

/** Articles by their ids, in that order. Each is asked for once, or again when the network is back; what the content service does not know is left out. */
export function useArticles(ids: readonly Id[], isOnline: boolean): Entry<Article>[] {
  const [articles, setArticles] = useState<Readonly<Record<Id, Entry<Article>>>>({});
  const asked = useRef(new Set<Id>());
  useEffect(() => {
    const load = async (id: Id) => {
      asked.current.add(id);
      const { entry, failed } = await loadEntry('educationalContent', id);
      if (entry) setArticles((before) => ({ ...before, [id]: entry }));
      if (failed) asked.current.delete(id);
    };
    if (isOnline) for (const id of ids) if (!asked.current.has(id)) void load(id);
  }, [ids, isOnline]);
  return ids.flatMap((id) => articles[id] ?? []);
}
