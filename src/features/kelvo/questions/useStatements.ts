import type { KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { useEffect, useEffectEvent, useState } from 'react';
import { ask } from '../../../services/ask';
import { ProfileService } from '../../../services/ProfileService';
import { connectKelvo } from '../../../store/kelvo/connector';

const useQueue = connectKelvo(() => ({}));

/** The keys of the answers that a question lists. Some records put them into "#{…}". */
const keysOf = ({ kelvoMetaData: { description } }: KelvoQuestion) =>
  description.type === 'NUMERIC_LIST' ? description.values.map((key) => key.replace(/^.*?\{(.*)\}.*$/, '$1')) : [];

/**
 * What the member has said earlier, for questions that list it: nothing until it is there. What is on its way to the back
 * end is waited for. When it can't be loaded, `instead` is what is known here.
 */
export function useStatements(question: KelvoQuestion | undefined, instead: (keys: string[]) => string[] = () => []) {
  const { saveProfileElements } = useQueue();
  const [texts, setTexts] = useState<string[]>();
  const keys = question ? keysOf(question) : [];
  const key = keys.join('\n');
  const load = useEffectEvent((isWanted: () => boolean) => {
    if (!keys.length) return;
    saveProfileElements([], async () => {
      if (!isWanted()) return;
      const reply = await ask(
        () => ProfileService.getDataElements({ profileElementKeys: keys }),
        ({ message }) => console.warn('Earlier answers are missing', message),
      );
      if (isWanted()) setTexts(reply?.profileElements.map(({ value }) => String(value[0] ?? '')) ?? instead(keys));
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: other keys stand for other answers
  useEffect(() => {
    let isWanted = true;
    load(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [key]);
  return texts;
}
