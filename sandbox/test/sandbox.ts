import { type ChildProcess, fork } from 'node:child_process';
import { join } from 'node:path';
import type { Body, Payload, Query } from 'ov-mobile-shared/src/api/contract';
import { ApiEndpoints, type EndpointName } from 'ov-mobile-shared/src/api/endpoints';
import type { ErrorReply } from 'ov-mobile-shared/src/api/records';

export interface Request<N extends EndpointName> {
  params?: Record<string, string>;
  query?: Query<N>;
  body?: Body<N>;
  /** Sent as a form: each text field as given, records as JSON. */
  form?: Record<string, string | object | Blob>;
}
/** Calls an endpoint as one member. A refusal is thrown as its text, a fault as its whole answer. */
export type Member = <N extends EndpointName>(name: N, request?: Request<N>) => Promise<Payload<N>>;

let server: ChildProcess;
let address: string;

/** A sandbox of this test file's own. */
export function startSandbox(): void {
  beforeAll(async () => {
    // Jest runs in the project's folder; the server takes a free port and tells which.
    const env = { ...process.env, PORT: '0' };
    server = fork(join('sandbox', 'src', 'server.ts'), { env, stdio: ['ignore', 'ignore', 'inherit', 'ipc'] });
    const port = await new Promise((resolve, reject) => {
      server.once('message', resolve);
      server.once('exit', () => reject(new Error('The sandbox did not start')));
    });
    address = `http://127.0.0.1:${port}`;
  });
  beforeEach(() => control('reset', {}));
  afterAll(() => {
    server.kill();
  });
}

export const addressOf = (path: string): string => `${address}${path}`;

/** Asks the control page's own addresses: "reset", "time", "failure" and so on. Without a body it only reads. */
export async function control<Answer = object>(path: string, body?: object): Promise<Answer> {
  const headers = { 'content-type': 'application/json' };
  const sent = body && { method: 'POST', headers, body: JSON.stringify(body) };
  return read(await fetch(`${address}/sandbox/${path}`, sent)) as Promise<Answer>;
}

/** Enters a payment card; its token can be saved once. */
export async function cardToken(number = '4242424242424242'): Promise<string> {
  const fields = { number, exp_month: '04', exp_year: '49', cvc: '123', name: 'Alex Morgan' };
  const answer = await fetch(addressOf('/cards/v1/tokens'), {
    method: 'POST',
    headers: { authorization: 'Bearer publishable', 'content-type': 'application/x-www-form-urlencoded' },
    body: Object.entries(fields)
      .map(([name, value]) => `card[${name}]=${value}`)
      .join('&'),
  });
  const { id, error } = (await answer.json()) as { id: string; error?: { message: string } };
  if (error) throw new Error(error.message);
  return id;
}

export async function signIn(member: string): Promise<Member> {
  const { link } = await control<{ link: string }>('link', { member });
  return withToken(link.slice(link.indexOf('?') + 1));
}

export const withToken =
  (token?: string): Member =>
  async (name, { params = {}, query, body, form } = {}) => {
    const { method, path } = ApiEndpoints[name];
    const filled = path.replace(/\{(\w+)\}/g, (_, key) => encodeURIComponent(params[key] ?? key));
    const search = query
      ? `?${new URLSearchParams(Object.entries(query).map(([key, value]) => [key, String(value)]))}`
      : '';
    const headers = {
      ...(token && { authorization: `Bearer ${token}` }),
      ...(body && { 'content-type': 'application/json' }),
    };
    const sent = form ? asForm(form) : body && JSON.stringify(body);
    const answer = await fetch(`${address}/rest${filled}${search}`, {
      method: method.toUpperCase(),
      headers,
      body: sent,
    });
    return (await read(answer)) as Payload<typeof name>;
  };

function asForm(fields: NonNullable<Request<EndpointName>['form']>): FormData {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields))
    form.append(name, typeof value === 'string' || value instanceof Blob ? value : JSON.stringify(value));
  return form;
}

async function read(answer: Response): Promise<unknown> {
  const payload = (await answer.json()) as object | ErrorReply;
  if ('errors' in payload) throw new Error(payload.errors[0]?.endUserMessage);
  if (!answer.ok) throw new Error(JSON.stringify(payload));
  return payload;
}
