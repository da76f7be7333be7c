import type { AppNotification, Appointment, ConnectionType, Id } from 'ov-mobile-shared/src/api/records';
import { shownStatus } from 'ov-mobile-shared/src/appointments/status';
import { NOTIFICATION_TYPES as KIND } from 'ov-mobile-shared/src/constants/notifications';
import { getAvatar } from 'ov-mobile-shared/src/services/avatars';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { type RouteName, Screens } from '../services/Screens';

/** A local notification hands back what it was shown with; not all kinds carry the same. */
export type TappedNotification = Partial<AppNotification>;

interface Destination {
  screen: RouteName;
  params: object;
}

const PEOPLE: Partial<Record<ConnectionType, (userId: Id, person: object) => Destination>> = {
  PATIENT: (userId, person) => ({ screen: Screens.MEMBER_PROFILE_SCREEN, params: { ...person, userId } }),
  PRACTITIONER: providerDetails,
  MATCH_MAKER: providerDetails,
};

function providerDetails(userId: Id, person: object): Destination {
  return { screen: Screens.PROVIDER_DETAIL_SCREEN, params: { provider: { ...person, userId } } };
}

/** Where a tapped notification leads. Without the id that its screen needs it leads nowhere. */
export function destinationOf(notification: TappedNotification): Destination | undefined {
  const { notificationType, metadata, eventMeta } = notification;
  switch (notificationType) {
    case KIND.GROUP_MESSAGE_RECEIVED:
      return chat(metadata?.channelUrl, { ...metadata, type: 'CHAT_GROUP' });
    case KIND.CHAT_MESSAGE_RECEIVED:
      return chat(metadata?.senderId, metadata);
    case KIND.GROUP_CALL_STARTED: {
      const channelUrl = eventMeta?.channelUrl;
      if (!channelUrl) return undefined;
      // The way into a call leads past the group's rules.
      const connection = { ...metadata, connectionId: channelUrl, channelUrl };
      return { screen: Screens.GROUP_RULES_ACCEPT_SCREEN, params: { connection } };
    }
    case KIND.INCOMING_TELESESSION:
    case KIND.PARTICIPANT_IN_WAITING_ROOM_FOR_APPOINTMENT:
    case KIND.APPOINTMENT_REQUESTED:
    case KIND.APPOINTMENT_CONFIRMED:
    case KIND.APPOINTMENT_REMINDER:
    case KIND.APPOINTMENT_PRE_REMINDER:
      return eventMeta?.appointmentId ? appointment(eventMeta) : undefined;
    case KIND.GROUP_CREATED:
    case KIND.GROUP_MEMBER_ADDED:
    case KIND.GROUP_MEMBER_LEFT:
    case KIND.GROUP_MEMBER_REMOVED: {
      const channelUrl = metadata?.channelUrl;
      return channelUrl ? { screen: Screens.GROUP_DETAIL_SCREEN, params: { channelUrl } } : undefined;
    }
    case KIND.NEW_CONNECTION_REQUESTED: {
      const person = metadata?.connectionPending;
      return person?.connectionId ? PEOPLE[person.type]?.(person.connectionId, person) : undefined;
    }
  }
}

function chat(connectionId: Id | null | undefined, metadata: AppNotification['metadata']): Destination | undefined {
  if (!connectionId) return undefined;
  const connection = { ...metadata, connectionId, profilePicture: getAvatar({}) };
  return { screen: Screens.LIVE_CHAT_WINDOW_SCREEN, params: { connection, fromNotification: true } };
}

function appointment(event: NonNullable<AppNotification['eventMeta']>): Destination {
  const [startTime, endTime] = [event.startTime ?? '', event.endTime ?? ''];
  const status = event.status && shownStatus(event.status);
  const shown: { [Field in keyof Appointment]?: Appointment[Field] | null } & Record<string, unknown> = {
    ...event,
    status: status === 'PROPOSED' ? 'NEEDS_ACTION' : status,
    participantId: event.providerId,
    participantName: event.providerName,
    startText: formatTime(startTime, 'h:mm a'),
    endText: formatTime(endTime, 'h:mm a'),
    date: formatTime(startTime, 'DD'),
    month: formatTime(startTime, 'MMMM'),
    year: formatTime(startTime, 'YYYY'),
    lastModified: '',
  };
  return { screen: Screens.NEW_APPT_DETAILS_SCREEN, params: { appointment: shown } };
}
