import type { Id } from 'ov-mobile-shared/src/api/records';
import { testStore } from '../testing';
import { educationalActionCreators } from './actions';
import { FETCH_ASSIGNED_CONTENT } from './actionTypes';

const refusal = { errors: [{ endUserMessage: 'No', errorCode: 'VALIDATION_FAILURE' as const }] };
const settle = () => new Promise(setImmediate);

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Eleven categories of one topic each: topic 3 holds the articles 3a and 3b. */
const topics = Array.from({ length: 11 }, (_, index) => ({
  sys: { id: `${index}` },
  fields: { educationOrder: ['a', 'b'].map((letter) => ({ sys: { id: `${index}${letter}` }, fields: {} })) },
}));
type Query = { content_type: string; 'sys.id'?: Id; skip?: number; limit?: number };
async function library({ content_type, 'sys.id': id, skip = 0, limit = 0 }: Query) {
  const found = {
    category: topics.slice(skip, skip + limit).map((topic) => ({ fields: { topics: [topic] } })),
    topics: topics.filter(({ sys }) => sys.id === id),
    educationalContent: id === 'lost' ? [] : [{ fields: { title: `About ${id}` } }],
  }[content_type];
  return { total: content_type === 'category' ? topics.length : 1, items: found };
}

describe('a completed article', () => {
  const start = (getEntries: typeof library, isRefused = false) => {
    const told: string[] = [];
    const { store, toasts } = testStore({
      outside: {
        ContentfulClient: { getEntries: getEntries as never },
        ProfileService: {
          async markAsCompletedEducationalContent(slug, topic) {
            told.push(`${slug} of ${topic}`);
            return isRefused ? refusal : {};
          },
          async topicCompleted(topic) {
            told.push(`topic ${topic}`);
            return {};
          },
        },
      },
    });
    return async (...slugs: Id[]) => {
      for (const slug of slugs) store.dispatch(educationalActionCreators.markAsCompletedContent({ slug }));
      await settle();
      return { told, toasts, completed: store.getState().profile.markAsCompleted.map(({ slug }) => slug) };
    };
  };

  test('is told with its topic, and so is the last one of a topic', async () => {
    const complete = start(library);
    const { told, completed } = await complete('10a', '3b', 'x', 'x', '10b');
    expect(told).toEqual(['10a of 10', '3b of 3', 'x of null', '10b of 10', 'topic 10']);
    expect(completed).toEqual(['10a', '3b', 'x', '10b']);
  });

  test('goes out without the library, which is read when it is back', async () => {
    let isDown = true;
    const complete = start(async (query) =>
      isDown && query.skip ? { total: 0, items: [], failed: true } : library(query),
    );
    await complete('3a');
    isDown = false;
    expect((await complete('3b')).told).toEqual(['3a of null', '3b of 3', 'topic 3']);
  });

  test('that is refused is none, and the member is told', async () => {
    expect(await start(library, true)('3a')).toMatchObject({ completed: [], toasts: ['No'] });
  });
});

test('a bookmark is set and taken away when the back end agrees', async () => {
  const { store, toasts } = testStore({
    outside: { ProfileService: { bookMarkEducationalContent: async (slug) => (slug === 'x' ? refusal : {}) } },
  });
  const mark = async (slug: Id, shouldMark: boolean) => {
    store.dispatch(educationalActionCreators.bookmarkContent({ slug, shouldMark }));
    await settle();
    return store.getState().profile.bookmarked.map((marker) => marker.slug);
  };
  expect(await mark('a', true)).toEqual(['a']);
  expect(await mark('x', true)).toEqual(['a']);
  expect([store.getState().educational.markerError, toasts]).toEqual(['No', ['No']]);
  expect(await mark('a', false)).toEqual([]);
  expect(store.getState().educational.markerError).toBeNull();
});

test('assigned articles have their titles, and those that the member chooses join them', async () => {
  const given = (contentSlug: Id) => ({ contentSlug, assigneeName: 'Nora', timeDifference: '1 day' });
  const pages = [{ assignedContent: [given('a'), given('lost')], totalCount: 2 }, refusal];
  const { store, toasts } = testStore({
    outside: {
      ContentfulClient: { getEntries: library as never },
      ProfileService: {
        getContentAssignedToMe: async () => pages.shift() ?? refusal,
        shareContentWithMember: async ({ contentSlug }) => (contentSlug === 'x' ? refusal : {}),
      },
    },
  });
  store.dispatch({ type: FETCH_ASSIGNED_CONTENT });
  await settle();
  const callback = jest.fn();
  for (const entryId of ['b', 'x']) store.dispatch(educationalActionCreators.selfAssign({ entryId }, callback));
  store.dispatch({ type: FETCH_ASSIGNED_CONTENT });
  await settle();
  expect(callback.mock.calls).toMatchObject([[{ kind: 'done' }], [{ kind: 'refused', message: 'No' }]]);
  expect(toasts).toEqual(['Content assigned successfully', 'No']);
  expect(store.getState().educational).toMatchObject({
    assignedContent: {
      assignedContent: [{ ...given('a'), title: 'About a' }, given('lost'), { contentSlug: 'b', assigneeName: 'Self' }],
      totalCount: 3,
    },
    failed: { assignedContent: true },
  });
});

test('assigned articles without their titles are to be loaded again', async () => {
  const assignedContent = [{ contentSlug: 'a', assigneeName: 'Nora', timeDifference: '1 day' }];
  const { store } = testStore({
    outside: {
      ContentfulClient: { getEntries: async () => ({ total: 0, items: [], failed: true }) },
      ProfileService: { getContentAssignedToMe: async () => ({ assignedContent, totalCount: 1 }) },
    },
  });
  store.dispatch({ type: FETCH_ASSIGNED_CONTENT });
  await settle();
  expect(store.getState().educational).toMatchObject({
    assignedContent: { assignedContent },
    failed: { assignedContent: true },
  });
});

test('an article is marked once, however often it is asked for', async () => {
  const { store } = testStore({
    outside: {
      ContentfulClient: { getEntries: library as never },
      ProfileService: {
        bookMarkEducationalContent: async () => ({}) as never,
        markAsCompletedEducationalContent: async () => ({}) as never,
      },
    },
  });
  for (let time = 0; time < 2; time++) {
    store.dispatch(educationalActionCreators.bookmarkContent({ slug: '3a', shouldMark: true }));
    store.dispatch(educationalActionCreators.markAsCompletedContent({ slug: '3a' }));
    await settle();
  }
  const { bookmarked, markAsCompleted } = store.getState().profile;
  expect([bookmarked, markAsCompleted]).toEqual([[{ slug: '3a' }], [{ slug: '3a' }]]);
});
