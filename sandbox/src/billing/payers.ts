import type { InsurancePayer } from 'ov-mobile-shared/src/api/records.ts';

const payer = (id: string, name: string, active = true): InsurancePayer => ({ _id: `payer-${id}`, name, active });

/** The insurers that the example service works with. */
const payers = {
  lantern: payer('lantern', 'Lantern Family Health'),
  harbor: payer('harbor', 'Harborlight Mutual'),
  meadow: payer('meadow', 'Open Meadow Care'),
  juniper: payer('juniper', 'Juniper Health Plan'),
  northbridge: payer('northbridge', 'Northbridge Employees’ Fund'),
  redwood: payer('redwood', 'Tall Pines Insurance'),
  // No contract yet: members pay themselves.
  bluebell: payer('bluebell', 'Bluebell Basic', false),
};
export const allPayers = Object.values(payers);

const { lantern, harbor, meadow, juniper, bluebell } = payers;
const byState: Record<string, InsurancePayer[]> = {
  'New York': allPayers,
  Texas: [lantern, juniper, bluebell],
  Wyoming: [],
};

/** Nothing for places where the service knows no insurer at all. */
export const payersIn = (state: string): InsurancePayer[] | undefined =>
  state === 'Guam' ? undefined : (byState[state] ?? [lantern, harbor, meadow, juniper]);
