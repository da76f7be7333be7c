import { request as httpRequest } from 'node:http';
import { test as base, expect } from '@playwright/test';
import { watchScreens } from './accessibility.ts';

/** A sandbox of the test's own, so that tests run side by side without meeting. */
export interface World {
  /** Where the app stands in this world. */
  origin: string;
  /** Signs a demo member in: the address of a fresh sign-in link. */
  signInLink(member: string): Promise<string>;
  /** The mail "sent" so far, newest first. */
  mail(): Promise<{ to: string; subject: string; link: string }[]>;
  /** Asks the sandbox for anything else, for instance to let the next call fail. */
  sandbox<Reply>(path: string, body?: object): Promise<Reply>;
}

/** The name of a world is a host that only the browser resolves, so it goes into the header here. */
function ask<Reply>(origin: string, path: string, body?: object): Promise<Reply> {
  const { host, port } = new URL(origin);
  return new Promise((resolve, reject) => {
    const request = httpRequest(
      {
        host: '127.0.0.1',
        port,
        path,
        method: body ? 'POST' : 'GET',
        headers: { host, 'content-type': 'application/json' },
      },
      (response) => {
        let text = '';
        response.on('data', (part) => {
          text += part;
        });
        response.on('end', () =>
          (response.statusCode ?? 500) < 300
            ? resolve(text ? JSON.parse(text) : undefined)
            : reject(new Error(`${path}: ${response.statusCode} ${text}`)),
        );
      },
    );
    request.on('error', reject);
    request.end(body && JSON.stringify(body));
  });
}

export const test = base.extend<{ world: World; screens: undefined }>({
  // Whatever a journey leads past has to work for everybody. New screens are looked at by being there.
  screens: [
    async ({ page }, use) => {
      const faults: string[] = [];
      const end = await watchScreens(page, faults);
      await use(undefined);
      await end();
      expect(faults.join('\n\n')).toBe('');
    },
    { auto: true },
  ],
  baseURL: async ({ baseURL }, use, testInfo) => {
    const { port } = new URL(baseURL ?? '');
    await use(`http://test-${testInfo.testId.slice(-12)}-${testInfo.repeatEachIndex}.localhost:${port}`);
  },
  world: async ({ baseURL }, use) => {
    const origin = baseURL ?? '';
    const sandbox: World['sandbox'] = (path, body) => ask(origin, path, body);
    await use({
      origin,
      sandbox,
      mail: () => sandbox('/sandbox/mail'),
      signInLink: async (member) => (await sandbox<{ link: string }>('/sandbox/reset', { member })).link,
    });
  },
});

export { expect };
