import { directoryProvider, providerProfile, providerSummary } from 'ov-mobile-shared/src/api/examples/connections.ts';
import { findPerson, type Provider, providers } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import { ratingOf } from '../appointments/reviews.ts';
import { freeSlots } from '../appointments/schedule.ts';
import type { Handlers } from '../core/handlers.ts';
import { refuse } from '../core/refusal.ts';

/** What providers give to people whom they would like to see in the app. */
const codes: Partial<Record<string, Id>> = { MAYA01: 'maya-okafor' };

/** Also those who can't be booked anymore, of whom little is kept. */
function findProvider(id: Id | undefined): Provider {
  const provider = providers.find((one) => one.id === id);
  if (provider) return provider;
  const person = findPerson(id ?? '');
  if (person?.type !== 'PRACTITIONER') return refuse('This provider could not be found.', 'NOT_FOUND');
  return {
    ...person,
    type: 'PRACTITIONER',
    designation: 'Therapist',
    specialities: [],
    approach: '',
    bio: '',
    operatingStates: null,
    profile: null,
  };
}

export const providerHandlers = {
  GET_PROVIDER_PROFILE({ params, origin }) {
    const profile = providerProfile(findProvider(params.providerId));
    const { providerProfile: more } = profile;
    if (more?.providerImages) more.providerImages = more.providerImages.map((key) => `${origin}/media/${key}`);
    return profile;
  },

  SEARCH_PROVIDER_BY_CODE: ({ query }) => providerSummary(findProvider(codes[query.code ?? ''])),

  FETCH_ALL_PROVIDERS({ world, query }) {
    const wanted = (query.searchQuery ?? '').toLowerCase();
    const found = providers.filter(({ name }) => name.toLowerCase().includes(wanted));
    return {
      providers: found.map((provider) => {
        const slots = freeSlots(world, provider.id).map(({ start }) => ({ start }));
        return directoryProvider(provider, slots, ratingOf(world, provider.id).combinedRating);
      }),
    };
  },

  ALL_MATCH_MAKERS: () => providers.filter(({ type }) => type === 'MATCH_MAKER').map(providerSummary),
} satisfies Partial<Handlers>;
