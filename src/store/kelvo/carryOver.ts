/**
 * A record as the back end has it now, with what the member has changed in an older copy of it. `before` is that copy
 * without the changes: nothing else of it comes back.
 */
export function carryOver<Value>(before: Value, changed: Value, now: Value): Value {
  if (isSame(changed, before)) return now;
  if (isSame(now, before)) return changed;
  if (Array.isArray(changed) && Array.isArray(now)) return carryEntries(before, changed, now) as Value;
  if (!isRecord(changed) || !isRecord(now)) return changed;
  const old: Record<string, unknown> = isRecord(before) ? before : {};
  const names = Object.keys({ ...now, ...changed });
  return Object.fromEntries(names.map((name) => [name, carryOver(old[name], changed[name], now[name])])) as Value;
}

function carryEntries(before: unknown, changed: unknown[], now: unknown[]): unknown[] {
  const [old, mine, theirs] = [Array.isArray(before) ? before : [], changed, now].map(
    (entries) => new Map(entries.map((entry) => [keyOf(entry), entry])),
  ) as [Map<unknown, unknown>, Map<unknown, unknown>, Map<unknown, unknown>];
  const kept = [...theirs].filter(([key]) => mine.has(key) || !old.has(key));
  const added = [...mine].filter(([key]) => !theirs.has(key) && !old.has(key));
  return [
    ...kept.map(([key, entry]) => (mine.has(key) ? carryOver(old.get(key), mine.get(key), entry) : entry)),
    ...added.map(([, entry]) => entry),
  ];
}

/** What tells the entries of the programme's lists apart. */
function keyOf(entry: unknown): unknown {
  if (!isRecord(entry)) return entry;
  const { typeId, questionId, name, planItem, activity } = entry;
  return (
    typeId ?? questionId ?? name ?? (isRecord(planItem) ? planItem.id : isRecord(activity) ? activity.name : entry)
  );
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isSame = (one: unknown, other: unknown) => one === other || JSON.stringify(one) === JSON.stringify(other);
