import type { Id, KelvoOnBoardingContext } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { connectKelvo } from '../../../store/kelvo/connector';
import { contextOf } from '../engine/records';

const useOnBoarding = connectKelvo(({ kelvo }) => ({
  hasContext: !!kelvo.kelvoOnBoardingContext,
  /** The back end has said so: there is nothing to mark. */
  hasNone: !kelvo.kelvoOnBoardingContext && kelvo.failed.kelvoOnBoardingContext === false,
  isTokenLost: !!kelvo.lost.kelvoContext,
}));

/**
 * Marks a part as completed: `complete(then)` goes on once the back end has done so and its fresh record is here. After a
 * failure the member has been told, and the same press tries all of it again.
 */
export function useCompletion(typeId: Id | undefined) {
  const { hasContext, hasNone, isTokenLost, ...store } = useOnBoarding();
  const [isSaving, setIsSaving] = useState(false);

  const complete = (then: () => void) => {
    if (isSaving || !typeId) return;
    if (hasNone) return then();
    setIsSaving(true);
    const save = () =>
      store.updateKelvoOnBoardingContext(
        { kelvoOnBoardingContext: (draft: KelvoOnBoardingContext) => markCompleted(draft, typeId) },
        (outcome) => {
          setIsSaving(false);
          if (outcome.kind === 'done') then();
        },
      );
    const saveOrLoad = () => {
      if (hasContext) return save();
      store.fetchKelvoOnBoardingContext((outcome) => {
        if (outcome.kind === 'done') return save();
        setIsSaving(false);
        AlertUtil.showErrorMessage(outcome.message);
      });
    };
    if (!isTokenLost) return saveOrLoad();
    // The token and what was chosen go first: with the part's record, the programme's comes back as the back end has it.
    store.updateKelvoContext(
      () => {},
      (outcome) => (outcome.kind === 'noAnswer' ? setIsSaving(false) : saveOrLoad()),
    );
  };
  return { complete, isSaving };
}

function markCompleted(draft: KelvoOnBoardingContext, typeId: Id) {
  contextOf(draft, typeId).typeStatus = 'COMPLETED';
}
