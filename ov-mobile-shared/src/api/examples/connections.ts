import type {
  Connection,
  DirectoryProvider,
  EligibleProvider,
  Id,
  PendingConnection,
  ProviderProfile,
  ProviderReview,
  ProviderSummary,
} from '../records.ts';
import { careTeamChannel, channelOf, type Person, type Provider, providers } from './people.ts';
import { DAY, fromNow } from './time.ts';

export const makeConnection = (fields: Partial<Connection> = {}): Connection => ({
  connectionId: 'jonah',
  name: 'Jonah',
  type: 'PATIENT',
  profilePicture: null,
  channelUrl: channelOf('alex', fields.connectionId ?? 'jonah'),
  joinedDate: fromNow(-90 * DAY),
  lastModified: fromNow(-30 * DAY),
  lastMessage: null,
  archived: false,
  ...fields,
});

/** A member's connection with one of the example people. */
export const connectionWith = (person: Person, memberId: Id = 'alex', fields: Partial<Connection> = {}): Connection =>
  makeConnection({
    connectionId: person.id,
    name: person.name,
    type: person.type,
    profilePicture: person.picture,
    channelUrl: channelOf(memberId, person.id),
    ...(person.designation && { designation: person.designation }),
    ...fields,
  });

export const careTeamConnection = (memberId: Id, fields: Partial<Connection> = {}): Connection =>
  makeConnection({
    connectionId: memberId,
    name: 'Care Team',
    type: 'CARE_TEAM',
    channelUrl: careTeamChannel(memberId),
    ...fields,
  });

export const makePendingConnection = (fields: Partial<PendingConnection> = {}): PendingConnection => ({
  connectionId: 'peter',
  joinedDate: fromNow(-2 * DAY),
  name: 'Peter',
  profilePicture: null,
  type: 'PATIENT',
  ...fields,
});
export const pendingWith = ({ id, name, picture, type }: Person): PendingConnection =>
  makePendingConnection({ connectionId: id, name, profilePicture: picture, type });

/** One provider in the forms in which he travels. */
export const providerProfile = (provider: Provider): ProviderProfile => ({
  providerId: provider.id,
  fullName: provider.name,
  name: provider.name,
  designation: provider.designation,
  speciality: [...provider.specialities],
  approach: provider.approach,
  bio: provider.bio,
  profileImage: provider.picture,
  matchmaker: provider.type === 'MATCH_MAKER',
  providerProfile: provider.profile && { ...provider.profile },
});
export const providerSummary = (provider: Provider): ProviderSummary => ({
  userId: provider.id,
  fullName: provider.name,
  designation: provider.designation,
  ...(provider.picture && { profileImage: provider.picture }),
  speciality: provider.specialities.join(','),
  type: provider.type,
});
export const eligibleProvider = (
  provider: Provider,
  reviews: Pick<EligibleProvider, 'combinedRating' | 'totalReviews'> = {},
): EligibleProvider => ({
  userId: provider.id,
  connectionId: provider.id,
  name: provider.name,
  designation: provider.designation,
  specialities: [...provider.specialities],
  approach: provider.approach,
  profilePicture: provider.picture,
  type: provider.type,
  operatingStates: provider.operatingStates && [...provider.operatingStates],
  stateLimited: provider.operatingStates !== null,
  matchmaker: provider.type === 'MATCH_MAKER',
  ...reviews,
});
export const directoryProvider = (
  provider: Provider,
  slots: DirectoryProvider['schedule']['slots'] = [],
  rating?: number,
): DirectoryProvider => ({
  providerId: provider.id,
  name: provider.name,
  designation: provider.designation,
  profilePicture: provider.picture,
  schedule: { slots },
  ...(rating !== undefined && { providerProfile: { rating } }),
});

export const makeProviderProfile = (fields: Partial<ProviderProfile> = {}): ProviderProfile => ({
  ...providerProfile(providers[0]),
  ...fields,
});
export const makeProviderSummary = (fields: Partial<ProviderSummary> = {}): ProviderSummary => ({
  ...providerSummary(providers[0]),
  ...fields,
});
export const makeProviderReview = (fields: Partial<ProviderReview> = {}): ProviderReview => ({
  rating: 5,
  createdAt: fromNow(-7 * DAY),
  publicComment: 'I felt heard from the first minute.',
  ...fields,
});
