import type { Id, KelvoType } from 'ov-mobile-shared/src/api/records';
import { useRef, useState } from 'react';
import { awardTokens } from '../../../store/kelvo/awardTokens';
import { connectKelvo } from '../../../store/kelvo/connector';
import { contextOf } from '../engine/records';
import { useProgramme } from '../parts/useProgramme';

const useOnBoarding = connectKelvo(({ kelvo }) => ({ onBoarding: kelvo.kelvoOnBoardingContext }));

/** What the member makes of the suggested plan. Nothing is saved before the end. */
export function usePlanDraft({ id: typeId }: KelvoType) {
  const { context, status, loadAgain, updateKelvoContext } = useProgramme();
  const { onBoarding, updateKelvoOnBoardingContext } = useOnBoarding();
  const [removed, setRemoved] = useState<readonly Id[]>([]);
  const [chosen, setChosen] = useState<Readonly<Record<Id, boolean>>>({});
  // The part is noted together with its token.
  const hasToken = useRef(!!onBoarding?.kelvoTypesContexts.some((one) => one.typeId === typeId));

  const isKept = (id: Id) => !removed.includes(id);
  const items = (context?.plan?.planItemsContexts ?? [])
    .filter(({ planItem }) => isKept(planItem.id))
    .map((item) => ({ ...item, priority: chosen[item.planItem.id] ?? item.priority === true }));

  return {
    status,
    loadAgain,
    items,
    remove: (id: Id) => setRemoved([...removed, id]),
    toggle: (id: Id) => setChosen({ ...chosen, [id]: !items.find(({ planItem }) => planItem.id === id)?.priority }),
    chooseNone: () => setChosen(Object.fromEntries(items.map(({ planItem }) => [planItem.id, false]))),
    /** Saves the plan with its token, and that the part has been gone through. */
    save() {
      const isFirst = !hasToken.current;
      hasToken.current = true;
      if (context)
        updateKelvoContext((draft) => {
          if (isFirst) awardTokens(draft);
          if (!draft.plan) return;
          draft.plan.planItemsContexts = draft.plan.planItemsContexts.filter(({ planItem }) => isKept(planItem.id));
          for (const item of draft.plan.planItemsContexts) item.priority = chosen[item.planItem.id] ?? item.priority;
        });
      if (onBoarding)
        updateKelvoOnBoardingContext({
          kelvoOnBoardingContext(draft) {
            contextOf(draft, typeId);
            draft.marker = '';
          },
        });
    },
  };
}
