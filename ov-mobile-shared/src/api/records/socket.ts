import type { AppointmentStatus } from './appointments.ts';
import type { Id, Iso } from './common.ts';
import type { ConnectionType, PendingConnection } from './connections.ts';

export interface AppNotification {
  title: string;
  subtitle: string;
  notificationType: string;
  metadata?: {
    senderId?: Id | null;
    senderName?: string | null;
    channelUrl?: Id | null;
    connectionPending?: PendingConnection | null;
    name?: string | null;
    type?: ConnectionType | null;
  } | null;
  eventMeta?: {
    channelUrl?: Id | null;
    appointmentId?: Id | null;
    status?: AppointmentStatus | null;
    providerId?: Id | null;
    providerName?: string | null;
    startTime?: Iso | null;
    endTime?: Iso | null;
    serviceDuration?: number | null;
    serviceId?: Id | null;
    serviceName?: string | null;
  } | null;
}

/** Events that the socket server sends to the app, with their payloads. */
export interface ServerEvents {
  'online-users-update': Id[];
  'app-notification-received': AppNotification;
  'app-refresh-update': { shouldUpdateConnections: boolean };
  'refresh-connections': { connectionId: Id };
  'user-disconnected-by': { userName: string };
  'appt-changed': { data: { message: string } };
  'group-call-check-response': { channelUrl: Id; active: boolean };
  incomingTelesession: { from: { name: string; userId: Id }; sessionId: Id };
  'content-assigned': { assignedBy: string };
  reminder_notification: { description: string };
  'online-users': Id[];
  // The older video session. Of the events without fields here only their coming counts.
  'telesession-joined': object;
  'session-rejected-to-join': object;
  telesessionError: object;
  'telesession-disconnected': { willBeBack?: boolean | null };
  'appointment-fullfilled': object;
  /** Asked before the provider comes; the app answers `joined-ack`. */
  'check-if-joined': { appointmentId: Id };
  /** 200: the session runs; 300: not yet; 400: gone; 500: ended. */
  'check-session-response': { appointmentId: Id; code: 200 | 300 | 400 | 500 };
}

/** Events that the app sends, with their payloads. */
export interface ClientEvents {
  'get-online-users': undefined;
  /** Acknowledged. */
  'check-users-online-status': Id[];
  'check-group-call-active': { channelUrl: Id };
  'group-call-joined': { channelUrl: Id };
  'group-call-left': { channelUrl: Id };
  'tele-session-rejected': { sessionId: Id };
  // The older video session
  'telesession-join': {
    appointmentId: Id;
    encounterId?: Id;
    sessionId?: Id;
    from: { userId: Id; name: string };
    to: Id;
    authToken?: string;
  };
  'joined-silent': { appointmentId: Id; userId: Id };
  'check-session': { appointmentId: Id; userId: Id };
  'joined-ack': { appointmentId: Id };
  'telesession-disconnect': { appointmentId: Id; userId: Id; willBeBack?: boolean };
  'fullfil-appointment': { appointmentId: Id; from: { userId: Id }; authToken?: string };
}
