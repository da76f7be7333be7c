import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The fields of a record, or of a part of one: always there, maybe left out, or maybe null. */
type Shape = Map<string, 'needed' | 'optional' | 'nullable'>;

/** Read from the declarations: when the sandbox runs, the types are gone. */
function readShapes(): Shape[] {
  const folder = join(import.meta.dirname, '../../../ov-mobile-shared/src/api/records');
  const text = readdirSync(folder)
    .map((file) => readFileSync(join(folder, file), 'utf8'))
    .join('\n')
    .replace(/\/\*.*?\*\//gs, '')
    .replace(/\/\/.*/g, '');
  const shapes: Shape[] = [];
  const open: { shape: Shape; field: string }[] = [];
  for (const [token, name, optional] of text.matchAll(/(\w+)(\??):\s|[{}]|\| null(?=;| \})/g)) {
    if (token === '{') open.push({ shape: new Map(), field: '' });
    else if (token === '}') shapes.push(open.pop()?.shape ?? new Map());
    const inner = open.at(-1);
    if (!inner || token === '{' || token === '}') continue;
    if (name) inner.field = name;
    inner.shape.set(inner.field, !name ? 'nullable' : optional ? 'optional' : 'needed');
  }
  return shapes;
}

let shapes: Shape[] | undefined;

/** The one that names most of what the record has, and at least half. */
function shapeOf(record: object): Shape | undefined {
  const names = Object.keys(record);
  let [found, most]: [Shape | undefined, number] = [undefined, names.length / 2];
  shapes ??= readShapes();
  for (const shape of shapes) {
    const known = names.filter((name) => shape.has(name)).length;
    if (known < most || [...shape].some(([name, kind]) => kind === 'needed' && !(name in record))) continue;
    [found, most] = [shape, known + 1];
  }
  return found;
}

/**
 * An answer in which null stands for all that may be left out. Of lists and records only every other one is, so that what
 * they hold comes too.
 */
export function withNulls(answer: unknown): unknown {
  const kept = new Map<string, boolean>();
  const fill = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(fill);
    if (typeof value !== 'object' || !value) return value;
    const record: Record<string, unknown> = { ...value };
    for (const [name, kind] of shapeOf(value) ?? []) {
      if (kind !== 'nullable') continue;
      const holdsMore = !!record[name] && typeof record[name] === 'object';
      const isKept = holdsMore && kept.get(name);
      if (holdsMore) kept.set(name, !isKept);
      if (!isKept) record[name] = null;
    }
    return Object.fromEntries(Object.entries(record).map(([name, part]) => [name, fill(part)]));
  };
  return fill(answer);
}
