import type { Asset, ContentQuery, ContentTypes, EntryCollection, Linked } from '../api/records';
import { environmentConfig } from '../constants/environment';
import { CONTENTFUL_ACCESS_TOKEN, CONTENTFUL_SPACE_ID } from '../constants/services';
import { send } from '../platform/transport';
import { AlertUtil } from '../services/AlertUtil';
import { HttpClient } from '../services/HttpClient';

const TIMEOUT = 30_000;
const DEFAULT_LEVELS = 2;
const { contentfulUrl } = environmentConfig;

/** The published articles, topics and descriptions. */
export const ContentfulClient = {
  /** Never fails: the member is told, unless it `isQuiet`, and the list is empty with `failed` set. */
  async getEntries<Type extends keyof ContentTypes>(
    query: ContentQuery<Type>,
    isQuiet = false,
  ): Promise<EntryCollection<Type> & { failed?: true }> {
    try {
      const entries = `${contentfulUrl}/spaces/${CONTENTFUL_SPACE_ID}/environments/master/entries`;
      const answer = await send({
        url: entries + HttpClient.generateQueryParams(query),
        method: 'GET',
        headers: { Authorization: `Bearer ${CONTENTFUL_ACCESS_TOKEN}` },
        timeout: TIMEOUT,
      });
      if (answer?.status !== 200) throw new Error(`The content service answers ${answer?.status ?? 'nothing'}`);
      return withLinks(JSON.parse(answer.text) as EntryCollection<Type>, query.include);
    } catch (error) {
      if (!isQuiet) AlertUtil.showErrorMessage('Unable to load contentful');
      console.log(error);
      return { total: 0, items: [], failed: true };
    }
  },
};

/** Where a picture, recording or video of the content service is; its records leave the scheme out. */
export const assetUrl = (asset: Asset | null | undefined) => withScheme(asset?.fields?.file?.url);

export function withScheme(address: string | undefined): string | undefined {
  return address?.startsWith('//') ? new URL(contentfulUrl).protocol + address : address;
}

/**
 * Puts the records in the place of the links to them, `levels` deep. Records may link to each other in any number and in
 * circles: for each level one is copied once, however many links lead to it.
 */
function withLinks<Type extends keyof ContentTypes>(
  collection: EntryCollection<Type>,
  levels = DEFAULT_LEVELS,
): EntryCollection<Type> {
  const { items, includes } = collection;
  const records: Linked<unknown>[] = [...items, ...(includes?.Entry ?? []), ...(includes?.Asset ?? [])];
  const byId = new Map(records.map((record) => [record.sys.id, record]));
  const filled = Array.from({ length: levels + 1 }, () => new Map<string, Linked<unknown>>());

  const fill = (value: unknown, rest: number): unknown => {
    if (Array.isArray(value)) return value.map((one) => fill(one, rest));
    if (typeof value !== 'object' || !value) return value;
    const { sys } = value as Partial<Linked<unknown>>;
    if (sys?.type === 'Link') {
      const record = byId.get(sys.id);
      return record && rest > 0 ? fillRecord(record, rest - 1) : value;
    }
    return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, fill(field, rest)]));
  };
  const fillRecord = (record: Linked<unknown>, rest: number) => {
    const known = filled[rest]?.get(record.sys.id);
    if (known) return known;
    const copy = { ...record, fields: rest > 0 ? fill(record.fields, rest) : record.fields };
    filled[rest]?.set(record.sys.id, copy);
    return copy;
  };
  return {
    ...collection,
    items: items.map((item) => fillRecord(item, levels)) as EntryCollection<Type>['items'],
    includes: undefined,
  };
}
