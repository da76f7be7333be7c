// The back end's records as they travel, each declared once.
export type * from './records/activity.ts';
export type * from './records/appointments.ts';
export type * from './records/chat.ts';
export type * from './records/chatbots.ts';
export type * from './records/common.ts';
export type * from './records/connections.ts';
export type * from './records/content.ts';
export type * from './records/groups.ts';
export type * from './records/kelvo.ts';
export type * from './records/member.ts';
export type * from './records/payments.ts';
export type * from './records/sharing.ts';
export type * from './records/socket.ts';
