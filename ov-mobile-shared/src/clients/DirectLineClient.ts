import { DirectLine } from 'botframework-directlinejs';

const POLLING_INTERVAL = 1000;

let client: DirectLine | undefined;

/** Holds the one client of a bot that is reached by the Direct Line protocol. */
export const DirectLineClient = {
  createInstance(token: string): DirectLine {
    if (!token) throw new Error('Directline Token is required');
    client = new DirectLine({ token, webSocket: true, pollingInterval: POLLING_INTERVAL });
    return client;
  },

  getInstance: () => client,
};
