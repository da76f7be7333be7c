import { createSelector } from '@reduxjs/toolkit';
import type { Chatbot, Id } from 'ov-mobile-shared/src/api/records';
import { shallowEqual } from 'react-redux';
import type { RootState } from '../core/state';
import type { Connection } from './types';

/** A chatbot that the member talks with, and what the list of chatbots says of it. */
export type JoinedChatbot = Connection & Partial<Pick<Chatbot, 'assigned' | 'organizationId' | 'avatar'>>;

/** Stays the same list while other conversations go on. */
const chatbotConnections = createSelector(
  [({ connections }: RootState) => connections.activeConnections],
  (connections) => connections.filter(({ type }) => type === 'CHAT_BOT'),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

export const joinedChatbots = createSelector(
  [chatbotConnections, ({ connections }: RootState) => connections.chatbotList],
  (connections, chatbots): JoinedChatbot[] => connections.map((connection) => joinChatbot(connection, chatbots)),
);

function joinChatbot(connection: Connection, chatbots: readonly Chatbot[]): JoinedChatbot {
  const entry = chatbots.find(
    ({ organizationId }: { organizationId?: Id }) => organizationId === connection.connectionId,
  );
  if (!entry) return connection;
  const { assigned, organizationId, avatar } = entry;
  return { ...connection, assigned, organizationId, avatar };
}
