import type { PlanItemContext } from '../parts/PlanItemCard';

export interface PlanStatusSection {
  title: Exclude<PlanItemContext['status'], 'SCHEDULED'>;
  data: PlanItemContext[];
}

/** The plan by how its items stand, in the order in which these are met; what has not begun comes first. */
export function sectionsOf(items: readonly PlanItemContext[]): PlanStatusSection[] {
  const sections: PlanStatusSection[] = [];
  for (const item of items) {
    const status = item.status.toUpperCase() as PlanItemContext['status'];
    // What has a time is under way.
    const title = status === 'SCHEDULED' ? 'IN_PROGRESS' : status;
    const known = sections.find((section) => section.title === title);
    if (known) known.data.push(item);
    else sections.push({ title, data: [item] });
  }
  const isNew = ({ title }: PlanStatusSection) => title === 'NOT_STARTED';
  return [...sections.filter(isNew), ...sections.filter((section) => !isNew(section))];
}
