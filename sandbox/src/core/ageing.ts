const MOMENT = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d+)?Z$/;
const isMoment = (value: unknown) => typeof value === 'number' && value > 1e12 && value < 1e13;

/**
 * Makes every record below `root` older, in place: each moment in it, as text or in milliseconds. What stands under the
 * name `weekly` grows older by `weekly` milliseconds instead.
 */
export function makeOlder(root: object, by: number, weekly: number, seen = new Set<object>()): void {
  if (seen.has(root) || ArrayBuffer.isView(root)) return;
  seen.add(root);
  const older = (value: unknown, ms: number) => {
    if (typeof value === 'string' && MOMENT.test(value)) return new Date(Date.parse(value) - ms).toISOString();
    if (isMoment(value)) return (value as number) - ms;
    if (typeof value === 'object' && value) makeOlder(value, ms, weekly, seen);
    return value;
  };
  if (root instanceof Map) for (const [key, value] of root) root.set(key, older(value, by));
  else if (root instanceof Set) for (const value of root) older(value, by);
  else
    for (const [key, value] of Object.entries(root)) {
      const changed = older(value, key === 'weekly' ? weekly : by);
      if (changed !== value) Reflect.set(root, key, changed);
    }
}
