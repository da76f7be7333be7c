import type { Body, Payload, Query } from '../api/contract';
import { ApiEndpoints, type Endpoint, type EndpointName } from '../api/endpoints';
import type { ErrorCode, FileRef } from '../api/records';
import { type ErrorResponse, isErrorReply, isSignedOut, NETWORK_FAILURE, type Reply } from '../api/reply';
import { type Answer, type FormFields, send } from '../platform/transport';
import { AlertUtil } from './AlertUtil';
import { latestVersion } from './storeVersion';

/** Where the member's token is kept. */
export interface TokenStore {
  /** Another number after each sign-in and each sign-out. */
  readonly session: number;
  /** The whole value of the `Authorization` header. */
  getAuthToken(): Promise<string | undefined>;
  /** Renews the token of a session, unless that session has ended. */
  rotateAuthToken(token: string, session: number): Promise<void>;
  isAuthenticationEndpoint(endpoint: Endpoint): boolean;
}

/** The way to the sign-in screens. */
export interface SignInNavigator {
  navigateTo(route: 'Auth'): void;
  isShowing(route: 'Auth'): boolean;
}

type ApiEndpoint = (typeof ApiEndpoints)[EndpointName];
type NameOf<E> = { [N in EndpointName]: E extends (typeof ApiEndpoints)[N] ? N : never }[EndpointName];
type Placeholders<Path> = Path extends `${string}{${infer Name}}${infer Rest}` ? Name | Placeholders<Rest> : never;
/** What an endpoint needs must be given; `Nothing` is what may stand in its place where it takes none. */
type Option<Name extends string, Value, Nothing = undefined> = [Value] extends [undefined]
  ? { [_ in Name]?: Nothing }
  : object extends Value
    ? { [_ in Name]?: Value }
    : { [_ in Name]: Value };
type PathParams<Name extends string> = [Name] extends [never] ? undefined : Record<Name, string>;

export type RequestOptions<E extends ApiEndpoint> = Option<'pathParams', PathParams<Placeholders<E['path']>>> &
  Option<'queryParams', Query<NameOf<E>>> &
  Option<'body', Body<NameOf<E>>, Record<string, never>> & {
    headers?: Record<string, string>;
    /** The body travels as a form: its field `file` as a file, the others as texts. */
    isMultipart?: boolean;
    /** Of a form only this field, as JSON, and `file`. */
    formDataKey?: string;
    /** The whole `Authorization` value to send in place of the stored one. */
    authToken?: string;
    /** Gets the new token that an answer to `authToken` brings: it is not stored. */
    onNewToken?: (token: string) => void;
  };
type Arguments<E extends ApiEndpoint> =
  object extends RequestOptions<E> ? [options?: RequestOptions<E>] : [options: RequestOptions<E>];

type Answered<E extends ApiEndpoint> = E extends { method: 'GET' } | (typeof ANSWER_NEEDED)[number]
  ? Payload<NameOf<E>>
  : Partial<Payload<NameOf<E>>>;

interface AnyOptions {
  pathParams?: Record<string, string>;
  queryParams?: object;
  headers?: Record<string, string>;
  body?: object;
  isMultipart?: boolean;
  formDataKey?: string;
  authToken?: string;
  onNewToken?: (token: string) => void;
}

/** How a request is signed, and what becomes of a new token that its answer brings. */
interface Authorization {
  token: string | undefined;
  renew: (token: string) => Promise<void> | void;
}

const MISSING_PATH_PARAMS =
  'Path parameters are required and their keys must match with the placeholder keys defined in endpoint declaration';
const TIMEOUT = 30_000;
const FILE_TIMEOUT = 120_000;
/**
 * Nobody can go on without what these answer. All others that are no GET have done what they were asked for, also where
 * the answer is empty; here that is a fault, and whoever asked looks up what was done.
 */
const ANSWER_NEEDED = [
  ApiEndpoints.ADD_CARD,
  ApiEndpoints.AWS_SIGNEDURL,
  ApiEndpoints.CREATE_GROUP,
  ApiEndpoints.FETCH_ALL_PROVIDERS,
  ApiEndpoints.GET_CHAT_TOKEN,
  ApiEndpoints.GET_DATA_ELEMENTS,
  ApiEndpoints.GET_NEXT_CONTENT_BLOCK,
  ApiEndpoints.PROCESS_FULL_PAGE_RESPONSE,
  ApiEndpoints.REQUEST_APPOINTMENT,
  ApiEndpoints.RESCCHDULE_NO_SHOW,
  ApiEndpoints.S3_UPLOAD,
  ApiEndpoints.START_OR_JOIN_GROUP_CALL,
  ApiEndpoints.UPLOAD_IMAGE,
  ApiEndpoints.USERS_SUMMARY,
] as const;
const needsAnswer = (endpoint: Endpoint) => endpoint.method === 'GET' || ANSWER_NEEDED.some((one) => one === endpoint);

const refusal = (endUserMessage: string, errorCode: ErrorCode): ErrorResponse => ({
  errors: [{ endUserMessage, errorCode }],
});
const NO_JSON = {};
const UNEXPECTED = 'An unexpected error occurred. Reason: ';
/** What is thrown tells the HTTP status, or the one that the answer names. */
const fault = (message: string, status: number) => Object.assign(new Error(message), { status });
/** 0 where there was no answer. */
export const statusOf = (error: unknown): number => Object(error).status ?? 0;
const SIGNED_OUT = refusal('Please sign in again.', 'UNAUTHORIZED');

/** The one way to the back end. A reply with `errors` is a refusal, any other the payload; faults are thrown. */
export class HttpClient {
  private static instance: HttpClient | undefined;

  private baseUrl: string;
  private authStore: TokenStore;
  private navigator: SignInNavigator;

  private constructor(baseUrl: string, authStore: TokenStore, navigator: SignInNavigator) {
    this.baseUrl = baseUrl;
    this.authStore = authStore;
    this.navigator = navigator;
  }

  static initialize(baseUrl: string, authStore: TokenStore, navigator: SignInNavigator) {
    HttpClient.instance = new HttpClient(baseUrl, authStore, navigator);
  }

  static getInstance(): HttpClient {
    if (!HttpClient.instance) throw new Error('HttpClient is not initialized');
    return HttpClient.instance;
  }

  /** "?name=value&…", percent-encoded. Lists travel as one value, joined by commas. */
  static generateQueryParams(params: object): string {
    const pairs = Object.entries(params).map(
      ([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value === undefined ? '' : String(value))}`,
    );
    return `?${pairs.join('&')}`;
  }

  async request<E extends ApiEndpoint>(endpoint: E, ...[options]: Arguments<E>): Promise<Reply<Answered<E>>> {
    // What comes back is the back end's contract: no caller can check it any better.
    return (await this.exchange(endpoint, (options ?? {}) as AnyOptions)) as Reply<Answered<E>>;
  }

  private async exchange(endpoint: Endpoint, options: AnyOptions): Promise<unknown> {
    const { method } = endpoint;
    const url = this.addressOf(endpoint, options);
    const body = ['POST', 'PUT', 'PATCH'].includes(method) && options.body ? encode(options.body, options) : undefined;
    // Before anything is waited for: the request is that of whoever is signed in now.
    const authorization = await this.authorize(options);
    const version = await latestVersion();

    const headers = { ...options.headers };
    if (version) headers.appVersion = version;
    if (typeof body === 'string') headers['Content-Type'] = 'application/json';
    if (authorization.token) headers.Authorization = authorization.token;

    console.log(url);
    const timeout = options.isMultipart && Object(options.body).file ? FILE_TIMEOUT : TIMEOUT;
    const answer = await send({ url, method, headers, body, timeout });
    if (!answer) return NETWORK_FAILURE;

    const newToken = answer.status === 200 && answer.header('authorization');
    if (newToken) await authorization.renew(newToken);
    return this.read(answer, endpoint, authorization.token);
  }

  private addressOf({ path }: Endpoint, { pathParams = {}, queryParams }: AnyOptions) {
    let address = path;
    for (const [name, value] of Object.entries(pathParams))
      if (value && value !== '.' && value !== '..') address = address.replace(`{${name}}`, encodeURIComponent(value));
    if (address.includes('{')) throw new Error(MISSING_PATH_PARAMS);
    return this.baseUrl + address + (queryParams ? HttpClient.generateQueryParams(queryParams) : '');
  }

  private async authorize({ authToken, onNewToken = () => {} }: AnyOptions): Promise<Authorization> {
    const { session } = this.authStore;
    const stored = await this.authStore.getAuthToken();
    const token = authToken ?? stored;
    if (token !== stored) return { token, renew: onNewToken };
    return { token, renew: (renewed) => this.authStore.rotateAuthToken(renewed, session) };
  }

  /** Tells payload, refusal and fault apart. Only a number is a status: a record may have a text of that name. */
  private async read(answer: Answer, endpoint: Endpoint, token: string | undefined): Promise<unknown> {
    const body = parse(answer, endpoint);
    const { status, error, path, message } = Object(body) as Record<string, unknown>;
    const isFault = typeof status === 'number' && status !== 0 && (status < 200 || status > 299);

    if (answer.status === 401 || (isFault && status === 401)) {
      const reply = isErrorReply(body) ? body : SIGNED_OUT;
      await this.goToSignIn(endpoint, token, reply);
      return reply;
    }
    if (isFault && status === 404)
      throw fault(`404 error occurred. Reason: ${error ?? 'Not Found'}ENDPOINT : ${path ?? endpoint.path}`, 404);
    // A maintenance page, or a hotel's sign-in.
    if (body === NO_JSON) throw fault(`${UNEXPECTED}no JSON`, answer.status);
    if (isFault || (answer.status >= 400 && !isErrorReply(body) && !error))
      throw fault(`${UNEXPECTED}${message ?? `HTTP ${answer.status}`}`, isFault ? status : answer.status);
    // Some services refuse with a text alone.
    if (answer.status >= 400 && !isErrorReply(body)) return { error, ...refusal(String(error), 'VALIDATION_FAILURE') };

    if (isErrorReply(body) && isSignedOut(body)) await this.goToSignIn(endpoint, token, body);
    return body;
  }

  private async goToSignIn(endpoint: Endpoint, refused: string | undefined, { errors }: ErrorResponse) {
    if (this.authStore.isAuthenticationEndpoint(endpoint)) return;
    if ((await this.authStore.getAuthToken()) !== refused || this.navigator.isShowing('Auth')) return;
    console.log('Routing to Login');
    // Whoever has just signed out knows it: a screen that still shows may ask for what is gone.
    if (refused) AlertUtil.showErrorMessage(errors[0]?.endUserMessage);
    this.navigator.navigateTo('Auth');
  }
}

function encode(body: object, { isMultipart, formDataKey }: AnyOptions): string | FormFields {
  if (!isMultipart) return JSON.stringify(body);
  const { file } = body as { file?: FileRef };
  if (formDataKey) {
    const fields: FormFields = [[formDataKey, JSON.stringify((body as Record<string, unknown>)[formDataKey])]];
    if (file) fields.push(['file', file]);
    return fields;
  }
  return Object.entries(body).flatMap(([name, value]): FormFields => {
    if (name === 'file') return value ? [[name, value]] : [];
    return [value].flat().map((one) => [name, String(one)]);
  });
}

function parse({ status, text }: Answer, endpoint: Endpoint): unknown {
  let body: unknown;
  try {
    body = JSON.parse(text);
  } catch {
    console.log('Response cannot be parsed to JSON');
  }
  if (Object(body) === body || (body !== undefined && endpoint.method === 'GET')) return body;
  if (status >= 400) return { status };
  return status < 300 && !needsAnswer(endpoint) && !text.trimStart().startsWith('<') ? {} : NO_JSON;
}
