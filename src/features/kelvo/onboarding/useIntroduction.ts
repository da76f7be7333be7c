import type { KelvoType } from 'ov-mobile-shared/src/api/records';
import { loadEntry } from 'ov-mobile-shared/src/library/content';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useState } from 'react';
import { ask } from '../../../services/ask';
import { ConversationService } from '../../../services/ConversationService';
import { connectKelvo } from '../../../store/kelvo/connector';
import { isWhole, type TypeContent, toTypeContent } from '../parts/typeContent';

const useMarker = connectKelvo(({ kelvo }) => ({ marker: kelvo.kelvoOnBoardingContext?.marker }));

/**
 * What introduces a part. It is loaded once; whoever is in the middle of the part's questions then goes on to them, by
 * `goOn`.
 */
export function useIntroduction(
  { id, contentfulEntryId, children }: KelvoType,
  goOn: (content: TypeContent | null) => void,
) {
  const { marker } = useMarker();
  const [loaded, setLoaded] = useState<{ id: string; content: TypeContent | null; hasFailed: boolean }>();
  const [tries, setTries] = useState(0);
  const end = useEffectEvent((content: TypeContent | null, hasFailed: boolean, isKnown: boolean) => {
    setLoaded({ id, content, hasFailed });
    if (isKnown && children.some((question) => question.id === marker)) goOn(content);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another try loads it anew
  useEffect(() => {
    let isWanted = true;
    const load = async () => {
      const [{ entry, failed }, type] = await Promise.all([
        loadEntry('kelvoTypes', contentfulEntryId),
        ask(
          () => ConversationService.getKelvoType(id),
          () => AlertUtil.showErrorMessage('Type not available'),
        ),
      ]);
      const content = entry && toTypeContent(entry.fields);
      if (isWanted) end(content && isWhole(content) ? content : null, !!failed, !!type);
    };
    void load();
    return () => {
      isWanted = false;
    };
  }, [id, contentfulEntryId, tries]);
  const isLoading = loaded?.id !== id;
  return {
    content: isLoading ? null : loaded.content,
    isLoading,
    hasFailed: !isLoading && loaded.hasFailed,
    loadAgain() {
      setLoaded(undefined);
      setTries(tries + 1);
    },
  };
}
