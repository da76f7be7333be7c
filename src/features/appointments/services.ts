import type { EligibleProvider, Id, ServiceOffering } from 'ov-mobile-shared/src/api/records';

/** A provider with the id under which he offers the service in question. */
export type ServiceProvider = EligibleProvider & { serviceId?: Id };

/** A service, and everybody who offers it. */
export interface ServiceWithProviders {
  service: ServiceOffering;
  providers: ServiceProvider[];
}

/** The back end tells of a service once for each provider, under an id of its own each time. */
export function mergeServices(services: readonly ServiceOffering[]): ServiceWithProviders[] {
  const byName = new Map<string, ServiceWithProviders>();
  for (const service of services) {
    const entry = byName.get(service.name) ?? { service, providers: [] };
    byName.set(service.name, entry);
    entry.providers.push(...(service.providers ?? []).map((provider) => ({ ...provider, serviceId: service.id })));
  }
  return [...byName.values()];
}

/** A service as this provider offers it: under his own id. */
export const offeredBy = ({ serviceId }: ServiceProvider, service: Partial<ServiceOffering>) => ({
  ...service,
  id: serviceId ?? service.id,
});

/** At most so many minutes, dollars or stars; null is no limit. */
export interface ServiceLimits {
  duration: number | null;
  cost: number | null;
  rating: number | null;
  designation: string | null;
}
export const noLimits: ServiceLimits = { duration: null, cost: null, rating: null, designation: null };

const isWithin = (value: number, limit: number | null) => limit === null || value <= limit;

export const fits = ({ cost, duration }: ServiceOffering, limits: Pick<ServiceLimits, 'duration' | 'cost'>) =>
  isWithin(cost, limits.cost) && isWithin(duration, limits.duration);

/** Each service with those of its providers who fit; without any it goes, if the provider is what was asked for. */
export function filterServices(entries: readonly ServiceWithProviders[], limits: ServiceLimits) {
  const { rating, designation } = limits;
  const asksForProvider = rating !== null || designation !== null;
  return entries.flatMap(({ service, providers }) => {
    if (!fits(service, limits)) return [];
    if (!asksForProvider) return { service, providers };
    const fitting = providers.filter(
      (provider) =>
        (designation === null || provider.designation === designation) &&
        (rating === null || (typeof provider.combinedRating === 'number' && provider.combinedRating <= rating)),
    );
    return fitting.length > 0 ? { service, providers: fitting } : [];
  });
}

const isIn = (operatingStates: string[] | null, states: readonly string[]) =>
  !!operatingStates?.some((state) => states.includes(state));

export const providerServes = ({ stateLimited, operatingStates }: EligibleProvider, states: readonly string[]) =>
  !stateLimited || isIn(operatingStates, states);

const serviceServes = ({ stateUsageInAppointment, operatingStates }: ServiceOffering, states: readonly string[]) =>
  !stateUsageInAppointment || isIn(operatingStates, states);

/** What can be had in one of these states, from somebody who may work there. */
export const isOffered = ({ service, providers }: ServiceWithProviders, states: readonly string[]) =>
  serviceServes(service, states) && providers.some((provider) => providerServes(provider, states));

export interface ProviderWishes {
  designations: readonly string[];
  specialities: readonly string[];
  states: readonly string[];
}

/** Within each wish one of several is enough; no wish lets everybody through. */
export function filterProviders<Provider extends EligibleProvider>(
  providers: readonly Provider[],
  { designations, specialities, states }: ProviderWishes,
): Provider[] {
  const passes = (wishes: readonly string[], values: readonly string[]) =>
    wishes.length === 0 || values.some((value) => wishes.includes(value));
  return providers.filter(
    (provider) =>
      passes(designations, [provider.designation]) &&
      passes(specialities, provider.specialities ?? []) &&
      (states.length === 0 || providerServes(provider, states)),
  );
}

/** Each value once, in the order of first appearance. */
export const distinct = (values: readonly string[]) => [...new Set(values)].filter(Boolean);
