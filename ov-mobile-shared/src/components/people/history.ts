import type { Key, ProviderProfile } from '../../api/records';

type Details = NonNullable<ProviderProfile['providerProfile']>;
type Several = string | readonly string[] | null | undefined;

/** A stay in a provider's past: a job, a school, a clinic. */
export interface HistoryEntry {
  name: string;
  place?: string;
  image?: Key;
  startDate?: string;
  endDate?: string;
  description?: string;
}

/** Of a list, an entry takes its own item; a single value serves them all. */
const itemOf = (value: Several, index: number) => (typeof value === 'string' ? value : value?.[index]);

function entries(names: string[] | null | undefined, fields: Record<Exclude<keyof HistoryEntry, 'name'>, Several>) {
  return (names ?? []).map((name, index): HistoryEntry => {
    const own = Object.entries(fields).map(([field, value]) => [field, itemOf(value, index)]);
    return { name, ...Object.fromEntries(own) };
  });
}

export const educationOf = (details: Details | null | undefined) =>
  entries(details?.educationName, {
    place: details?.educationPlace,
    image: details?.educationImage,
    startDate: details?.educationStartDate,
    endDate: details?.educationEndDate,
    description: details?.educationDescription,
  });

export const employmentOf = (details: Details | null | undefined) =>
  entries(details?.employmentName, {
    place: details?.employmentPlace,
    image: details?.employmentImage,
    startDate: details?.employmentStartDate,
    endDate: details?.employmentEndDate,
    description: undefined,
  });

export const affiliationOf = (details: Details | null | undefined) =>
  entries(details?.affiliationName, {
    place: details?.affiliationPlace,
    image: details?.affiliationImage,
    startDate: undefined,
    endDate: undefined,
    description: undefined,
  });
