/*
 * Reads the content library over plain HTTP and checks that entries bring along what they link to,
 * that searches count correctly and that files are served as declared. find turns a query into a
 * search string, sends the bearer token and returns the parsed answer, whose items hold links that
 * are matched by id against the entries and assets in includes. The last test turns to files of a
 * chat, which a member uploads and then opens by address.
 */
import type { Asset, ContentQuery, ContentTypes, EntryCollection, Linked } from 'ov-mobile-shared/src/api/records';
import { addressOf, signIn, startSandbox } from './sandbox';

startSandbox();

async function find<Type extends keyof ContentTypes>(query: ContentQuery<Type>): Promise<EntryCollection<Type>> {
  // Values are turned into text one by one. A key set to undefined would be sent as 'undefined',
  // so leave it out instead.
  const search = new URLSearchParams(Object.entries(query).map(([name, value]) => [name, String(value)]));
  const headers = { authorization: 'Bearer delivery' };
  const answer = await fetch(addressOf(`/content/spaces/library/environments/master/entries?${search}`), { headers });
  // The status is not looked at here, so tests about refusals call fetch directly.
  return answer.json() as Promise<EntryCollection<Type>>;
}

test('topics bring their articles, and these their sound', async () => {
  const [first, second] = await Promise.all([0, 10].map((skip) => find({ content_type: 'topics', skip, limit: 10 })));
  // total counts all matches and not the page: 12 topics come as 10 and 2.
  expect([first?.total, first?.items.length, second?.items.length]).toEqual([12, 10, 2]);

  const links = first?.items.flatMap(({ fields }) => fields.educationOrder ?? []) ?? [];
  const included = new Set(first?.includes?.Entry?.map(({ sys }) => sys.id));
  // A link whose entry is not delivered stays in the topic's list, so readers of educationOrder
  // must expect ids they can't look up. Exactly one such link is expected on this page.
  expect(links.filter(({ sys }) => !included.has(sys.id))).toEqual([
    { sys: { type: 'Link', linkType: 'Entry', id: 'article-letters-we-never-sent' } },
  ]);
  const breathing = first?.includes?.Entry?.find(({ sys }) => sys.id === 'article-breathe-out-for-longer');
  const sound = (breathing as Linked<{ contentAudio: Asset }>).fields?.contentAudio.sys.id;
  expect(first?.includes?.Asset?.map(({ sys }) => sys.id)).toContain(sound);

  // The sound is two links away, from topic to article to asset. A depth of 1 stops at the
  // article, while the default reaches the sound.
  const shallow = await find({ content_type: 'topics', include: 1 });
  expect(shallow.includes?.Asset?.map(({ sys }) => sys.id)).not.toContain(sound);
});

test('two articles refer to each other, and nothing is told without a token', async () => {
  const ids = ['article-a-craving-is-a-wave', 'article-first-five-minutes'];
  for (const id of ids) {
    const { includes } = await find({ content_type: 'educationalContent', 'sys.id': id });
    // Following the links leads back to the article asked for, which must neither loop nor be
    // listed a second time among the includes.
    expect(includes?.Entry?.map(({ sys }) => sys.id)).toEqual(ids.filter((other) => other !== id));
  }
  const address = '/content/spaces/library/environments/master/entries?content_type=topics';
  expect((await fetch(addressOf(address))).status).toBe(401);
});

test('every file of the library is there, and is what it is said to be', async () => {
  const { includes } = await find({ content_type: 'category', include: 4 });
  const { includes: others } = await find({ content_type: 'kelvoTypes' });
  const assets = [...(includes?.Asset ?? []), ...(others?.Asset ?? [])] as Asset[];
  const wrong = await Promise.all(
    assets.map(async ({ fields }) => {
      const { url, contentType } = fields?.file ?? {};
      // The url in the entry has no protocol, so one is put in front.
      const answer = await fetch(`http:${url}`);
      // A match gives an empty list, which flat() removes below, so a failing run shows just the
      // urls with the wrong type.
      return answer.headers.get('content-type') === contentType ? [] : [url];
    }),
  );
  // Without this, an empty list of assets would pass the check below.
  expect(assets.length).toBeGreaterThan(50);
  expect(wrong.flat()).toEqual([]);
});

test.each<[ContentQuery<'educationalContent'>, number]>([
  [{ content_type: 'educationalContent', query: 'the', limit: 10 }, 26],
  [{ content_type: 'educationalContent', query: 'Craving WAVE' }, 1],
  [{ content_type: 'educationalContent', query: 'zebra' }, 0],
  [{ content_type: 'educationalContent', 'sys.id': 'article-a-kind-no' }, 1],
  [{ content_type: 'educationalContent', 'sys.id': 'topic-sleep' }, 0],
])('%j finds %i', async (query, total) => {
  // total is independent of the limit: searching for 'the' asks for 10 entries and still reports
  // 26.
  expect((await find(query)).total).toBe(total);
});

test('a file from a chat needs a signed address, and an uploaded page never opens', async () => {
  const alex = await signIn('alex');
  const file = new File(['<script>alert(1)</script>'], 'page.html', { type: 'text/html' });
  const { postResponse } = await alex('S3_UPLOAD', {
    form: { contentType: 'text/html', prefix: 'chatMedia/page.html', file },
  });
  const url = postResponse?.location ?? '';
  expect((await fetch(url)).status).toBe(403);
  const [signed] = await alex('AWS_SIGNEDURL', { body: { messages: [{ fileMeta: { url }, prevMsg: [{}] }] } });
  const answer = await fetch(signed?.fileMeta?.url ?? '');
  // Uploaded as text/html, the page comes back as a plain download. nosniff keeps a browser from
  // guessing HTML from the content, so the script in it does not run.
  expect(Object.fromEntries(answer.headers)).toMatchObject({
    'content-type': 'application/octet-stream',
    'content-disposition': 'attachment',
    'x-content-type-options': 'nosniff',
  });
  // The declared type is that of a picture, so what gets this upload refused is the place given by
  // prefix, outside chatMedia.
  const replace = alex('S3_UPLOAD', { form: { contentType: 'image/png', prefix: 'people/sam.png', file } });
  await expect(replace).rejects.toThrow('can’t be kept there');
});
