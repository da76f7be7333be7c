// What the learning library holds, as entries and files that refer to each other.

import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { richTextFromMarkdown } from '@contentful/rich-text-from-markdown';
import type { Node, Text } from '@contentful/rich-text-types';
import { findPerson, providers } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { ContentTypes, Id, Key } from 'ov-mobile-shared/src/api/records.ts';
import { categories, introductions, matchmakerStory, topics } from './shelves.ts';

/**
 * Names its target by id alone. Making a link neither looks the target up nor creates it, so a
 * link may be written before its entry is added, or lead to none.
 */
export interface Link {
  sys: { type: 'Link'; linkType: 'Entry' | 'Asset'; id: Id };
}
/**
 * The inner `sys.id` is the content type, a key of `ContentTypes`. The router reads it there when
 * it writes nulls.
 */
export interface Entry {
  sys: { type: 'Entry'; id: Id; contentType: { sys: { id: string } } };
  fields: Record<string, unknown>;
}
/**
 * The file is held by its key, not by a full address.
 */
export interface Asset {
  sys: { type: 'Asset'; id: Id };
  fields: { title: string; file: { key: Key; contentType: string } };
}
/** An entry's fields; one that has nothing is left out. */
type Filled<Fields> = { [Name in keyof Fields]: Fields[Name] | '' | false | null | undefined };
/**
 * Both maps use the id that also stands in the record's `sys`. The `linkType` of a link tells
 * which of the two to look in.
 */
export interface Library {
  entries: Map<Id, Entry>;
  assets: Map<Id, Asset>;
}

/**
 * Looked up by the ending without its dot, in lower case.
 */
const contentTypes: Record<string, string> = {
  png: 'image/png',
  mp3: 'audio/mpeg',
  mp4: 'video/mp4',
  pdf: 'application/pdf',
};

const linkTo = (linkType: 'Entry' | 'Asset', id: Id): Link => ({ sys: { type: 'Link', linkType, id } });

/** Markdown knows no underlining: what it strikes through is underlined. */
function underline(node: Node | Text): void {
  // The marks are changed in place, so the tree needs no rebuilding.
  if ('marks' in node) for (const mark of node.marks) if (mark.type === 'strikethrough') mark.type = 'underline';
  if ('content' in node) (node.content as (Node | Text)[]).forEach(underline);
}

/**
 * Entries are added while their fields are worked out, and a call of `addAsset` inside those
 * fields adds the file as well. Articles, topics and categories refer to each other by id, so the
 * order of the loops decides only the order in the maps.
 */
async function load(): Promise<Library> {
  const entries: Library['entries'] = new Map();
  const assets: Library['assets'] = new Map();

  // The filter tests for truth, so `false` is dropped too: `isKelvoHome` stays on the home entry
  // alone. An empty list would pass, which is why topics turn theirs into `false` first.
  const addEntry = <Type extends keyof ContentTypes>(type: Type, id: Id, fields: Filled<ContentTypes[Type]>) => {
    // Fields that nobody filled in are not delivered.
    const filled = Object.fromEntries(Object.entries(fields).filter(([, value]) => value));
    entries.set(id, { sys: { type: 'Entry', id, contentType: { sys: { id: type } } }, fields: filled });
  };
  // Stores the file and returns a link to it, so that a call can stand directly as a field's
  // value. The same key given twice makes one asset, with the later title.
  const addAsset = (key: Key, title = '') => {
    // `topics/moon.png` becomes `topics-moon-png`. Keys that differ only in such separators would
    // share an id.
    const id = key.replace(/\W+/g, '-');
    const contentType = contentTypes[key.slice(key.lastIndexOf('.') + 1)] ?? 'application/octet-stream';
    assets.set(id, { sys: { type: 'Asset', id }, fields: { title, file: { key, contentType } } });
    return linkTo('Asset', id);
  };

  /** Pictures in the text are embedded files, or embedded entries when their address begins with "entry:". */
  const embed = async ({ type, url = '', alt }: { type: string; url?: string; alt?: string }): Promise<Node | null> => {
    if (type !== 'image') return null;
    // `entry:topic-sleep` gives `topic-sleep`; an ordinary address gives undefined and is taken
    // for a file key.
    const entry = /^entry:(.*)/.exec(url)?.[1];
    const nodeType = entry ? 'embedded-entry-block' : 'embedded-asset-block';
    return { nodeType, content: [], data: { target: entry ? linkTo('Entry', entry) : addAsset(url, alt) } } as Node;
  };
  const richText = async (markdown: string) => {
    const document = await richTextFromMarkdown(markdown, embed as Parameters<typeof richTextFromMarkdown>[1]);
    underline(document);
    return document;
  };

  const folder = join(import.meta.dirname, 'articles');
  for (const file of readdirSync(folder)) {
    // The file name is what topics refer to: `start-smaller.md` becomes `article-start-smaller`.
    const slug = file.replace('.md', '');
    // The head is a comment at the very start of the file, and the text is all that follows it. A
    // file without such a head falls back to two empty strings.
    const [, head = '', text = ''] =
      /^<!--\n([\s\S]*?)\n-->\n([\s\S]*)$/.exec(readFileSync(join(folder, file), 'utf8')) ?? [];
    // The captured rest keeps further colons: `title: Sleep: a start` gives `title` and `Sleep: a
    // start`. The limit of 2 cuts off the empty piece behind it.
    const about: Partial<Record<string, string>> = Object.fromEntries(
      head.split('\n').map((line) => line.split(/: (.*)/, 2)),
    );
    const author = findPerson(about.author ?? '');
    // Reading time counts 180 words a minute, rounded up: 400 words make `3 min`. It is given only
    // along with a description. Without an author the three author fields are undefined and drop
    // out.
    addEntry('educationalContent', `article-${slug}`, {
      title: about.title,
      slug,
      description: about.description,
      contentLengthduration: about.description && `${Math.ceil(text.split(/\s+/).length / 180)} min`,
      content: text.trim() && (await richText(text)),
      titleImage: about.picture && addAsset(`articles/${slug}/${about.picture}.png`, about.title),
      contentAudio: about.sound && addAsset(about.sound, about.title),
      authorName: author?.name,
      authorOrganization: author && `${author.designation}, Orvanta`,
      authorImage: author?.picture && addAsset(author.picture, author.name),
      branchLink: about.link,
      branchLinkImage: about.banner && addAsset(about.banner, about.title),
    });
  }

  // One picture name stands for two files: `moon` gives `icons/moon.png` and `topics/moon.png`.
  for (const [slug, { name, about, picture, articles }] of Object.entries(topics))
    addEntry('topics', `topic-${slug}`, {
      name,
      slug,
      description: await richText(about),
      icon: picture && addAsset(`icons/${picture}.png`, name),
      coverImage: picture && addAsset(`topics/${picture}.png`, name),
      educationOrder: articles.length > 0 && articles.map((article) => linkTo('Entry', `article-${article}`)),
    });
  // Inside this loop `topics` is the category's own list of keys and hides the import.
  for (const [slug, { name, picture, topics }] of Object.entries(categories))
    addEntry('category', `category-${slug}`, {
      name,
      slug,
      displayImage: addAsset(`categories/${picture}.png`, name),
      topics: topics.map((topic) => linkTo('Entry', `topic-${topic}`)),
    });
  // The three Markdown texts are taken out and converted; what remains in `texts` is copied as it
  // is. The key names poster and video too.
  for (const [slug, { description, quote, detailDescription, ...texts }] of Object.entries(introductions))
    addEntry('kelvoTypes', `kelvo-${slug}`, {
      ...texts,
      description: await richText(description),
      quote: await richText(quote),
      detailDescription: await richText(detailDescription),
      poster: addAsset(`posters/kelvo-${slug}.png`, texts.name),
      video: addAsset(`video/kelvo-${slug}.mp4`, texts.name),
      isKelvoHome: slug === 'home',
    });
  // Takes the first matchmaker in the list; any further one gets no story.
  const [matchmaker] = providers.filter(({ type }) => type === 'MATCH_MAKER');
  if (matchmaker)
    addEntry('providerDetails', `story-${matchmaker.id}`, { providerId: matchmaker.id, backstory: matchmakerStory });
  return { entries, assets };
}

let library: Promise<Library> | undefined;
/** The same for every world; it is read when it is first asked for. */
export function readLibrary(): Promise<Library> {
  // The promise is kept, not its result, so calls that come in during the reading share one load.
  library ??= load();
  return library;
}
