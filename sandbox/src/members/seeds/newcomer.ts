/*
 * Makes the blank member from which the seeds start, and the fuller one that a sign-up creates.
 * The second is built on the first: the defaults are laid down, then replaced where a new member
 * already has a care team, connections and requests. Every call returns its own lists, so members
 * can be changed independently.
 */
import {
  careTeamConnection,
  connectionWith,
  makeConnection,
  pendingWith,
} from 'ov-mobile-shared/src/api/examples/connections.ts';
import { makeNotificationSettings, makeProfile } from 'ov-mobile-shared/src/api/examples/members.ts';
import { chatbotIds, chatbotNames, personById } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Connection, Id, PatientProfile } from 'ov-mobile-shared/src/api/records.ts';
import { aboutChatbots, chatbotPicture } from '../../chatbots/about.ts';
import type { Member } from '../records.ts';

/**
 * Later spreads win: what is known of the chatbot replaces the defaults above it, and the caller's
 * fields replace both.
 */
export const chatbotConnection = (id: keyof typeof chatbotNames, fields: Partial<Connection> = {}): Connection =>
  makeConnection({
    connectionId: id,
    name: chatbotNames[id],
    type: 'CHAT_BOT',
    profilePicture: chatbotPicture(id),
    channelUrl: null,
    progress: { percentage: 0, completed: false },
    chatbotToken: '1 token',
    ...aboutChatbots[id],
    ...fields,
  });

/** A member whom nobody and nothing is connected with. */
export const lonelyMember = (profile: Partial<PatientProfile>): Member => ({
  profile: makeProfile(profile),
  onboarded: true,
  timeZone: 'America/New_York',
  playerIds: [],
  settings: makeNotificationSettings(),
  elements: [],
  careTeam: [],
  access: { allowedProviders: [], deniedProviders: [] },
  connections: { active: [], past: [], requested: [], pending: [] },
  learning: { bookmarked: [], completed: [], assigned: [] },
  activities: [],
  questionnaires: [],
  riskTags: [],
});

/** What somebody finds who has just signed up. */
export function newcomer(profile: Partial<PatientProfile> & { userId: Id }): Member {
  const member = lonelyMember(profile);
  const { userId } = profile;
  // Taken from the finished profile, since the caller may have left joinedDate to makeProfile. All
  // three active connections thus date from the moment of joining.
  const now = { joinedDate: member.profile.joinedDate, lastModified: member.profile.joinedDate };
  return {
    ...member,
    onboarded: false,
    careTeam: ['leila-haddad', 'ruth-alvarez'],
    access: { allowedProviders: ['leila-haddad'], deniedProviders: [] },
    connections: {
      ...member.connections,
      active: [
        chatbotConnection(chatbotIds.mascot, now),
        connectionWith(personById('leila-haddad'), userId, now),
        careTeamConnection(userId, now),
      ],
      pending: [pendingWith(personById('grace-whitfield')), pendingWith(personById('hannah'))],
    },
  };
}
