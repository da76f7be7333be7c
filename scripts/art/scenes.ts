// Scenes with people, as broad as a phone. Everyone stands behind something: a sill, a table or a hill.
import { nature } from '../../sandbox/src/media/art/nature.ts';
import { objects } from '../../sandbox/src/media/art/objects.ts';
import { bust, type Person, skins } from '../../sandbox/src/media/art/portraits.ts';
import {
  bubble,
  colours,
  dark,
  disc,
  dot,
  fold,
  grounds,
  line,
  pill,
  place,
  svg,
} from '../../sandbox/src/media/art/shapes.ts';
import { quibly } from './quibly.ts';
import { pin } from './things.ts';

/**
 * Names given by position: if the order of `grounds` changes, the scenes change colour.
 */
const [sky, rose, steel, amber, green] = grounds;
const white = colours.white[0];

/**
 * `x` and `y` are the upper left corner, and the round top is part of `height`, which thus has to
 * be at least half the width. With 8, 104, 90, 138 the walls rise from 242 to 149 and the arch
 * ends at 104.
 */
const window = (x: number, y: number, width: number, height: number, fill: string) =>
  `<path d="M${x} ${y + height}V${y + width / 2}a${width / 2} ${width / 2} 0 0 1 ${width} 0V${y + height}z" fill="${fill}"/>`;
/** Someone from the chest up, with `x` in the middle and cut off at `y`. */
const person = (who: Person, x: number, y: number, scale: number, more = '') =>
  place(bust(who) + more, x - 120 * scale, y - 240 * scale, scale);
/**
 * `y` is the middle of the bar: 346 covers 342 to 350. It comes late in a scene, so that it hides
 * the edge where people are cut off.
 */
const floor = (y: number, x = 6, width = 348) =>
  `<rect x="${x}" y="${y - 4}" width="${width}" height="8" rx="4" fill="#0374DD"/>`;
/**
 * Sets the mascot down with the point 117, 225.8 of his own drawing on `x`, `y`. Like `person`, it
 * lets scenes give the place where someone stands instead of a corner.
 */
const puppy = (x: number, y: number, scale: number) => place(quibly, x - 117 * scale, y - 225.8 * scale, scale);

/**
 * `satisfies` checks each entry against Person and still keeps the exact keys, so a misspelt name
 * such as `people.adda` fails in the type check. Several scenes may share a person; a change here
 * shows in each of them.
 */
const people = {
  ada: { skin: 4, hair: 'afro', cloth: 'pink', top: 'crew' },
  henrik: { skin: 0, hair: 'rim', colour: 'white', older: true, glasses: true, cloth: 'slate', top: 'shirt' },
  mei: { skin: 1, hair: 'bob', cloth: 'sky', top: 'roll', chair: true },
  salma: { skin: 2, wrap: 'scarf', wrapCloth: 'blue', colour: 'brown', cloth: 'amber' },
  tobias: { skin: 5, hair: 'none', beard: 'short', cloth: 'green', top: 'crew', build: 6 },
  finn: { skin: 0, hair: 'quiff', colour: 'copper', cloth: 'blue', top: 'crew', build: -3, aid: true },
  gurpreet: {
    skin: 2,
    wrap: 'turban',
    wrapCloth: 'pink',
    beard: 'full',
    colour: 'grey',
    older: true,
    cloth: 'white',
    top: 'shirt',
  },
  rosa: { skin: 3, hair: 'bun', colour: 'grey', older: true, cloth: 'amber', top: 'vee', build: 8 },
  noa: { skin: 1, hair: 'curls', colour: 'chestnut', glasses: true, cloth: 'rose', top: 'vee' },
  imani: { skin: 5, hair: 'locs', earrings: true, cloth: 'sky', top: 'vee' },
  priya: { skin: 3, hair: 'long', earrings: true, cloth: 'blue', top: 'crew' },
  yusuf: { skin: 2, hair: 'fade', beard: 'full', cloth: 'white', top: 'crew' },
} satisfies Record<string, Person>;

/** The right hand of someone, raised to wave; on the same grid. */
const hand = ({ skin, cloth = 'blue' }: Person) => {
  // Takes skin and sleeve from the same person as the bust, so both match. The hand is passed to
  // `person` as `more`, which puts it in front of the body and scales it along. Sleeve, thumb and
  // palm are painted in that order, each over the one before.
  const [lit, shade] = skins[skin];
  return (
    `<path d="M206 232v-56" stroke="${colours[cloth][1]}" stroke-width="30" stroke-linecap="round"/>` +
    `<path d="M198 146l-11-13" stroke="${lit}" stroke-width="11" stroke-linecap="round"/>` +
    `<rect x="192" y="106" width="28" height="56" rx="14" fill="${lit}"/>` +
    `<path d="M206 106a14 14 0 0 1 14 14v28a14 14 0 0 1-14 14z" fill="${shade}"/>`
  );
};

/** A house full of neighbours. */
const community = () => {
  // Middles of the three columns. The windows and the sills use them; the people and the mascot
  // carry positions of their own, which have to be moved by hand along with a column.
  const columns = [62, 180, 298] as const;
  // `y` is the lower edge, the same value that cuts the people off. At 158 the first window
  // reaches from 12 to 112 across and from 12 to 158 down.
  const row = (y: number, fills: string[]) =>
    fills.map((fill, n) => window((columns[n] ?? 0) - 50, y - 146, 100, 146, fill)).join('');
  // Painted from back to front: windows, neighbours, then the sills and the floor over the lower
  // edges. Sills sooner in the list would let the cut show.
  return svg(
    360,
    358,
    row(158, [amber, sky, rose]) +
      row(344, [sky, green, amber]) +
      person(people.ada, 58, 158, 0.5, hand(people.ada)) +
      place(nature.flower, 120, 42, 0.5) +
      fold('M180 130h-20v8a18 18 0 0 0 18 18h2z', 'amber', 180) +
      person(people.henrik, 298, 158, 0.52) +
      person(people.salma, 62, 344, 0.52) +
      puppy(181, 344, 0.52) +
      person(people.tobias, 298, 344, 0.52) +
      columns.map((x) => pill(x - 54, 154, 108, 10, 'blue')).join('') +
      floor(346),
  );
};

/** One umbrella for two. */
const umbrella = () => {
  // The hand on the handle is drawn here and not by `hand`, so it borrows Finn's skin. His arm is
  // painted in `colours.blue` directly and has to be changed along with his `cloth`.
  const [lit, shade] = skins[people.finn.skin];
  // The pole comes before the people and the fingers after them, so that the hand closes around
  // it. The canopy follows, over pole and heads.
  return svg(
    360,
    277,
    line('M22 62v16M62 22v16M338 62v16M298 22v16M14 152v16M346 152v16', colours.sky[0], 9) +
      line('M180 130v128', dark, 9) +
      person(people.rosa, 112, 262, 0.54) +
      person(people.finn, 248, 262, 0.54) +
      line('M222 256l-30-24', colours.blue[0], 18) +
      `<rect x="168" y="206" width="24" height="32" rx="11" fill="${lit}"/><path d="M180 206h1a11 11 0 0 1 11 11v10a11 11 0 0 1-11 11h-1z" fill="${shade}"/>` +
      fold('M180 24a142 108 0 0 0-142 108c22-18 49-18 71 0 22-18 49-18 71 0z', 'blue', 180) +
      fold('M180 24c-42 12-71 58-71 108 22-18 49-18 71 0z', 'pink', 180) +
      dot(180, 20, 9, dark) +
      floor(264),
  );
};

/** A provider who waves from a phone. */
const provider = () =>
  svg(
    360,
    256,
    window(8, 104, 90, 138, rose) +
      window(262, 104, 90, 138, amber) +
      person(people.gurpreet, 53, 242, 0.48) +
      person(people.mei, 307, 242, 0.48) +
      fold('M180 12h-48a22 22 0 0 0-22 22v208h70z', 'ink', 180) +
      `<path d="M132 24h96a10 10 0 0 1 10 10v208H122V34a10 10 0 0 1 10-10z" fill="${sky}"/>` +
      person(people.imani, 174, 242, 0.62, hand(people.imani)) +
      bubble(262, 56, 30, 'pink', 'left') +
      [249, 262, 275].map((x) => dot(x, 56, 4.5, white)).join('') +
      floor(244),
  );

/** Someone among the things that help just this person. */
const program = () => {
  // Things are drawn on a grid of 240, so their middle, 120, is scaled and taken off to centre
  // them. At 48, 66 the thing is placed at 2.4, 20.4. It is about 91 wide and may stand out beyond
  // its circle, which is 76 across.
  const spot = (x: number, y: number, fill: string, thing: string) =>
    `<circle cx="${x}" cy="${y}" r="38" fill="${fill}"/>${place(thing, x - 120 * 0.38, y - 120 * 0.38, 0.38)}`;
  // The four circles keep clear of the window: those on the left end at 108, the window begins at
  // 120, and the right side mirrors this.
  return svg(
    360,
    255,
    window(120, 40, 120, 200, sky) +
      person(people.noa, 180, 241, 0.7) +
      spot(48, 66, rose, objects.headphones) +
      spot(70, 172, green, nature.sprout) +
      spot(312, 66, amber, objects.book) +
      spot(290, 172, steel, nature.footsteps) +
      floor(243),
  );
};

/** Everyone adds one to the jar. */
const jar = () =>
  svg(
    360,
    302,
    window(8, 130, 102, 158, rose) +
      window(250, 130, 102, 158, green) +
      person(people.priya, 59, 288, 0.54) +
      person(people.yusuf, 301, 288, 0.54) +
      pill(122, 132, 116, 156, 'sky', 30) +
      pill(134, 116, 92, 20, 'blue') +
      bubble(152, 262, 18, 'pink') +
      bubble(206, 262, 18, 'blue') +
      bubble(179, 222, 18, 'amber') +
      bubble(180, 66, 24, 'pink') +
      floor(290),
  );

/** What it costs, in the open. */
const price = () =>
  svg(
    360,
    154,
    `<path d="M34 142a146 132 0 0 1 292 0z" fill="${sky}"/>` +
      pill(146, 28, 88, 114, 'white', 10) +
      line('M164 52h34M164 72h52M164 92h40', colours.steel[0], 8) +
      bubble(178, 118, 12, 'pink') +
      line('M252 110l20 22', colours.blue[1], 13) +
      disc(234, 88, 28, 'blue') +
      disc(234, 88, 18, 'white') +
      dot(234, 88, 8, colours.pink[0]) +
      puppy(82, 142, 0.42) +
      floor(144),
  );

/** The way to a place, on a sheet folded once. */
const map = () =>
  svg(
    360,
    200,
    `<path d="M0 0h360v200H0z" fill="${green}"/>` +
      fold('M180 44L58 24a12 12 0 0 0-14 12v112a14 14 0 0 0 12 14l124 20z', 'white', 180) +
      `<path d="M44 96c40-8 60 30 136 20v24c-80 12-100-26-136-20z" fill="${colours.sky[0]}"/>` +
      `<path d="M316 74c-40-6-70 34-136 42v24c70-8 100-46 136-42z" fill="${colours.sky[1]}"/>` +
      disc(92, 62, 14, 'green') +
      disc(286, 132, 14, 'green') +
      line('M112 148c30 4 50-2 54-26s10-46 44-48', colours.ink[0], 8) +
      dot(112, 148, 11, colours.blue[0]) +
      place(pin, 149.4, -19, 0.58),
  );

/** A sky to put a portrait into. */
const stars = () => {
  // Six sizes against three colours: as six is a multiple of three, a size comes with the same
  // colour each time.
  const sizes = [6, 4, 9, 5, 7, 4] as const;
  return svg(
    360,
    300,
    Array.from({ length: 26 }, (_, n) => {
      // In radians, about 137.5 degrees, the golden angle. Dots that follow each other so don't
      // line up in spokes.
      const angle = n * 2.4;
      // Distance from the middle, from 84 for the first dot to 194 for the last, which leaves the
      // centre free for the portrait.
      const far = 84 + n * 4.4;
      // The circle is stretched to fit the broad sheet, 1.1 across and 0.86 down. Dot 0 lands at
      // 272, 150 with size 6; dot 1 at 108, 201 with size 4.
      return dot(
        Math.round(180 + Math.cos(angle) * far * 1.1),
        Math.round(150 + Math.sin(angle) * far * 0.86),
        sizes[n % 6] ?? 5,
        [colours.sky[0], colours.amber[0], colours.rose[0]][n % 3] ?? white,
      );
    }).join(''),
  );
};

/** Covers articles that have no picture of their own. */
const topic = () =>
  svg(
    360,
    200,
    `<path d="M0 0h360v200H0z" fill="${sky}"/>` +
      window(184, 26, 144, 157, amber) +
      place(objects.book, 158, 26, 0.82) +
      floor(183, 176, 168),
  );

/** Hangs from the top of a screen, behind a round frame. */
const awning = () =>
  svg(
    360,
    240,
    `<path d="M0 0h360v50a180 180 0 0 1-360 0z" fill="${sky}"/>` +
      `<circle cx="318" cy="196" r="26" fill="${rose}"/><circle cx="40" cy="206" r="16" fill="${amber}"/>`,
  );

/** Fills a whole screen and keeps out of the way of its words. */
const backdrop = () =>
  svg(
    360,
    780,
    `<path d="M0 0h360v780H0z" fill="#F8FAFC"/><circle cx="318" cy="52" r="104" fill="${rose}"/>` +
      `<path d="M0 0h262v4a132 132 0 0 1-132 132H0z" fill="${sky}"/>` +
      `<path d="M360 580v200H160a200 200 0 0 1 200-200z" fill="${steel}"/>`,
  );

/** The mascot beside a calendar that says how a booking stands. */
const calendar = (ground: string, sign: string) =>
  svg(
    360,
    240,
    window(44, 6, 272, 217, ground) +
      place(
        pill(56, 60, 128, 128, 'white', 16) +
          fold('M120 60H72a16 16 0 0 0-16 16v20h64z', 'blue') +
          line('M88 50v20M152 50v20', dark, 12) +
          sign,
        100,
        -6,
        1.12,
      ) +
      line('M32 223h296', '#0374DD', 10) +
      place(quibly, 30, 74, 0.66),
  );
/**
 * Placed on the calendar's own grid, where the sheet spans 56 to 184 and 120 is its middle.
 * `calendar` moves and enlarges the sign together with the sheet.
 */
const news = bubble(120, 142, 28, 'pink');

/**
 * Drawn once, when the module loads. The keys become file names among the pictures, so renaming
 * one here renames the file that is written.
 */
export const scenes = {
  booked: calendar(rose, news),
  requested: calendar(rose, news + [106, 120, 134].map((x) => dot(x, 142, 5, white)).join('')),
  'booking-off': calendar(sky, pill(98, 116, 16, 52, 'slate') + pill(126, 116, 16, 52, 'slate')),
  community: community(),
  umbrella: umbrella(),
  provider: provider(),
  program: program(),
  jar: jar(),
  price: price(),
  map: map(),
  stars: stars(),
  'general-topic': topic(),
  awning: awning(),
  backdrop: backdrop(),
};
