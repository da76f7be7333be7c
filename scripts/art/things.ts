// Things on their ground, 240 units wide: signs of sign-up screens, empty states and kinds of care.
import { hill, nature } from '../../sandbox/src/media/art/nature.ts';
import { objects } from '../../sandbox/src/media/art/objects.ts';
import { bust } from '../../sandbox/src/media/art/portraits.ts';
import {
  arch,
  bubble,
  type ColourName,
  colours,
  dark,
  disc,
  dot,
  fold,
  grounds,
  lay,
  line,
  night,
  pill,
  place,
  svg,
  turn,
} from '../../sandbox/src/media/art/shapes.ts';
import { quibly } from './quibly.ts';

/**
 * Taken by position, so the names hold only while `grounds` keeps its order: a colour put in front
 * there would shift each of these by one, without an error.
 */
const [sky, rose, steel, amber, green] = grounds;
/**
 * `dot`, `line` and the raw paths take a colour value like this one; `pill`, `disc` and `bubble`
 * take a colour's name.
 */
const white = colours.white[0];

/**
 * A circle of radius 100 around 120,120 whose lower right quarter is squared out to a corner
 * rounded by 24. It runs from 20 to 220 both ways.
 */
const ground = (fill: string) =>
  `<path id="ground" d="M120 20a100 100 0 0 1 100 100v76a24 24 0 0 1-24 24h-76a100 100 0 0 1 0-200z" fill="${fill}"/>`;
/**
 * The ground is written first and so lies under everything, and each later part covers the earlier
 * ones: the order of the arguments is the order of depth. A part may be several shapes joined into
 * one string, and may reach past the ground, as the last bar of `no-reports` does, which ends at
 * 228.
 */
const on = (fill: string, ...parts: string[]) => svg(240, 240, ground(fill) + parts.join(''));

/** Quibly waits for something that is not there yet. It hangs above him, in pink and apart from his blue ears. */
const waits = (fill: string, thing: string) => on(fill, thing, place(quibly, 20, 70, 0.66));

/** A board that points right, or left. */
const board = (y: number, side: 'left' | 'right') => {
  // Runs from 78 to 178 and is 40 high, with a half circle of radius 20 as its point. Boards at 66
  // and 116 therefore leave 10 units of the post between them.
  const whole = `M84 ${y}h74a20 20 0 0 1 0 40H84a6 6 0 0 1-6-6v-28a6 6 0 0 1 6-6z`;
  const half = `M124 ${y}h34a20 20 0 0 1 0 40h-34z`;
  // The left board mirrors the outline around x = 120, from 62 to 162, but its second path is
  // again the right-hand part, here from 116. Mirroring both paths would move that part to the
  // other side.
  return side === 'right'
    ? lay(whole, half, 'blue')
    : lay(
        `M156 ${y}H82a20 20 0 0 0 0 40h74a6 6 0 0 0 6-6v-28a6 6 0 0 0-6-6z`,
        `M116 ${y}h40a6 6 0 0 1 6 6v28a6 6 0 0 1-6 6h-40z`,
        'pink',
      );
};

/**
 * The path is only the left half, closed along x = 120, and `fold` makes the whole of it. The dot
 * sits at the centre of the arc of radius 48. There is no ground in it, so `map` can place it
 * smaller.
 */
export const pin =
  fold('M120 50a48 48 0 0 0-48 48c0 34 30 50 42 73a7 7 0 0 0 6 3.5z', 'pink') + dot(120, 98, 18, white);

/** Head and shoulders as a sign. */
const someone = (x: number, y: number, colour: ColourName) =>
  disc(x, y, 17, colour) + arch(x - 28, y + 22, 56, 36, colour);

/** A sheet of paper, folded once, with the way to a place. */
const map =
  fold('M120 74L64 58a8 8 0 0 0-10 8v102a12 12 0 0 0 9 11l57 15z', 'white') +
  line('M74 164c10-30 30-4 46-20', colours.blue[0], 10) +
  line('M120 144c14-10 30-12 38-34', colours.blue[1], 10) +
  place(pin, 92, -8, 0.56);

/**
 * Each value is a finished SVG text, made once when the module loads. Depth follows the order: in
 * `nothing-found` the handle comes first, under the lens, and a white disc of 38 on a blue one of
 * 56 leaves a rim of 18.
 */
export const things = {
  // sign-up
  signpost: on(amber, line('M120 54v144', dark, 14), board(66, 'right'), board(116, 'left')),
  'real-person': on(
    sky,
    place(bust({ skin: 3, hair: 'long', earrings: true, cloth: 'amber', top: 'vee' }), 34, 37, 0.62),
    pill(36, 182, 144, 18, 'blue'),
    bubble(184, 62, 34, 'pink', 'left'),
    [170, 184, 198].map((x) => dot(x, 62, 5, white)).join(''),
  ),
  compass: on(green, objects.compass),
  emergency: on(rose, bubble(120, 120, 66, 'pink'), line('M120 84v40', white, 18), dot(120, 154, 11, white)),
  'name-tag': on(
    amber,
    pill(50, 66, 140, 116, 'blue', 16),
    pill(62, 104, 116, 66, 'white', 8),
    line('M80 140c8-20 18-20 18-4s10 14 16 0 12-14 16 0 14 10 28-2', colours.pink[0], 10),
    line('M104 85h32', white, 10),
  ),
  phone: on(rose, objects.phone),
  steps: on(green, nature.steps),
  path: on(
    rose,
    disc(146, 96, 34, 'light'),
    hill(120, 188, 72, 'blue'),
    `<path d="M110 188c-6-22 26-28 22-44-2-10-18-12-14-28h8c0 14 24 14 28 32s-12 24-8 40z" fill="${white}"/>`,
  ),
  'time-of-day': on(
    steel,
    dot(120, 120, 74, colours.sky[0]),
    `<path d="M120 46a74 74 0 0 1 0 148z" fill="${night}"/>`,
    disc(120, 112, 36, 'light'),
    pill(58, 136, 52, 22, 'white'),
    dot(164, 84, 5, colours.sky[0]),
    dot(154, 156, 6, colours.sky[0]),
  ),
  lifebuoy: on(sky, nature.lifebuoy),
  badge: on(
    green,
    line('M96 36l18 42M144 36l-18 42', colours.blue[1], 10),
    pill(66, 72, 108, 122, 'white', 16),
    place(someone(120, 104, 'pink'), 24, 13, 0.8),
    [84, 108, 132, 156].map((x) => dot(x, 164, 8, colours.blue[0])).join(''),
  ),

  // states
  'nothing-found': on(
    sky,
    line('M146 146l36 36', colours.blue[1], 22),
    disc(106, 106, 56, 'blue'),
    disc(106, 106, 38, 'white'),
    bubble(106, 106, 16, 'pink'),
  ),
  'no-network': on(
    steel,
    line('M44 176c30 14 42-10 40-30', colours.blue[0], 11),
    line('M196 66c-30-14-42 10-40 30', colours.pink[1], 11),
    turn(
      -45,
      pill(60, 96, 44, 48, 'blue', 12) + line('M104 108h16M104 132h16', dark, 9) + pill(140, 96, 44, 48, 'pink', 12),
    ),
  ),

  // kinds of care
  evaluation: on(amber, objects.clipboard),
  medication: on(sky, objects.medicine),
  'care-navigation': on(green, map),
  coaching: on(sky, nature.mountain),
  therapy: on(rose, objects.chair),
  'general-care': on(steel, objects.talk),

  // contributions
  flower: on(rose, nature.flower),
  sprout: on(steel, nature.sprout),
};

/** Empty states and mishaps. Quibly moves in them. */
export const waiting = {
  'no-chats': waits(
    sky,
    `<path d="M146 88V58a34 34 0 0 1 34-34h14a34 34 0 0 1 0 68h-44a4 4 0 0 1-4-4z" fill="${colours.pink[0]}"/>` +
      [168, 187, 206].map((x) => dot(x, 58, 6, white)).join(''),
  ),
  'no-appointments': waits(
    rose,
    line('M168 22v14M200 22v14', dark, 9) +
      pill(146, 30, 76, 66, 'pink', 12) +
      `<path d="M146 50h76" stroke="${white}" stroke-width="6"/>` +
      bubble(184, 72, 12, 'white'),
  ),
  'no-articles': waits(
    amber,
    pill(152, 20, 62, 76, 'pink', 10) + line('M166 22v72', colours.rose[0], 7) + bubble(192, 50, 12, 'white'),
  ),
  'no-groups': waits(green, place(someone(206, 56, 'slate') + someone(168, 56, 'pink'), 30, -5, 0.86)),
  'no-payments': waits(
    steel,
    turn(
      -8,
      pill(142, 34, 86, 58, 'pink', 10) +
        '<rect x="154" y="46" width="20" height="16" rx="5" fill="#FFEBCB"/>' +
        dot(212, 76, 7, white),
      185,
      62,
    ),
  ),
  'no-reports': waits(
    sky,
    pill(152, 60, 20, 28, 'rose', 6) + pill(180, 40, 20, 48, 'pink', 6) + pill(208, 16, 20, 72, 'pink', 6),
  ),
  'something-wrong': waits(
    amber,
    line('M196 84c30 40-34 40-14 66c20 26 40-10 14-22c-26-12-50 40-8 66', colours.pink[0], 9) +
      disc(184, 58, 36, 'pink') +
      line('M156 54c16-6 34 4 44 20M162 40c20-6 38 4 50 22', colours.rose[0], 6),
  ),
};
