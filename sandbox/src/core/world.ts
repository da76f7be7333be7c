import { randomUUID } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { WEEK } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id, Key, Ms, ServerEvents, ShareRequest } from 'ov-mobile-shared/src/api/records.ts';
import type { AppointmentsState } from '../appointments/records.ts';
import type { BillingState } from '../billing/records.ts';
import type { ChatState } from '../chat/records.ts';
import type { ChatbotsState } from '../chatbots/records.ts';
import type { KelvoState } from '../kelvo/records.ts';
import type { MembersState } from '../members/records.ts';
import { makeOlder } from './ageing.ts';
import type { Happenings } from './happenings.ts';
import { type CallName, type Failure, troubles } from './trouble.ts';

export interface StoredFile {
  name: string;
  type: string;
  bytes: Buffer;
}
export interface Mail {
  to: string;
  subject: string;
  /** Signs the member in when it is opened in the same browser. */
  link: string;
  /** Until then it can be opened. */
  expiration: Ms;
  opened?: boolean;
}
/** One of a member's open connections. */
export interface Listener {
  emit<Event extends keyof ServerEvents>(event: Event, payload: ServerEvents[Event]): unknown;
}
interface Plan {
  at: Ms;
  happen: () => void;
  timer?: NodeJS.Timeout;
}
type Area = 'members' | 'appointments' | 'billing' | 'chat' | 'chatbots' | 'kelvo';
/** Makes what each area keeps in a world, in this order: each may read what was made before it. */
export type Areas = { [Name in Area]: (world: World) => World[Name] };
/** From the start, and again after each reset. */
const lasting = process.env.SANDBOX_TROUBLE?.split(',') ?? [];
/** Timers take no longer time than this. */
const LONGEST = 2 ** 31 - 1;

/** Everything that one host name sees: state, timers and connections that no other world shares. */
export class World {
  readonly name: string;
  lastUse = Date.now();
  /** The open connections of each member. They outlive a reset. */
  readonly listeners = new Map<Id, Set<Listener>>();

  // What `restore` makes:
  members!: MembersState;
  appointments!: AppointmentsState;
  billing!: BillingState;
  chat!: ChatState;
  chatbots!: ChatbotsState;
  kelvo!: KelvoState;
  /** What members uploaded, by media key. */
  files!: Map<Key, StoredFile>;
  /** Newest first. */
  mail!: Mail[];
  /** What share links stand for, by their codes. */
  shares!: Map<string, ShareRequest>;
  failures!: Map<CallName, Failure>;
  /** Lets each answer go that is held. */
  readonly held = new Set<() => void>();
  /** Troubles of all services, and other habits of theirs, switched on and off on the control page. */
  trouble!: Record<(typeof troubles)[number], boolean>;
  callsOnBadLine!: number;
  private readonly areas: Areas;
  private happenings!: EventEmitter;
  private readonly plans = new Set<Plan>();
  private movedOn = 0;

  constructor(name: string, areas: Areas) {
    this.name = name;
    this.areas = areas;
    this.restore();
  }

  /** Back to the seed data; whatever was still to happen will not. */
  restore(): void {
    this.close();
    this.happenings = new EventEmitter();
    this.movedOn = 0;
    this.files = new Map();
    this.mail = [];
    this.shares = new Map();
    this.failures = new Map();
    this.release();
    this.trouble = Object.fromEntries(troubles.map((name) => [name, lasting.includes(name)])) as World['trouble'];
    this.callsOnBadLine = 0;
    for (const [area, make] of Object.entries(this.areas)) Object.assign(this, { [area]: make(this) });
  }

  /** Lets all answers go that are held, and those that would have been. */
  release(): void {
    for (const [name, { kind }] of this.failures) if (kind === 'hold') this.failures.delete(name);
    for (const go of this.held) go();
    this.held.clear();
  }

  /** Ends all that was still to happen. */
  close(): void {
    for (const { timer } of this.plans) clearTimeout(timer);
    this.plans.clear();
  }

  /** Lets something happen later, unless the world is reset before. */
  after(ms: number, happen: () => void): void {
    const plan: Plan = { at: Date.now() + ms, happen };
    this.plans.add(plan);
    this.wait(plan);
  }

  private wait(plan: Plan): void {
    clearTimeout(plan.timer);
    const left = plan.at - Date.now();
    if (left > 0) plan.timer = setTimeout(() => this.wait(plan), Math.min(left, LONGEST));
    else if (this.plans.delete(plan))
      try {
        plan.happen();
      } catch (error) {
        console.error(error);
      }
  }

  /**
   * Time passes: the machine's clock stays, so all records grow older, and what became due happens now. Records under
   * the name `weekly` move by whole weeks only.
   */
  moveOn(ms: number): void {
    const weeks = (time: number) => Math.floor(time / WEEK) * WEEK;
    const weekly = weeks(this.movedOn + ms) - weeks(this.movedOn);
    this.movedOn += ms;
    for (const area of Object.keys(this.areas) as (keyof Areas)[]) makeOlder(Object(this[area]), ms, weekly);
    makeOlder(this.mail, ms, weekly);
    for (const plan of [...this.plans].sort((a, b) => a.at - b.at)) {
      plan.at -= ms;
      this.wait(plan);
    }
  }

  /** Sends an event to all open connections of a member. */
  notify<Event extends keyof ServerEvents>(memberId: Id, event: Event, payload: ServerEvents[Event]): void {
    for (const listener of this.listeners.get(memberId) ?? []) listener.emit(event, payload);
  }

  /** Tells the other areas, at once, what happened in this one. */
  tell<Name extends keyof Happenings>(name: Name, facts: Happenings[Name]): void {
    this.happenings.emit(name, facts);
  }

  /** Listens until the next reset: register in the function that makes the area's state. */
  on<Name extends keyof Happenings>(name: Name, listener: (facts: Happenings[Name]) => void): void {
    this.happenings.on(name, listener);
  }

  /** Keeps an uploaded file and gives its media key, which ends in the file's own name. */
  keepFile(folder: string, file: StoredFile): Key {
    const name = file.name.replace(/[^\w.-]+/g, '-').slice(-80) || 'file';
    const key = `${folder}/${randomUUID().slice(0, 8)}-${name}`;
    this.files.set(key, file);
    return key;
  }
}
