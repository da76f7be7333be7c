import type {
  Article,
  Asset,
  Category,
  ContentQuery,
  ContentTypes,
  Entry,
  Id,
  Linked,
  RichText,
  Topic,
} from '../api/records';
import { ContentfulClient } from '../clients/ContentfulClient';
import { defaultPageSize } from '../services/lists';

/** A topic of the library, as its lists hold it. */
export interface TopicItem {
  topic: string;
  topicSlug: string;
  topicDescription?: RichText | null;
  topicIcon?: Asset | null;
  topicImage?: Asset | null;
  /** Its articles in the order to read them in. Links without `fields` lead nowhere. */
  educationOrder: Linked<Article>[];
  totalArticles: number;
}

export interface CategoryItem {
  categoryName: string;
  categorySlug: string;
  categoryImage: string;
  categoryTopics: Linked<Topic>[];
}

/** Where an article stands in the library. The category is missing where only topics were searched. */
export interface ArticleMeta {
  entryId: Id;
  topic: { topicSlug: string; name: string };
  category?: { categorySlug: string; categoryName: string };
}

/** An article that the member has marked as read, or as a favorite. */
export interface ArticleMarker {
  slug: Id;
}

export const isResolved = <Fields>(link: Linked<Fields>): link is Entry<Fields> => !!link.fields;

export const toTopicItem = ({ fields }: Entry<Topic>): TopicItem => ({
  topic: fields.name,
  topicSlug: fields.slug,
  topicDescription: fields.description,
  topicIcon: fields.icon,
  topicImage: fields.coverImage,
  educationOrder: fields.educationOrder ?? [],
  totalArticles: fields.educationOrder?.filter(isResolved).length ?? 0,
});

export const toCategoryItem = ({ fields }: Entry<Category>): CategoryItem => ({
  categoryName: fields.name,
  categorySlug: fields.slug,
  categoryImage: fields.displayImage?.fields?.file?.url ?? '',
  categoryTopics: fields.topics ?? [],
});

/** The topics of a category that lead somewhere. */
export const topicsOf = ({ categoryTopics }: CategoryItem) => categoryTopics.filter(isResolved).map(toTopicItem);

/**
 * Asks for a list page by page, each after the one before it, and hands on what comes. Gives whether all has come:
 * after a failure, `skip` lets it go on where it stopped.
 */
export async function loadPages<Type extends keyof ContentTypes>(
  query: ContentQuery<Type>,
  onPage: (entries: Entry<ContentTypes[Type]>[], total: number) => void,
  client: Pick<typeof ContentfulClient, 'getEntries'> = ContentfulClient,
): Promise<boolean> {
  for (let skip = query.skip ?? 0; ; skip += defaultPageSize) {
    const { items, total, failed } = await client.getEntries({ ...query, skip, limit: defaultPageSize });
    if (failed) return false;
    onPage(items, total);
    if (!items.length || skip + defaultPageSize >= total) return true;
  }
}

/** Records of the back end may name no article, or name it "null". */
export const isEntryId = (id: Id | null | undefined): id is Id => !!id && id !== 'null';

/** One entry by its id, or nothing where there is none. Without an id the service would answer with the first of all. */
export async function loadEntry<Type extends keyof ContentTypes>(
  type: Type,
  id: Id | null | undefined,
  client: Pick<typeof ContentfulClient, 'getEntries'> = ContentfulClient,
): Promise<{ entry?: Entry<ContentTypes[Type]>; failed?: true }> {
  if (!isEntryId(id)) return {};
  const { items, failed } = await client.getEntries<Type>({ content_type: type, 'sys.id': id });
  const [entry] = items;
  return { entry: entry?.fields ? entry : undefined, failed };
}

export const isMarked = (markers: readonly ArticleMarker[], id: Id) => markers.some(({ slug }) => slug === id);

/** How many of some articles are read, and the whole percents that they make. */
export function readProgress(articles: readonly Linked<unknown>[], completed: readonly ArticleMarker[]) {
  const readable = articles.filter(isResolved);
  const slugs = new Set(completed.map(({ slug }) => slug));
  const [read, total] = [readable.filter(({ sys }) => slugs.has(sys.id)).length, readable.length];
  return { read, total, percent: total && Math.floor((100 * read) / total) };
}

/** The place of an article; of several, the first. */
export function findAmongTopics(topics: readonly TopicItem[], entryId: Id): ArticleMeta | undefined {
  const found = topics.find(({ educationOrder }) =>
    educationOrder.some((link) => isResolved(link) && link.sys.id === entryId),
  );
  return found && { entryId, topic: { topicSlug: found.topicSlug, name: found.topic } };
}

export function findAmongCategories(categories: readonly CategoryItem[], entryId: Id): ArticleMeta | undefined {
  for (const category of categories) {
    const place = findAmongTopics(topicsOf(category), entryId);
    const { categorySlug, categoryName } = category;
    if (place) return { ...place, category: { categorySlug, categoryName } };
  }
}

/** Adds to assigned articles the topics that hold them. */
export const placeInTopics = <Assigned extends { contentSlug: Id }>(
  assigned: readonly Assigned[],
  topics: readonly TopicItem[],
): (Assigned & { entryId?: Id; topicSlug?: string })[] =>
  assigned.map((entry) => {
    const place = findAmongTopics(topics, entry.contentSlug);
    return place ? { ...entry, entryId: place.entryId, topicSlug: place.topic.topicSlug } : entry;
  });

/** The articles of the last topic that has this one: the order in which it is read after a search. */
export const orderOf = (topics: readonly TopicItem[], entryId: Id): Linked<Article>[] =>
  topics.findLast(({ educationOrder }) => educationOrder.some((link) => link.sys.id === entryId))?.educationOrder ?? [];
