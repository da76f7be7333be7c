import { DirectLineClient } from './DirectLineClient';

test('makes a client with a token alone, and hands out that one', () => {
  expect(() => DirectLineClient.createInstance('')).toThrow('Directline Token is required');
  const client = DirectLineClient.createInstance('token');
  expect(DirectLineClient.getInstance()).toBe(client);
  client.end();
});
