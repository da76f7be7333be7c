import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import { makePlanItem } from 'ov-mobile-shared/src/api/examples/kelvo';
import { joinedChatbots } from '../../../store/connections/chatbots';
import type { Connection } from '../../../store/connections/types';
import type { RootState } from '../../../store/core/state';
import { sectionsOf } from './planSections';
import { bookableProviders, markedArticles } from './sections';

const withConnections = (activeConnections: Connection[]) =>
  ({
    appointments: { currentAppointments: [{ participantId: 'maya' }] },
    connections: {
      activeConnections,
      chatbotList: [{ id: 'talk', organizationId: 'sleep', assigned: true, avatar: 'bots/sleep.png' }],
      eligibleProviders: ['maya', 'daniel', 'ines'].map((userId) => ({ userId })),
    },
    educational: { assignedContent: { assignedContent: [{ contentSlug: 'b' }, { contentSlug: 'c' }] } },
    profile: { bookmarked: [{ slug: 'a' }, { slug: 'b' }] },
  }) as unknown as RootState;

test('the plan’s lists join what belongs together, and stay as they are when a message comes', () => {
  const maya = makeConnection({ connectionId: 'maya', type: 'PRACTITIONER' });
  const others = [
    makeConnection({ connectionId: 'daniel', type: 'MATCH_MAKER' }),
    makeConnection({ connectionId: 'sleep', type: 'CHAT_BOT' }),
  ];
  const before = withConnections([maya, ...others]);
  const connections = { ...before.connections, activeConnections: [{ ...maya, lastMessage: 'Hello' }, ...others] };
  const after = { ...before, connections };
  expect(bookableProviders(before)).toEqual([
    { provider: { userId: 'maya' }, hasAppointment: true },
    { provider: { userId: 'daniel' }, hasAppointment: false },
  ]);
  expect(joinedChatbots(before)).toMatchObject([{ connectionId: 'sleep', assigned: true, avatar: 'bots/sleep.png' }]);
  expect(markedArticles(before)).toEqual(['a', 'b', 'c']);
  for (const select of [bookableProviders, joinedChatbots, markedArticles]) expect(select(after)).toBe(select(before));
});

test('the plan is parted by how its items stand, what has not begun first', () => {
  const statuses = ['COMPLETED', 'SCHEDULED', 'NOT_STARTED', 'IN_PROGRESS'] as const;
  const sections = sectionsOf(statuses.map((status) => makePlanItem({}, { status })));
  expect(sections.map(({ title, data }) => [title, data.length])).toEqual([
    ['NOT_STARTED', 1],
    ['COMPLETED', 1],
    ['IN_PROGRESS', 2],
  ]);
});
