import { type Provider, providers } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Iso, ServiceOffering } from 'ov-mobile-shared/src/api/records.ts';
import { findService, serviceOfId, servicesOfProvider, systemServices } from '../appointments/services.ts';
import type { World } from '../core/world.ts';

/** What stands in the page's address, in this order. The page adds the last two. */
const FIELDS = [
  'memberId',
  'currentState',
  'selectedServiceId',
  'selectedProvider',
  'startTime',
  'appointmentId',
  'day',
  'later',
] as const;
export type Choice = Partial<Record<(typeof FIELDS)[number], string>>;

export const readChoice = (query: URLSearchParams): Choice =>
  Object.fromEntries(FIELDS.flatMap((name) => (query.get(name) ? [[name, query.get(name)]] : [])));

/** The address of the page with something chosen, or taken back. */
export function addressOf(choice: Choice, changes: Choice = {}): string {
  const all = { ...choice, ...changes };
  return `?${new URLSearchParams(FIELDS.flatMap((name) => (all[name] ? [[name, all[name]]] : [])))}`;
}

const isOffered = (states: string[] | null, isLimited: boolean | null | undefined, state = '') =>
  !isLimited || (states ?? []).includes(state);

/** Whom the member can book: some providers work in a few states only. */
export const providersFor = ({ currentState, selectedServiceId }: Choice): Provider[] =>
  providers.filter(
    ({ id, operatingStates }) =>
      isOffered(operatingStates, operatingStates !== null, currentState) &&
      (!selectedServiceId || findService(selectedServiceId, id)),
  );

export const servicesFor = (world: World, { currentState }: Choice, provider?: Provider): ServiceOffering[] =>
  (provider ? servicesOfProvider(provider.id, false) : systemServices(world)).filter(
    ({ operatingStates, stateUsageInAppointment }) => isOffered(operatingStates, stateUsageInAppointment, currentState),
  );

export interface Selection {
  /** "new" and providers who can't be booked stand for none. */
  provider: Provider | undefined;
  service: ServiceOffering | undefined;
  startTime: Iso | undefined;
}
export function selectionOf({ selectedProvider, selectedServiceId = '', startTime }: Choice): Selection {
  const provider = providers.find(({ id }) => id === selectedProvider);
  const service = provider ? findService(selectedServiceId, provider.id)?.service : serviceOfId(selectedServiceId);
  return { provider, service, startTime: startTime && !Number.isNaN(Date.parse(startTime)) ? startTime : undefined };
}
