/*
 * Checks how the content client builds its address, puts linked records in place of links and
 * reports failure. The transport is replaced by a fake, so the answers come from the tests and no
 * request goes out. Each answer is queued before the call that uses it.
 */
import type { Article, Entry, Linked, Topic } from '../api/records';
import { send } from '../platform/transport';
import { AlertUtil } from '../services/AlertUtil';
import { assetUrl, ContentfulClient } from './ContentfulClient';

// Jest lifts this above the imports, so the client already gets the fake `send` when it loads.
jest.mock('../platform/transport', () => ({ send: jest.fn() }));
/**
 * Serves a single call.
 */
const answer = (body: object) =>
  jest.mocked(send).mockResolvedValueOnce({ status: 200, text: JSON.stringify(body), header: () => null });

const link = (id: string, linkType = 'Entry') => ({ sys: { type: 'Link', linkType, id } });
const picture = { sys: { id: 'picture' }, fields: { file: { url: '//host/a.png', contentType: 'image/png' } } };
/**
 * Its content links back to the topic that lists it, which makes a circle.
 */
const article = {
  sys: { id: 'article' },
  fields: {
    title: 'Sleep',
    slug: 'sleep',
    titleImage: link('picture', 'Asset'),
    content: { nodeType: 'document', data: {}, content: [{ nodeType: 'x', data: { target: link('topic') } }] },
  },
};
/**
 * No record is given for "lost", so that link cannot be filled.
 */
const topic = { sys: { id: 'topic' }, fields: { name: 'Rest', educationOrder: [link('article'), link('lost')] } };

test('puts records in the place of links, as deep as asked for', async () => {
  answer({ total: 1, items: [topic], includes: { Entry: [article], Asset: [picture] } });
  // Two levels: the topic is filled with 2 left, the article with 1, and the picture and the inner
  // topic with 0, where their own links stay as they are.
  const { items } = await ContentfulClient.getEntries({ content_type: 'topics', 'sys.id': 'a b', include: 2 });
  expect(jest.mocked(send).mock.lastCall?.[0].url).toMatch(/\/entries\?content_type=topics&sys\.id=a%20b&include=2$/);
  const [found] = items as [Entry<Topic>];
  const [first, second] = found.fields.educationOrder as [Entry<Article>, Linked<Article>];
  expect(assetUrl(first.fields.titleImage)).toBe('http://host/a.png');
  expect(assetUrl({ ...picture, fields: { title: 'Still being uploaded' } })).toBeUndefined();
  // Equal to the raw topic because the circle ends here, with its links unfilled.
  expect(first.fields.content?.content?.[0]?.data.target).toEqual(topic);
  expect(second).toEqual(link('lost'));
});

test('copies no record anew for each way that leads to it', async () => {
  // 40 articles that each link to all 40: over 10 levels, a copy per path would mean 40 to the
  // power of 10. Copying once per level gives 11 × 40 = 440 records, and with their fields, lists
  // and unfilled links 4562 objects, below the limit of 5000.
  const ids = Array.from({ length: 40 }, (_, index) => `article-${index}`);
  const items = ids.map((id) => ({ sys: { id }, fields: { title: id, related: ids.map((other) => link(other)) } }));
  answer({ total: items.length, items });
  const found = await ContentfulClient.getEntries({ content_type: 'educationalContent', include: 10 });
  const copies = new Set<unknown>();
  const count = (value: unknown) => {
    // Skipping known objects counts shared copies once and keeps the walk itself from following
    // every path.
    if (typeof value !== 'object' || !value || copies.has(value)) return;
    copies.add(value);
    Object.values(value).forEach(count);
  };
  count(found);
  expect(copies.size).toBeLessThan(5000);
});

test('tells the member of a failure and gives an empty list', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const toast = jest.spyOn(AlertUtil, 'showErrorMessage').mockImplementation();
  // An empty list that arrives properly is no failure: neither a message nor `failed`.
  answer({ total: 0, items: [] });
  expect(await ContentfulClient.getEntries({ content_type: 'category' })).toEqual({ total: 0, items: [] });
  expect(toast).not.toHaveBeenCalled();
  // Undefined stands for no answer at all; the client throws on it and catches that itself, so the
  // call still resolves.
  jest.mocked(send).mockResolvedValueOnce(undefined);
  expect(await ContentfulClient.getEntries({ content_type: 'category' })).toEqual({
    total: 0,
    items: [],
    failed: true,
  });
  expect(toast).toHaveBeenCalledWith('Unable to load contentful');
});
