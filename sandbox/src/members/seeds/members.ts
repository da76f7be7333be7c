/*
 * Builds the members that a world starts with and files them under their user ids. Each begins as
 * a member without any connections, over which the care team, access and connections are laid. The
 * groups come in from outside because some members refer to them, so they have to be seeded first.
 */
import { careTeamConnection, connectionWith, pendingWith } from 'ov-mobile-shared/src/api/examples/connections.ts';
import { chatbotIds, groupIds, personById } from 'ov-mobile-shared/src/api/examples/people.ts';
import { DAY, fromNow } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import type { Group, Member } from '../records.ts';
import { alex } from './alex.ts';
import { chatbotConnection, lonelyMember } from './newcomer.ts';

/** Half way through the programme, with little around him yet. */
function sam(): Member {
  const member = lonelyMember({
    userId: 'sam',
    fullName: 'Sam',
    firstName: 'Samuel',
    lastName: 'Ortiz',
    dob: '1984-11-02',
    gender: 'Male',
    phoneNumber: '5125550119',
    city: 'Austin',
    state: 'Texas',
    zipCode: '73301',
    profileImage: 'people/sam.png',
    joinedDate: fromNow(-21 * DAY),
    pointsEarned: 30,
    allowSessionAnalysis: false,
    passedFirstAppointmentFlow: true,
  });
  // The spread of member.connections keeps the past, requested and pending lists, which would be
  // missing if only active were given.
  return {
    ...member,
    timeZone: 'America/Chicago',
    careTeam: ['priya-raman', 'leila-haddad'],
    access: { allowedProviders: ['priya-raman'], deniedProviders: [] },
    connections: {
      ...member.connections,
      active: [
        chatbotConnection(chatbotIds.mascot),
        connectionWith(personById('priya-raman'), 'sam'),
        connectionWith(personById('leila-haddad'), 'sam'),
        connectionWith(personById('alex'), 'sam'),
        careTeamConnection('sam'),
      ],
    },
  };
}

/** Just onboarded: nothing but suggestions. */
function nora(groups: Group[]): Member {
  const member = lonelyMember({
    userId: 'nora',
    fullName: 'Nora',
    state: 'California',
    profileImage: 'people/nora.png',
  });
  const group = groups.find(({ channelUrl }) => channelUrl === groupIds.newParents);
  const pending = ['maya-okafor', 'owen-carter', 'rosa'].map((id) => pendingWith(personById(id)));
  // The group is put in the same shape as a person, with its channelUrl as id, and comes last. The
  // order matters: the first pending entry, here maya-okafor, is the one announced after sign-in.
  // Without the group the three people remain.
  if (group) pending.push(pendingWith({ id: group.channelUrl, name: group.name, type: 'CHAT_GROUP', picture: null }));
  return { ...member, timeZone: 'America/Los_Angeles', connections: { ...member.connections, pending } };
}

/** Barred from booking, and known by his nickname alone. */
function bo(): Member {
  const member = lonelyMember({
    userId: 'bo',
    fullName: 'Bo',
    isPatientProhibitive: true,
    joinedDate: fromNow(-100 * DAY),
  });
  return {
    ...member,
    careTeam: ['ruth-alvarez'],
    connections: {
      ...member.connections,
      active: [
        chatbotConnection(chatbotIds.mascot),
        connectionWith(personById('ruth-alvarez'), 'bo'),
        careTeamConnection('bo'),
      ],
    },
  };
}

/**
 * The key is read from the finished profile, so it can't differ from it. Of two members with the
 * same userId the later would win.
 */
export const seedMembers = (groups: Group[]): Map<Id, Member> =>
  new Map([alex(groups), sam(), nora(groups), bo()].map((member) => [member.profile.userId, member]));
