import type { ActivityAction } from '../api/records';

/** What the activity log says of each kind of entry. */
export const ACTIVITY_ACTION_TYPES: Readonly<Record<ActivityAction, string>> = {
  LOGIN: 'Login',
  CONTENT_BOOKMARKED: 'Education added to favorites',
  CONTENT_REMOVED_BOOKMARKED: 'Education removed from favorites',
  CONTENT_MARKED_AS_COMPLETE: 'Education marked as read',
  CONVERSATION_ASSIGNED: 'Conversation assigned',
  CONVERSATION_COMPLETED: 'Conversation completed',
  DCT_STARTED: 'Dct started',
  DCT_COMPLETED: 'Dct completed',
  APPOINTMENT_SCHEDULED: 'Appointment scheduled',
  APPOINTMENT_COMPLETED: 'Appointment completed',
  CONNECTED: 'Connected with user',
  DISCONNECTED: 'Disconnected with user',
  JOINED_GROUP: 'Joined group',
  LEFT_GROUP: 'Left group',
  JOINED_GROUP_SESSION: 'Joined group session',
};
