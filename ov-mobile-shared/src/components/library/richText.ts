import type { Asset, RichText } from '../../api/records';
import { assetUrl } from '../../clients/ContentfulClient';
import { toRoman } from '../../services/lists';

/** What an article's body is drawn from. */
export type Block =
  | { kind: 'heading'; level: number; text: string }
  | { kind: 'paragraph'; marker?: string; depth: number; runs: RichText[] }
  | { kind: 'image' | 'video'; uri: string; title: string };

/** Rules in the text part it into sections. What this does not know draws nothing. */
export function sectionsOf(body: RichText | null | undefined): Block[][] {
  const sections: Block[][] = [[]];
  for (const node of body?.content ?? []) {
    if (node.nodeType === 'hr') sections.push([]);
    else sections.at(-1)?.push(...blocksOf(node));
  }
  return sections;
}

function blocksOf(node: RichText): Block[] {
  const { nodeType } = node;
  const content = node.content ?? [];
  const [, level] = /^heading-([1-6])$/.exec(nodeType) ?? [];
  if (level) return content.length ? [{ kind: 'heading', level: Number(level), text: textOf(node) }] : [];
  if (nodeType === 'paragraph') return [{ kind: 'paragraph', depth: 0, runs: content }];
  if (isList(node)) return paragraphsOf(node, 0);
  if (nodeType === 'embedded-asset-block') return mediaOf(node.data.target as Asset | undefined);
  return [];
}

const isList = ({ nodeType }: RichText) => nodeType === 'ordered-list' || nodeType === 'unordered-list';

/** The items of a list, and of the lists in them. Each paragraph of an item has its marker. */
function paragraphsOf(list: RichText, depth: number): Block[] {
  const marker = list.nodeType === 'ordered-list' ? getNumericBullet : getBulletCharacter;
  return (list.content ?? []).flatMap((item, index) =>
    (item.content ?? []).flatMap((node): Block[] => {
      if (isList(node)) return paragraphsOf(node, depth + 1);
      if (node.nodeType !== 'paragraph') return [];
      return [{ kind: 'paragraph', marker: marker(depth % 3, index + 1), depth, runs: node.content ?? [] }];
    }),
  );
}

const getBulletCharacter = (style: number) => `${'●○◾'[style]} `;

function getNumericBullet(style: number, number: number): string {
  const letter = String.fromCharCode(65 + ((number - 1) % 26));
  return `${[number, letter, toRoman(number)][style]}. `;
}

/** Whatever is no picture stands in a player. */
function mediaOf(asset: Asset | undefined): Block[] {
  const uri = assetUrl(asset);
  if (!uri) return [];
  const { file, title } = asset?.fields ?? {};
  return [{ kind: file?.contentType?.includes('image') ? 'image' : 'video', uri, title: title ?? '' }];
}

/** All the words in a node, those of links too. */
export const textOf = ({ value, content }: RichText): string => (value ?? '') + (content ?? []).map(textOf).join('');
