import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { Id, RichText } from '../../api/records';
import { ContentfulClient } from '../../clients/ContentfulClient';
import { EducationalPieceComponent } from './EducationalPieceComponent';
import { sectionsOf } from './richText';

const node = (nodeType: string, ...content: RichText[]): RichText => ({ nodeType, data: {}, content });
const text = (value: string, ...marks: string[]): RichText => ({
  nodeType: 'text',
  data: {},
  value,
  marks: marks.map((type) => ({ type })),
});
const paragraph = (value: string) => node('paragraph', text(value));
const asset = (contentType?: string): RichText => ({
  ...node('embedded-asset-block'),
  data: { target: { sys: { id: 'a' }, ...(contentType && { fields: { file: { url: '//host/a', contentType } } }) } },
});

test('a text is drawn whole, whatever it has in it', () => {
  const item = (...content: RichText[]) => node('list-item', ...content);
  const deep = node('ordered-list', item(paragraph('d')));
  const lists = node(
    'ordered-list',
    item(
      paragraph('a'),
      paragraph('a again'),
      node('ordered-list', item(paragraph('b'), node('ordered-list', item(paragraph('c'), deep)))),
    ),
    item(node('unordered-list', item(paragraph('e')))),
  );
  const many = node(
    'ordered-list',
    item(node('ordered-list', ...Array.from({ length: 27 }, () => item(paragraph(''))))),
  );
  const body = node(
    'document',
    node('hr'),
    node('heading-2', { ...node('hyperlink', text('Read')), data: { uri: 'https://a' } }, text(' this', 'bold')),
    node('heading-3'),
    asset('image/png'),
    asset(),
    asset('application/pdf'),
    node('blockquote', paragraph('lost')),
    node('hr'),
    lists,
    node('hr'),
    many,
  );
  const [first, second = [], third = [], fourth = []] = sectionsOf(body);
  expect(first).toEqual([]);
  expect(second).toMatchObject([
    { kind: 'heading', level: 2, text: 'Read this' },
    { kind: 'image' },
    { kind: 'video' },
  ]);
  const markers = third.map((block) => block.kind === 'paragraph' && `${block.depth} ${block.marker}`);
  expect(markers).toEqual(['0 1. ', '0 1. ', '1 A. ', '2 I. ', '3 1. ', '1 ○ ']);
  expect(fourth.slice(-2)).toMatchObject([{ marker: 'Z. ' }, { marker: 'A. ' }]);
  expect(sectionsOf(undefined)).toEqual([[]]);
});

const bookmarkContent = jest.fn();
const markContentAsComplete = jest.fn();
const shareToSocialNetworks = jest.fn();
const educationViewed = jest.fn();
const link = (id: Id) => ({ sys: { id }, fields: {} });

/** The library has every article but "lost", and is down for "down". */
const answer = async ({ 'sys.id': id = 'any' }: { 'sys.id'?: Id }) => {
  if (id === 'down') return { total: 0, items: [], failed: true as const };
  const content = node('document', node('paragraph', { ...node('hyperlink', text('Call')), data: { uri: 'tel:988' } }));
  return {
    total: 1,
    items: id === 'lost' ? [] : [{ sys: { id }, fields: { title: `About ${id}`, slug: `${id}-slug`, content } }],
  };
};

const reader = (props: Partial<Parameters<typeof EducationalPieceComponent>[0]>) => (
  <EducationalPieceComponent
    completedArticles={[]}
    bookmarkedArticles={[{ slug: 'b' }]}
    {...{ bookmarkContent, markContentAsComplete, shareToSocialNetworks, educationViewed }}
    {...props}
  />
);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.spyOn(ContentfulClient, 'getEntries').mockImplementation(answer as never);
});
afterEach(() => jest.useRealTimers());

test('leads through a list, marks as read what "Next" leaves, and passes what is gone', async () => {
  const educationOrder = [link('a'), { sys: { id: 'unresolved' } }, link('lost'), link('b')];
  const { rerender } = await render(reader({ entryId: 'b', educationOrder }));
  expect(await screen.findByText('About b')).toBeVisible();
  await press('Next');
  expect(await screen.findByText('About a')).toBeVisible();
  expect(screen.getByLabelText('Completed')).toBeVisible();
  await act(() => void jest.advanceTimersByTime(2000));
  expect(screen.queryByLabelText('Completed')).toBeNull();
  expect(screen.getByRole('button', { name: 'Mark As Complete' })).toBeVisible();

  // The answer may come late.
  await rerender(reader({ entryId: 'b', educationOrder, completedArticles: [{ slug: 'a' }] }));
  expect(screen.getByText('Marked As Complete')).toBeVisible();
  await press('Next');
  expect(await screen.findByText('No Education Content Found')).toBeVisible();
  await press('Next');
  expect(await screen.findByText('About b')).toBeVisible();
  await press('Previous');
  expect(markContentAsComplete.mock.calls).toEqual([['b', 'About b']]);
  expect(educationViewed.mock.calls).toEqual([['b'], ['a'], ['b']]);
});

test('shows one article with what can be done with it', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await render(reader({ entryId: 'b', educationOrder: [{ slug: 'b' }], fromFavouriteContent: true }));
  await screen.findByText('About b');
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();
  await press('Add to favorites');
  expect(bookmarkContent).toHaveBeenCalledWith(true, 'b', 'About b');
  await press('Share article');
  expect(shareToSocialNetworks).toHaveBeenCalledWith('facebook', { id: 'b', slug: 'b-slug', title: 'About b' });
  await fireEvent.press(screen.getByRole('link', { name: 'Call' }));
  expect(openURL).toHaveBeenCalledWith('tel:988');
});

test.each([
  { entryId: 'null', told: 'No Education Content Found' },
  { entryId: 'lost', told: 'No Education Content Found' },
  { entryId: 'down', told: 'That didn’t load' },
])('the article "$entryId" can’t be shown', async ({ entryId, told }) => {
  await render(reader({ entryId }));
  expect(await screen.findByText(told)).toBeVisible();
  expect(!!screen.queryByRole('button', { name: 'Retry' })).toBe(entryId === 'down');
  expect(educationViewed).not.toHaveBeenCalled();
});

test('its options act when they have gone, so that what they open has the screen; the heart acts at once', async () => {
  await render(reader({ entryId: 'b', educationOrder: [{ slug: 'b' }] }));
  await screen.findByText('About b');
  await press('More');
  const choose = (name: string) => fireEvent.press(screen.getAllByText(name).at(-1) as never);
  await choose('Add to favorites');
  expect(bookmarkContent).toHaveBeenCalledTimes(1);
  await choose('Share article');
  expect(shareToSocialNetworks).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(1000));
  expect(shareToSocialNetworks).toHaveBeenCalledTimes(1);
});
