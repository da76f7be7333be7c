import type { AppointmentStatus } from './appointments.ts';
import type { Id, Iso } from './common.ts';
import type { ConnectionType, PendingConnection } from './connections.ts';

export interface AppNotification {
  title: string;
  subtitle: string;
  notificationType: string;
  metadata?: {
    senderId?: Id;
    senderName?: string;
    channelUrl?: Id;
    connectionPending?: PendingConnection;
    name?: string;
    type?: ConnectionType;
  };
  eventMeta?: {
    channelUrl?: Id;
    appointmentId?: Id;
    status?: AppointmentStatus | 'PENDING';
    providerId?: Id;
    providerName?: string;
    startTime?: Iso;
    endTime?: Iso;
    serviceDuration?: number;
    serviceId?: Id;
    serviceName?: string;
  };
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
}
