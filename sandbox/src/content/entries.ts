// The content service's one question: entries of a type, with what they refer to.

import { refuse } from '../core/refusal.ts';
import { type Asset, type Entry, type Library, type Link, readLibrary } from './library.ts';

interface Page {
  sys: { type: 'Array' };
  total: number;
  skip: number;
  limit: number;
  items: Entry[];
  includes: { Entry: Entry[]; Asset: DeliveredAsset[] };
}
type DeliveredAsset = Omit<Asset, 'fields'> & { fields: { title: string; file: { url: string; contentType: string } } };

const isLink = (value: object): value is Link => 'sys' in value && (value as Link).sys.type === 'Link';

/** Calls back for every link in the fields of an entry, however deep. */
function eachLink(value: unknown, found: (link: Link) => void): void {
  if (typeof value !== 'object' || !value) return;
  if (isLink(value)) found(value);
  else for (const part of Object.values(value)) eachLink(part, found);
}

/** All texts of an entry, rich ones included. */
function textOf(value: unknown): string {
  if (typeof value === 'string') return value;
  if (typeof value !== 'object' || !value || isLink(value)) return '';
  return Object.values(value).map(textOf).join(' ');
}

/** What `items` refer to, so many links away. What the library doesn't hold stays out: its link leads nowhere. */
function includes(items: Entry[], levels: number, { entries, assets }: Library) {
  const known = new Set(items);
  const files = new Set<Asset>();
  let edge = items;
  for (let level = 0; level < levels; level++) {
    const next: Entry[] = [];
    eachLink(
      edge.map(({ fields }) => fields),
      ({ sys }) => {
        const asset = sys.linkType === 'Asset' && assets.get(sys.id);
        const entry = sys.linkType === 'Entry' && entries.get(sys.id);
        if (asset) files.add(asset);
        if (!entry || known.has(entry)) return;
        known.add(entry);
        next.push(entry);
      },
    );
    edge = next;
  }
  return { entries: [...known].slice(items.length), assets: [...files] };
}

/** Answers a query. `host` is where the files are, in addresses without a scheme. */
export async function findEntries(query: URLSearchParams, host: string): Promise<Page> {
  const number = (name: string, otherwise: number, most: number) => {
    const value = Number(query.get(name) || otherwise);
    return Number.isInteger(value) && value >= 0 && value <= most ? value : refuse(`${name} is not valid.`);
  };
  const [skip, limit, levels] = [number('skip', 0, 1e6), number('limit', 100, 1000), number('include', 2, 10)];
  const library = await readLibrary();

  const words = (query.get('query') ?? '').toLowerCase().split(/\s+/).filter(Boolean);
  const matches = ({ sys, fields }: Entry) => {
    if (sys.contentType.sys.id !== query.get('content_type')) return false;
    for (const [name, value] of query)
      if (name === 'sys.id' ? sys.id !== value : name.startsWith('fields.') && fields[name.slice(7)] !== value)
        return false;
    const text = words.length > 0 ? textOf(fields).toLowerCase() : '';
    return words.every((word) => text.includes(word));
  };
  const found = [...library.entries.values()].filter(matches);
  const items = found.slice(skip, skip + limit);
  const linked = includes(items, levels, library);

  const withHost = (entry: Entry): Entry =>
    // An article may send its reader to a page of this server.
    String(entry.fields.branchLink).startsWith('/')
      ? { ...entry, fields: { ...entry.fields, branchLink: `http://${host}${entry.fields.branchLink}` } }
      : entry;
  return {
    sys: { type: 'Array' },
    total: found.length,
    skip,
    limit,
    items: items.map(withHost),
    includes: {
      Entry: linked.entries.map(withHost),
      Asset: linked.assets.map(({ sys, fields: { title, file } }) => ({
        sys,
        fields: { title, file: { url: `//${host}/media/${file.key}`, contentType: file.contentType } },
      })),
    },
  };
}
