import { careTeamConnection, connectionWith, pendingWith } from 'ov-mobile-shared/src/api/examples/connections.ts';
import { makeGroupConnection } from 'ov-mobile-shared/src/api/examples/groups.ts';
import { makeNotificationSettings } from 'ov-mobile-shared/src/api/examples/members.ts';
import {
  chatbotIds,
  demoPeople,
  oldContacts,
  peers,
  personById,
  staff,
} from 'ov-mobile-shared/src/api/examples/people.ts';
import { DAY, fromNow } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Connection } from 'ov-mobile-shared/src/api/records.ts';
import type { Group, Member } from '../records.ts';
import { activities, questionnaires } from './alexActivity.ts';
import { chatbotConnection, lonelyMember } from './newcomer.ts';

const since = (days: number) => ({ joinedDate: fromNow(-days * DAY), lastModified: fromNow(-days * DAY) });

function activeConnections(): Connection[] {
  return [
    connectionWith(personById('maya-okafor'), 'alex', since(240)),
    connectionWith(personById('daniel-reyes'), 'alex', since(200)),
    // Their chat begins with the first message.
    connectionWith(personById('ines-laurent'), 'alex', { ...since(30), channelUrl: null }),
    connectionWith(personById('tomasz-nowak'), 'alex', since(95)),
    connectionWith(personById('leila-haddad'), 'alex', since(250)),
    connectionWith(personById('owen-carter'), 'alex', since(60)),
    ...[...peers, ...demoPeople.filter(({ id }) => id === 'sam')].map((person, index) =>
      connectionWith(person, 'alex', since(20 + 25 * index)),
    ),
    careTeamConnection('alex', since(250)),
    ...staff.map((person) => connectionWith(person, 'alex', since(180))),
    chatbotConnection(chatbotIds.mascot, since(250)),
    chatbotConnection(chatbotIds.allQuestions, since(3)),
    chatbotConnection(chatbotIds.sleepCheck, { ...since(9), progress: { percentage: 40, completed: false } }),
    chatbotConnection(chatbotIds.longTalk, { ...since(40), progress: { percentage: 60, completed: false } }),
    chatbotConnection(chatbotIds.moodDiary, { ...since(70), progress: { percentage: 100, completed: true } }),
    chatbotConnection(chatbotIds.breathing, {
      ...since(120),
      progress: { percentage: 100, completed: true },
      archived: true,
    }),
    ...oldContacts.map((person) => connectionWith(person, 'alex', { ...since(300), archived: true })),
  ];
}

export function alex(groups: Group[]): Member {
  const member = lonelyMember({
    userId: 'alex',
    fullName: 'Alex',
    firstName: 'Alex',
    lastName: 'Morgan',
    dob: '1991-04-18',
    gender: 'Non-binary',
    phoneNumber: '2125550142',
    address1: '18 Maple Street',
    address2: 'Apartment 4',
    city: 'Albany',
    state: 'New York',
    zipCode: '12207',
    emergencyContact: 'Robin Morgan',
    emergencyPhone: '2125550178',
    bio: 'Early riser since last spring. Ask me about bread.',
    profileImage: 'people/alex.png',
    joinedDate: fromNow(-250 * DAY),
    pointsEarned: 240,
    allowSessionAnalysis: true,
    passedFirstAppointmentFlow: true,
  });
  const { appointmentNeedsAction: _, ...settings } = makeNotificationSettings({ contentRead: null });
  return {
    ...member,
    settings,
    careTeam: ['maya-okafor', 'daniel-reyes', 'ines-laurent', 'leila-haddad', 'ruth-alvarez'],
    access: { allowedProviders: ['maya-okafor', 'daniel-reyes', 'leila-haddad'], deniedProviders: ['tomasz-nowak'] },
    connections: {
      active: [
        ...activeConnections(),
        ...groups
          .filter(({ members }) => members.some(({ userId }) => userId === 'alex'))
          .map(({ channelUrl, name, profilePicture }) =>
            makeGroupConnection({ connectionId: channelUrl, name, profilePicture: profilePicture ?? null }),
          ),
        // An account that was closed before it had a name.
        connectionWith({ id: 'nameless', name: '', type: 'PATIENT', picture: null }),
      ],
      past: ['carla-moss', 'ben'].map((id) => connectionWith(personById(id), 'alex', since(45))),
      requested: [connectionWith(personById('dara'), 'alex', { ...since(1), channelUrl: null })],
      pending: [pendingWith(personById('grace-whitfield')), pendingWith(personById('peter'))],
    },
    learning: {
      bookmarked: ['awake-at-three', 'a-craving-is-a-wave', 'a-kind-no'].map((slug) => `article-${slug}`),
      completed: [
        'one-small-thing',
        'talk-to-yourself-like-a-friend',
        'your-first-session',
        'who-does-what',
        'softer-end-to-the-day',
        'what-worry-is-for',
        'start-smaller',
        'a-craving-is-a-wave',
        'ten-minutes-outside',
      ].map((slug) => `article-${slug}`),
      assigned: [
        ['breathe-out-for-longer', 'Maya Okafor', 0.2],
        ['one-wake-up-time', 'Maya Okafor', 2],
        // Withdrawn since.
        ['letters-we-never-sent', 'Leila Haddad', 6],
        ['questions-about-medication', 'Daniel Reyes', 20],
        ['hook-it-on', 'Self', 33],
      ].map(([slug, assigneeName, days]) => ({
        contentSlug: `article-${slug}`,
        assigneeName: String(assigneeName),
        assignedAt: fromNow(-Number(days) * DAY),
      })),
    },
    activities: activities(),
    questionnaires: questionnaires(),
    riskTags: ['Poor sleep', 'Lives alone', 'Recent job change'],
  };
}
