import type { Id } from 'ov-mobile-shared/src/api/records';
import {
  type CategoryItem,
  findAmongCategories,
  loadPages,
  toCategoryItem,
} from 'ov-mobile-shared/src/library/content';

/** Those of the library, as far as they have come. They are the same for every member. */
const categories: CategoryItem[] = [];
let isLoading = false;
let hasAll = false;

/** Loads them once, behind whatever shows. After a failure the next call goes on where it stopped. */
export async function loadCategories() {
  if (isLoading || hasAll) return;
  isLoading = true;
  hasAll = await loadPages({ content_type: 'category', include: 2, skip: categories.length }, (entries) => {
    categories.push(...entries.map(toCategoryItem));
  });
  isLoading = false;
}

export const categoryOf = (topicId: Id) =>
  categories.find(({ categoryTopics }) => categoryTopics.some(({ sys }) => sys.id === topicId));

export const metaOf = (entryId: Id) => findAmongCategories(categories, entryId);
