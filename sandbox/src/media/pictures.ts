// Every media key has a picture. Its folder says what kind, its name says what it shows:
// "kelvo/go-for-a-walk.png" is an icon with footsteps, "people/amara.png" the face that always belongs to this name.

import { nature } from './art/nature.ts';
import { objects } from './art/objects.ts';
import { groups, people } from './art/people.ts';
import { personOf, portrait } from './art/portraits.ts';
import * as scenes from './art/scenes.ts';
import { svg } from './art/shapes.ts';
import { things as words } from './art/words.ts';

const things: Record<string, string> = { ...nature, ...objects };

function hash(text: string): number {
  let n = 7;
  for (const letter of text) n = (n * 31 + (letter.codePointAt(0) ?? 0)) % 1_000_003;
  return n;
}

/** The thing that a name speaks of, else one that always belongs to this name. */
function thingOf(name: string): string {
  const spoken = name.toLowerCase().split(/[^a-z]+/);
  for (const word of spoken.flatMap((one) => [one, one.replace(/s$/, '')])) {
    const thing = things[word] ?? things[words[word] ?? ''];
    if (thing) return thing;
  }
  const all = Object.values(things);
  return all[hash(name) % all.length] ?? '';
}

const face = (name: string) => people[name] ?? personOf(name);

function draw(folder: string, name: string): string {
  const n = hash(folder + name);
  const film = Object.entries(scenes.films).findIndex(([title]) => title === name);
  if (film >= 0) return scenes.filmStill(things[Object.values(scenes.films)[film] ?? ''] ?? '', film);
  const group = groups[name];
  if (group) return scenes.gathering(group.map(face), n);
  if (/defaultavatar/i.test(name)) return scenes.someone();
  if (/profile|people|member|provider|avatar/i.test(folder)) return svg(240, 240, portrait(face(name)));
  const question = /^mindandbody(\d+)$/i.exec(name)?.[1];
  const thing = thingOf(question ? (scenes.mindAndBody[Number(question) - 1] ?? name) : name);
  if (question) return scenes.backdrop(thing, n);
  if (name === 'chatbot') return scenes.mascotHead();
  if (/bot|group/i.test(folder)) return /quibly|orvanta|mascot/i.test(name) ? scenes.mascot() : scenes.badge(thing, n);
  if (/^(kelvo|icon|service|option|activit)/i.test(folder)) return scenes.icon(thing, n);
  if (/^topic/i.test(folder) || /^(moon|window)$/.test(name)) return scenes.nightCover(thing, n);
  return scenes.cover(thing, n);
}

/** The drawing behind a media key, as SVG. */
export function pictureOf(key: string): string {
  // Lists ask for small copies under names of their own; they show the same picture.
  const path = key.replace('_thumbnail', '').replace(/\.[a-z0-9]+$/i, '');
  const slash = path.lastIndexOf('/');
  return draw(path.slice(0, Math.max(slash, 0)), path.slice(slash + 1));
}
