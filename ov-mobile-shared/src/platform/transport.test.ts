import { readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { send as sendInBrowser } from './transport';
import { type FormFields, send as sendOnPhone } from './transport.ts';

const BrowserFormData = FormData;

/** Tells what came: of a form its fields, with name, type and text of the files. */
const server = createServer(async (request, response) => {
  if (request.url === '/silence') return;
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  const type = request.headers['content-type'] ?? '';
  const body = new Response(Buffer.concat(chunks), { headers: { 'content-type': type } });
  const told = type.startsWith('multipart/')
    ? await fieldsOf((await body.formData()) as unknown as FormData)
    : await body.text();
  response.writeHead(201, { Authorization: 'new' }).end(JSON.stringify([request.method, request.headers.word, told]));
});
async function fieldsOf(form: FormData) {
  const fields: (string | Promise<string>)[][] = [];
  form.forEach((value, name) => {
    fields.push(typeof value === 'string' ? [name, value] : [name, value.name, value.type, value.text()]);
  });
  return Promise.all(fields.map((field) => Promise.all(field)));
}

let address: string;
beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

interface NativeRequest {
  url: string;
  method: string;
  headers: Record<string, string>;
  timeout: number;
  data: {
    string?: string;
    formData?: { fieldName: string; string?: string; uri?: string; name: string; type: string }[];
  };
}

/** Plays the native half of React Native's networking, so that its own half runs as on a phone. */
async function sendNatively({ url, method, headers, timeout, data }: NativeRequest, started: (id: number) => void) {
  const id = Math.random();
  const tell = (event: string, ...details: unknown[]) => DeviceEventEmitter.emit(event, [id, ...details]);
  started(id);
  const form = new BrowserFormData();
  for (const { fieldName, string, uri, name, type } of data.formData ?? [])
    if (uri) form.append(fieldName, new Blob([readFileSync(new URL(uri))], { type }), name);
    else form.append(fieldName, string ?? '');
  try {
    const body = data.formData ? form : data.string;
    const response = await fetch(url, { method, headers, body, signal: AbortSignal.timeout(timeout) });
    tell('didReceiveNetworkResponse', response.status, Object.fromEntries(response.headers.entries()), url);
    tell('didReceiveNetworkData', await response.text());
    tell('didCompleteNetworkResponse', '', false);
  } catch (error) {
    tell('didCompleteNetworkResponse', String(error), (error as Error).name === 'TimeoutError');
  }
}

const picked = join(tmpdir(), 'picked.txt');

describe.each([
  ['phone', sendOnPhone, `file://${picked}`],
  ['browser', sendInBrowser, `data:text/plain,${encodeURIComponent('héllo')}`],
])('on the %s', (device, send, uri) => {
  beforeAll(() => {
    if (device === 'browser') return;
    writeFileSync(picked, 'héllo');
    NativeModules.Networking.sendRequest.mockImplementation(sendNatively);
    globalThis.XMLHttpRequest = jest.requireActual('react-native/Libraries/Network/XMLHttpRequest').default;
    globalThis.FormData = jest.requireActual('react-native/Libraries/Network/FormData').default;
  });
  afterAll(() => {
    globalThis.FormData = BrowserFormData;
  });
  const post = (path: string, body: string | FormFields, timeout = 5000) =>
    send({ url: address + path, method: 'POST', headers: { word: 'hi' }, body, timeout });

  test('sends texts and forms, a picked file with its content', async () => {
    const answer = await post('/', '{"a":1}');
    expect(answer).toMatchObject({ status: 201, text: '["POST","hi","{\\"a\\":1}"]' });
    expect(answer?.header('authorization')).toBe('new');

    const file = { uri, name: 'my photo.txt', type: 'text/plain' };
    const form = await post('/', [
      ['profile', '{"é":1}'],
      ['file', file],
    ]);
    expect(JSON.parse(form?.text ?? '')[2]).toEqual([
      ['profile', '{"é":1}'],
      ['file', 'my photo.txt', 'text/plain', 'héllo'],
    ]);
  });

  test('gives nothing where no answer comes', async () => {
    expect(await post('/silence', '', 50)).toBeUndefined();
    expect(await send({ url: 'http://127.0.0.1:9', method: 'GET', headers: {}, timeout: 5000 })).toBeUndefined();
  });
});
