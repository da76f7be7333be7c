import type { Article, Id, Linked } from '../api/records';
import {
  findAmongCategories,
  findAmongTopics,
  loadEntry,
  loadPages,
  orderOf,
  placeInTopics,
  readProgress,
  toCategoryItem,
  toTopicItem,
} from './content';

const article = (id: Id): Linked<Article> => ({ sys: { id }, fields: { title: id, slug: id } });
/**
 * A link without `fields`, as to an entry that can't be reached: it must be neither counted nor
 * found.
 */
const lost: Linked<Article> = { sys: { id: 'lost' } };
const topic = (name: string, ...educationOrder: Linked<Article>[]) => ({
  sys: { id: name },
  fields: { name, slug: `${name}-slug`, educationOrder },
});

// The pages assume a default page size of 10. With a total of 20 the second page is the last,
// since 10 + 10 reaches it. `gone` makes pages empty from there on though the total promises more,
// which still ends the list; `down` makes them fail, which gives false.
test.each([
  { total: 0, pages: [0], all: true },
  { total: 20, pages: [0, 10], all: true },
  { total: 25, pages: [0, 10, 20], all: true },
  { total: 25, gone: 10, pages: [0, 10], all: true },
  { total: 25, down: 10, pages: [0, 10], all: false },
])('a list of $total is asked for from $pages on', async ({ total, gone = 99, down = 99, pages, all }) => {
  const asked: unknown[] = [];
  const got: number[] = [];
  const getEntries = async ({ skip = 0 }) => {
    asked.push(skip);
    if (skip >= down) return { total: 0, items: [], failed: true };
    return { total, items: skip >= gone ? [] : Array(Math.min(10, total - skip)).fill(topic('a')) };
  };
  const add = (items: unknown[]) => void got.push(items.length);
  expect(await loadPages({ content_type: 'topics' }, add, { getEntries: getEntries as never })).toBe(all);
  // The default of 99 lies beyond every total, so the smallest of the three numbers is what should
  // have arrived: 10 of 25 when pages fail from 10 on.
  expect([asked, got.reduce((sum, count) => sum + count, 0)]).toEqual([pages, Math.min(total, gone, down)]);
});

test('without an id no entry is asked for, as the answer would be any', async () => {
  // Would answer any question with an entry, so a request made without an id would show in the
  // result.
  const getEntries = jest.fn().mockResolvedValue({ total: 1, items: [article('a')] });
  for (const id of [undefined, null, '', 'null'])
    expect(await loadEntry('educationalContent', id, { getEntries })).toEqual({});
  expect(getEntries).not.toHaveBeenCalled();
  expect((await loadEntry('educationalContent', 'a', { getEntries })).entry).toEqual(article('a'));
});

// Two of three make 66.67, cut to 66. An article marked twice counts once, markers of unknown or
// lost articles count for nothing, and an empty list gives 0 instead of dividing by zero.
test.each([
  { of: [], completed: ['a'], says: { read: 0, total: 0, percent: 0 } },
  { of: ['a', 'b', 'c'], completed: ['a', 'b', 'x'], says: { read: 2, total: 3, percent: 66 } },
  { of: ['a', 'b'], completed: ['a', 'b', 'a', 'lost'], says: { read: 2, total: 2, percent: 100 } },
])('of $of and a lost one, $completed are read', ({ of, completed, says }) => {
  const markers = completed.map((slug) => ({ slug }));
  expect(readProgress([...of.map(article), lost], markers)).toEqual(says);
});

test('an article stands in the first topic that has it, and is read in the order of the last', () => {
  // Mood and Rest both hold the article: the search for its place gives Mood, the reading order
  // comes from Rest. That order keeps the lost link.
  const topics = [topic('Sleep', lost), topic('Mood', article('a')), topic('Rest', article('a'), lost)];
  const place = { entryId: 'a', topic: { topicSlug: 'Mood-slug', name: 'Mood' } };
  expect(findAmongTopics(topics.map(toTopicItem), 'a')).toEqual(place);
  expect(findAmongTopics(topics.map(toTopicItem), 'lost')).toBeUndefined();
  expect(orderOf(topics.map(toTopicItem), 'a')).toEqual([article('a'), lost]);
  // The second assignment has no place among the topics and comes back as it was.
  const assigned = [{ contentSlug: 'a' }, { contentSlug: 'lost' }];
  expect(placeInTopics(assigned, topics.map(toTopicItem))).toEqual([
    { contentSlug: 'a', entryId: 'a', topicSlug: 'Mood-slug' },
    { contentSlug: 'lost' },
  ]);
  // The first topic has no fields and must be dropped before the others are turned into items.
  const category = toCategoryItem({
    sys: { id: 'c' },
    fields: { name: 'Body', slug: 'body', topics: [{ sys: { id: 'gone' } }, ...topics] },
  });
  expect(findAmongCategories([category], 'a')).toEqual({
    ...place,
    category: { categorySlug: 'body', categoryName: 'Body' },
  });
});
