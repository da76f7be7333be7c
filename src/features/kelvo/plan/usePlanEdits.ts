import type { Outcome } from '../../../services/outcome';
import { connectKelvo } from '../../../store/kelvo/connector';
import type { PlanItemContext } from '../parts/PlanItemCard';

const useContext = connectKelvo(() => ({}));

/** Changes single entries of the plan, as it then stands, and saves them. */
export function usePlanEdits() {
  const { fetchKelvoContext, updateKelvoContext } = useContext();
  // What was refused must not look as if it were saved. Without a network it is saved later.
  const restore = ({ kind }: Outcome) => {
    if (kind === 'refused') fetchKelvoContext();
  };
  return {
    remove: ({ planItem: { id } }: PlanItemContext) =>
      updateKelvoContext(({ plan }) => {
        plan.planItemsContexts = plan.planItemsContexts.filter(({ planItem }) => planItem.id !== id);
      }, restore),
    togglePriority: ({ planItem: { id } }: PlanItemContext) =>
      updateKelvoContext(({ plan }) => {
        for (const item of plan.planItemsContexts) if (item.planItem.id === id) item.priority = item.priority !== true;
      }, restore),
  };
}
