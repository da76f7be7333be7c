import type { Id } from 'ov-mobile-shared/src/api/records';
import { isResolved, loadPages } from 'ov-mobile-shared/src/library/content';
import type { Outside } from '../core/outside';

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
  const query = { content_type: 'category', include: 2 } as const;
  const hasAll = await loadPages(
    query,
    (categories) => {
      for (const topic of categories.flatMap(({ fields }) => fields.topics ?? []))
        for (const article of topic.fields?.educationOrder?.filter(isResolved) ?? [])
          if (!topics.has(article.sys.id)) topics.set(article.sys.id, topic.sys.id);
    },
    client,
  );
  return hasAll && topics.size ? topics : undefined;
}
