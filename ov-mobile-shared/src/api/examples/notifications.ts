import type { AppNotification } from '../records.ts';
import { channelOf } from './people.ts';

export const makeAppNotification = (fields: Partial<AppNotification> = {}): AppNotification => ({
  title: 'New message from Jonah',
  subtitle: 'How is your day?',
  notificationType: 'CHAT_MESSAGE_RECEIVED',
  metadata: {
    senderId: 'jonah',
    senderName: 'Jonah',
    channelUrl: channelOf('alex', 'jonah'),
    name: 'Jonah',
    type: 'PATIENT',
  },
  ...fields,
});
