import type { Id } from 'ov-mobile-shared/src/api/records';
import type { Outside } from '../core/outside';

const PAGE_SIZE = 10;

/**
 * Makes a function that finds the topic of an article. It reads the library when it is first asked, and again until that
 * has worked.
 */
export function topicFinder(client: Outside['ContentfulClient']) {
  let topics: Map<Id, Id> | undefined;
  return async (article: Id): Promise<Id | null> => {
    topics ??= await readTopics(client);
    return topics?.get(article) ?? null;
  };
}

/** Topics by their articles; an article of several belongs to the first. */
async function readTopics(client: Outside['ContentfulClient']): Promise<Map<Id, Id> | undefined> {
  const topics = new Map<Id, Id>();
  for (let skip = 0, total = 1; skip < total; skip += PAGE_SIZE) {
    const page = await client.getEntries({ content_type: 'category', include: 2, skip, limit: PAGE_SIZE });
    if (page.failed) return undefined;
    for (const topic of page.items.flatMap(({ fields }) => fields.topics ?? []))
      for (const article of topic.fields?.educationOrder ?? [])
        if (article.fields && !topics.has(article.sys.id)) topics.set(article.sys.id, topic.sys.id);
    total = page.items.length ? page.total : 0;
  }
  return topics.size ? topics : undefined;
}
