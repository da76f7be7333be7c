import { useEffect, useEffectEvent, useState } from 'react';
import type { Article, Entry, Id } from '../../api/records';
import { loadEntry } from '../../library/content';

interface Answer {
  id: Id | undefined;
  entry?: Entry<Article>;
  failed?: true;
}

/** Loads an article, and another one as soon as it is wanted: late answers for the one before are dropped. */
export function useArticle(id: Id | undefined, onShown: (id: Id) => void) {
  const [answer, setAnswer] = useState<Answer>();
  const [tries, setTries] = useState(0);
  const tell = useEffectEvent(onShown);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another try asks anew
  useEffect(() => {
    let isWanted = true;
    void loadEntry('educationalContent', id).then((found) => {
      if (!isWanted) return;
      setAnswer({ id, ...found });
      if (found.entry) tell(found.entry.sys.id);
    });
    return () => {
      isWanted = false;
    };
  }, [id, tries]);
  const current = answer?.id === id ? answer : undefined;
  return {
    isLoading: !current,
    article: current?.entry,
    /** Another try makes sense only after a failure. */
    retry:
      current?.failed &&
      (() => {
        setAnswer(undefined);
        setTries(tries + 1);
      }),
  };
}
