import type { AppNotification, Id, NotificationSetting } from 'ov-mobile-shared/src/api/records.ts';
import type { World } from '../core/world.ts';

/** Which of the member's settings lets a kind of notification through. All other kinds always come. */
const settings: Partial<Record<string, NotificationSetting>> = {
  APPOINTMENT_REMINDER: 'appointmentReminder',
  APPOINTMENT_PRE_REMINDER: 'appointmentPreReminder',
  APPOINTMENT_REQUESTED: 'appointmentRequested',
  APPOINTMENT_CONFIRMED: 'appointmentConfirmed',
  APPOINTMENT_CANCELLED: 'appointmentCancelled',
  APPOINTMENT_NEEDS_ACTION: 'appointmentNeedsAction',
  GROUP_CREATED: 'groupCreated',
  GROUP_MEMBER_ADDED: 'groupMemberAdded',
  GROUP_MEMBER_REMOVED: 'groupMemberRemoved',
  GROUP_MEMBER_LEFT: 'groupMemberRemoved',
  CHAT_MESSAGE_RECEIVED: 'chatMessageReceived',
  GROUP_MESSAGE_RECEIVED: 'chatMessageReceived',
  CONVERSATION_ASSIGNED: 'conversationAssigned',
  CONTENT_ASSIGNED: 'contentAssigned',
};

/** Sends the notification unless the member has switched its kind off; tells whether it was sent. */
export function sendNotification(world: World, memberId: Id, notification: AppNotification): boolean {
  const setting = settings[notification.notificationType];
  if (setting && !world.members.byId.get(memberId)?.settings[setting]) return false;
  world.notify(memberId, 'app-notification-received', notification);
  return true;
}
