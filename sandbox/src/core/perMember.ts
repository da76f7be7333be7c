import { demoMembers } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';

/** A part of an area's state that each member has for himself; whoever signs up gets a new one when it is first read. */
export class PerMember<T> {
  private readonly records = new Map<Id, T>();
  private readonly make: (memberId: Id) => T;

  constructor(make: (memberId: Id) => T) {
    this.make = make;
    for (const id of demoMembers) this.of(id);
  }

  of(memberId: Id): T {
    const known = this.records.get(memberId);
    if (known) return known;
    const made = this.make(memberId);
    this.records.set(memberId, made);
    return made;
  }

  entries(): IterableIterator<[Id, T]> {
    return this.records.entries();
  }

  delete(memberId: Id): void {
    this.records.delete(memberId);
  }
}
