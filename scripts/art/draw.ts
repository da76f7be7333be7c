// Writes the app's pictures, animations and icons: npm run draw
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { cards } from './cards.ts';
import { drawIcons } from './icons.ts';
import { motions, move } from './motions.ts';
import { drawing } from './quibly.ts';
import { animate, loading as listening } from './quibly-loading.mjs';
import { scenes } from './scenes.ts';
import { things, waiting } from './things.ts';
import { drawTile, tiles } from './tiles.ts';

/**
 * Found from this script's own folder, two levels up, so the command works from any working
 * folder.
 */
const root = join(import.meta.dirname, '../..');
const assets = join(root, 'ov-mobile-shared/src/assets');
const write = (path: string, content: string) => writeFileSync(join(assets, path), content);

// Makes the animations folder if it isn't there and leaves an existing one alone. The pictures
// folder has to exist already.
mkdirSync(join(assets, 'animations'), { recursive: true });
// Numbers with three or more decimals are rounded to two, so 12.3456 is written as 12.35. Where
// two of the spread objects share a name, the later one wins.
for (const [name, picture] of Object.entries({ ...things, ...waiting, ...scenes, ...cards }))
  write(
    `pictures/${name}.svg`,
    picture.replace(/\d+\.\d{3,}/g, (long) => String(Math.round(Number(long) * 100) / 100)),
  );

/** Drawn by hand; Quibly moves in them all the same. */
const byHand = ['camera', 'microphone', 'ready', 'waiting-room'];

/**
 * Name, SVG text and motion for each animation. The motions share one drawing; the other pictures
 * share the listening motion, which moves just those groups whose ids it names.
 */
const moving = [
  ...Object.entries(motions).map(([name, motion]) => [name, drawing, motion] as const),
  ...Object.entries(waiting).map(([name, picture]) => [name, picture, listening] as const),
  ...byHand.map((name) => [name, readFileSync(join(assets, `pictures/${name}.svg`), 'utf8'), listening] as const),
];
// One motion feeds both forms, Lottie for a player and SVG with CSS for the browser, so they stay
// alike.
for (const [name, picture, motion] of moving) {
  write(`animations/${name}.json`, JSON.stringify(animate(picture, motion)));
  write(`animations/${name}.svg`, move(picture, motion));
}

for (const [name, tile] of Object.entries(tiles)) {
  const { still, json, moving } = drawTile(tile);
  write(`pictures/${name}.svg`, still);
  write(`animations/${name}.json`, json);
  write(`animations/${name}.svg`, moving);
}

// These go to the project's own assets folder, not the shared one, and therefore bypass `write`.
for (const [name, png] of await drawIcons()) writeFileSync(join(root, 'assets', `${name}.png`), png);
