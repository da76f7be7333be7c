// What can be booked, and with whom.

import { eligibleProvider } from 'ov-mobile-shared/src/api/examples/connections.ts';
import { type Provider, providers } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { EligibleProvider, Id, ServiceOffering, ServiceType } from 'ov-mobile-shared/src/api/records.ts';
import type { World } from '../core/world.ts';
import { ratingOf } from './reviews.ts';

/**
 * Taken from the list of providers, so that the two can't drift apart.
 */
type ProviderId = (typeof providers)[number]['id'];
/**
 * What the sandbox knows of a service beyond what it hands out: the type, which must be a key of
 * serviceTypes, and the providers who offer it.
 */
interface Service extends ServiceOffering {
  type: keyof typeof serviceTypes;
  by: readonly ProviderId[];
}

/** In the order to show. */
export const serviceTypes = {
  Evaluation: 'A first look together at where you are and what would help.',
  Therapy: 'Time to talk, and tools for what comes after.',
  Medication: 'Whether medication can help, and how to take it well.',
  Coaching: 'Small steps for the week ahead.',
  'Care Navigation': 'Somebody who knows the way through forms, offices and appointments.',
  'Family support': 'For the people around you, and for you among them.',
} as const;

/**
 * The order counts: lists keep it, and propose offers the first public service that a provider
 * has. An id must not contain a dot, because serviceOfId cuts there.
 */
const services: Service[] = [
  {
    id: 'first-conversation',
    name: 'First conversation',
    type: 'Evaluation',
    description:
      'Half an hour to get to know each other. You tell as much as you like, ask what you want to know, and decide afterwards whether it feels right.',
    duration: 30,
    cost: 40,
    operatingStates: null,
    by: [
      'maya-okafor',
      'ines-laurent',
      'tomasz-nowak',
      'priya-raman',
      'leila-haddad',
      'owen-carter',
      'grace-whitfield',
    ],
  },
  {
    id: 'full-evaluation',
    name: 'Full evaluation',
    type: 'Evaluation',
    description:
      'We go through your health, your history and your days without hurry. You leave with a clear picture in writing and a suggestion for what comes next.',
    duration: 90,
    cost: 150,
    marketCost: 240,
    recommendedCost: 150,
    operatingStates: null,
    by: ['maya-okafor', 'daniel-reyes'],
  },
  {
    id: 'individual-therapy',
    name: 'Individual therapy',
    type: 'Therapy',
    description:
      'An hour that is yours. You talk about what is on your mind, and we look for what helps: something to try, something to let go of, or a different way to see it.',
    duration: 60,
    cost: 110,
    marketCost: 160,
    recommendedCost: 110,
    acceptsSlidingScale: true,
    slidingScaleRate: 70,
    operatingStates: null,
    by: ['maya-okafor', 'priya-raman', 'grace-whitfield'],
  },
  {
    id: 'therapy-for-two',
    name: 'Therapy for two',
    type: 'Therapy',
    description:
      'For couples and other pairs who matter to each other. Both are heard, and nobody has to be the one who is wrong.',
    duration: 90,
    cost: 140,
    marketCost: 210,
    operatingStates: null,
    by: ['priya-raman', 'grace-whitfield'],
  },
  {
    id: 'recovery-check-in',
    name: 'Recovery check-in',
    type: 'Therapy',
    description: 'A short visit between two sessions, for members who are already with Maya.',
    duration: 15,
    cost: 40,
    privateService: true,
    operatingStates: null,
    by: ['maya-okafor'],
  },
  {
    id: 'medication-visit',
    name: 'Medication visit',
    type: 'Medication',
    description:
      'What could help, what it does, and what to watch for. Bring every question, the small ones too. Prescriptions go to the pharmacy of your choice.',
    duration: 30,
    cost: 95,
    cashRate: 85,
    operatingStates: ['New York', 'New Jersey', 'Connecticut'],
    stateLimited: true,
    stateUsageInAppointment: true,
    by: ['daniel-reyes'],
  },
  {
    id: 'medication-follow-up',
    name: 'Medication follow-up',
    type: 'Medication',
    description: 'A quick look at how you are doing, and whether anything should change.',
    duration: 15,
    cost: 45,
    operatingStates: null,
    by: ['daniel-reyes'],
  },
  {
    id: 'coaching-session',
    name: 'Coaching session',
    type: 'Coaching',
    description:
      'We look at the week that was, keep what worked, and plan one or two steps that fit into the next one.',
    duration: 60,
    cost: 80,
    cashRate: 75,
    acceptsSlidingScale: true,
    slidingScaleRate: 50,
    operatingStates: null,
    by: ['ines-laurent', 'owen-carter'],
  },
  {
    id: 'finding-your-way',
    name: 'Finding your way',
    type: 'Care Navigation',
    description:
      'Letters, insurance, housing, a doctor who takes new patients: we sort it into a list and begin with the first line.',
    duration: 30,
    cost: 40,
    operatingStates: null,
    by: ['tomasz-nowak', 'leila-haddad', 'owen-carter'],
  },
  {
    id: 'family-conversation',
    name: 'Family conversation',
    type: 'Family support',
    description: 'Bring somebody you live with. We find words for what is hard to say at the kitchen table.',
    duration: 60,
    cost: 100,
    operatingStates: null,
    by: ['tomasz-nowak', 'priya-raman'],
  },
];

/**
 * Leaves out type and by, and hands out a copy, so that callers can set another id or add
 * providers without changing the entry in services.
 */
const offering = ({ type, by, ...service }: Service): ServiceOffering => ({ ...service });
/** Each provider offers a service under an id of his own. */
const ownId = (serviceId: Id, providerId: Id): Id => `${serviceId}.${providerId}`;

/**
 * A service without the flag counts as public. The choice is made once, when the module loads.
 */
const publicServices = services.filter(({ privateService }) => !privateService);
/**
 * Gives a list of one, or an empty one for an unknown id, so that callers can flatten it and such
 * an id simply drops out. The rating is looked up at each call, so a new review shows the next
 * time.
 */
const eligible = (world: World, id: Id): EligibleProvider[] =>
  providers.filter((provider) => provider.id === id).map((provider) => eligibleProvider(provider, ratingOf(world, id)));

export const eligibleProviders = (world: World): EligibleProvider[] =>
  providers.flatMap(({ id }) => eligible(world, id));

/**
 * One entry per service, under its common id and with all its providers together. The other two
 * lists use the providers' own ids instead.
 */
export const systemServices = (world: World): ServiceOffering[] =>
  publicServices.map((service) => ({
    ...offering(service),
    systemService: true,
    providers: service.by.flatMap((id) => eligible(world, id)),
  }));

/**
 * One entry for each pair of service and provider. 'Therapy' gives five: three for
 * 'individual-therapy' and two for 'therapy-for-two', while the private 'recovery-check-in' is
 * left out. An unknown type gives an empty list.
 */
export const servicesOfType = (world: World, type: string): ServiceOffering[] =>
  publicServices
    .filter((service) => service.type === type)
    .flatMap((service) =>
      service.by.map((id) => ({
        ...offering(service),
        id: ownId(service.id, id),
        providers: eligible(world, id),
      })),
    );

/**
 * For maya-okafor this gives three services, or four with the private one. An unknown provider
 * gets an empty list, which propose turns into a refusal. The entries carry no providers, since
 * the caller has named the one.
 */
export const servicesOfProvider = (providerId: Id, withPrivate: boolean): ServiceOffering[] =>
  (withPrivate ? services : publicServices)
    .filter(({ by }) => by.some((id) => id === providerId))
    .map((service) => ({ ...offering(service), id: ownId(service.id, providerId) }));

/**
 * Counts public services, not the providers who offer them: 'Therapy' counts two here, though
 * servicesOfType lists five entries for it. A type without public services would stay in the list
 * with zero.
 */
export const listServiceTypes = (): ServiceType[] =>
  Object.entries(serviceTypes).map(([name, description]) => ({
    name,
    description,
    serviceByTypeCount: publicServices.filter(({ type }) => type === name).length,
  }));

/** Finds a service by its common id or by that of a provider's own. */
export const serviceOfId = (serviceId: Id): Service | undefined =>
  services.find(({ id }) => id === serviceId.split('.')[0]);

/** What somebody books. */
export function findService(serviceId: Id, providerId: Id): { service: Service; provider: Provider } | undefined {
  // Just the part before the dot is used, so 'coaching-session.ines-laurent' together with
  // owen-carter finds the coaching session and gives it Owen's id. The provider comes from the
  // second argument alone.
  const service = serviceOfId(serviceId);
  const provider = providers.find(({ id }) => id === providerId);
  // Both must exist and belong together: 'medication-visit' with maya-okafor gives undefined.
  // Private services are found too, so 'recovery-check-in' can be booked with her although the
  // public lists don't show it. The service is a copy with the provider's own id, and the entry in
  // services keeps the common one.
  return service && provider && service.by.some((id) => id === providerId)
    ? { service: { ...service, id: ownId(service.id, providerId) }, provider }
    : undefined;
}
