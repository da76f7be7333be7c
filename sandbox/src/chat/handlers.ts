import { DAY } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Handlers } from '../core/handlers.ts';
import { makeToken } from '../core/tokens.ts';
import { openChannel } from '../members/contacts.ts';

export const chatHandlers = {
  GET_SENDBIRD_TOKEN: ({ memberId }) => ({ token: makeToken(memberId, DAY) }),

  GET_CHANNEL_URL: ({ world, memberId, params }) => ({
    channelUrl: openChannel(world, memberId, params.connectionId),
  }),
} satisfies Partial<Handlers>;
