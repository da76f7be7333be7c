// People for avatars and scenes, drawn from a few parts.

import { type ColourName, colours, fold as folded, grounds } from './shapes.ts';

/**
 * Only skin is required. The drawing code fills the rest: black hair colour, no hair, blue cloth,
 * crew top, open eyes, ground 0 and build 0. personOf leaves wrap, wrapCloth, aid, chair and eyes
 * unset, so these come only from people written by hand.
 */
export interface Person {
  skin: 0 | 1 | 2 | 3 | 4 | 5;
  hair?: keyof typeof hairFront;
  /**
   * Also paints the beard and the eyebrows, so it still matters with hair 'none' or under a wrap.
   */
  colour?: keyof typeof hairs;
  beard?: keyof typeof beards;
  top?: keyof typeof tops;
  cloth?: ColourName;
  /**
   * Replaces the hair: head then draws neither the front nor the back part of it.
   */
  wrap?: keyof typeof wraps;
  wrapCloth?: ColourName;
  /** Widens the face and the shoulders, or narrows them. */
  build?: number;
  /**
   * An index into grounds. Only portrait reads it; bust draws no ground.
   */
  ground?: number;
  older?: boolean;
  glasses?: boolean;
  earrings?: boolean;
  /** A hearing aid. */
  aid?: boolean;
  /** A wheelchair. */
  chair?: boolean;
  eyes?: keyof typeof eyes;
}

// The lit left side and the shaded right side of the fold, the mouth and the creases.
export const skins = [
  ['#FBDDC8', '#F3C7AB', '#A8573F', '#D59A80'],
  ['#F3C6A0', '#E5AE83', '#94492F', '#C58661'],
  ['#DBA073', '#C98A5B', '#753A22', '#A76A44'],
  ['#B67A4E', '#A2673D', '#542813', '#834E2C'],
  ['#905C3C', '#7D4C2F', '#3A1B0D', '#623821'],
  ['#6F4630', '#5D3824', '#240F07', '#462818'],
] as const;
/**
 * Lit and shaded tone; head also draws the eyebrows in the shaded one.
 */
const hairs = {
  black: ['#2B2A33', '#1D1C24'],
  brown: ['#5E3D2E', '#4B2F22'],
  chestnut: ['#95532F', '#7D4223'],
  copper: ['#CC6B35', '#B55826'],
  blond: ['#E3B566', '#D1A04F'],
  grey: ['#9BAAB6', '#8797A4'],
  white: ['#E6ECF0', '#D3DCE3'],
} as const;

type Halves = string | readonly [left: string, right: string];
// Left halves on a grid of 240, closed on the axis x = 120; the right half is the mirror image in shade.
// A pair gives the right half its own path, for hair that falls to one side.
const hairBehind: Partial<Record<string, string>> = {
  bob: 'M120 34C76 34 62 66 62 104v46a18 18 0 0 0 18 18h40z',
  long: 'M120 34C76 34 62 66 62 104v84a22 22 0 0 0 22 22h36z',
  afro: 'M120 22a72 72 0 0 0 0 144z',
  curls: 'M120 26a22 22 0 0 0-31 9a24 24 0 0 0-24 27a24 24 0 0 0-5 36a23 23 0 0 0 7 34a22 22 0 0 0 29 20h24z',
  bun: 'M120 20a22 22 0 0 0 0 44z',
  locs: 'M120 34C78 34 60 62 60 96v74a7 7 0 0 0 14 0v-30h2v50a7 7 0 0 0 14 0v-50h2v36a7 7 0 0 0 14 0v-60h14z',
  wave: 'M120 32C76 32 62 64 65 100v22a20 20 0 0 0 20 20h35z',
};
/**
 * The part painted over the face. head looks up hairBehind with the same key and paints that part
 * under the body; a style without an entry there, such as crop, simply has nothing behind. Because
 * hairBehind accepts any string as a key, a misspelt one compiles and draws nothing. `satisfies`
 * checks the shapes but keeps the exact keys, which Person.hair is built from.
 */
const hairFront = {
  crop: 'M120 38C88 38 74 60 75 98c8-4 10-14 12-24 10-4 22-4 33-4z',
  fade: 'M120 42C92 42 78 58 78 84c8-8 20-14 42-14z',
  bob: 'M120 36C84 36 72 64 74 104c20-6 38-20 46-40z',
  long: 'M120 36C84 36 72 64 75 110c16-12 36-34 45-62z',
  afro: 'M120 40C92 40 78 60 77 92c8-10 12-16 18-20 8-3 16-4 25-4z',
  curls: 'M120 38C90 38 76 60 77 94c6-2 10-8 11-15a15 15 0 0 0 19-7a14 14 0 0 0 13 3z',
  bun: 'M120 38C88 38 75 60 77 96c6-18 22-30 43-32z',
  locs: 'M120 38C88 38 75 60 77 98c5-14 10-22 16-28 8-3 16-4 27-4z',
  wave: [
    'M120 36C86 32 70 60 74 106c10-8 15-20 18-36 10 3 20 1 28-4z',
    'M120 36c36-3 50 26 46 70-5-14-14-24-26-30-8-4-14-6-20-10z',
  ],
  quiff: [
    'M120 24C92 24 74 44 77 98c5-6 8-18 11-26 12 1 22-2 32-8z',
    'M120 24c34-5 48 22 43 74-4-8-7-18-12-24-11-1-22-4-31-10z',
  ],
  rim: 'M80 80c-9 4-10 26-3 38l5-2c2-12 2-26-2-36z',
  none: '',
} as const satisfies Record<string, Halves>;
/**
 * The scarf runs down to y = 206, well below the chin at 164, so it has to be painted after the
 * clothes; bust does this by adding the front layer last.
 */
const wraps = {
  scarf: 'M120 30C70 30 58 74 62 116c3 36 22 52 30 64-10 6-20 14-24 26h52v-46C92 160 84 138 84 108 84 82 96 66 120 66z',
  turban: 'M120 24C80 24 62 48 68 80c2 8 8 12 14 12 10-12 22-20 38-24z',
};
const beards = {
  full: 'M78 112c0 34 14 54 42 54v-30c-10-4-16-2-22 2-10-2-16-12-20-26z',
  short: 'M78 118c2 30 16 47 42 47v-13c-24 0-34-14-42-34z',
  moustache: 'M120 130c-8-2-18 2-21 9 8 3 16 2 21-1z',
};
/**
 * bust fills in the $ marks. $neck may occur several times in one top, but only the first $lit and
 * the first $shade are replaced.
 */
const tops = {
  crew: '<path d="M98 180a22 22 0 0 0 44 0z" fill="$neck"/>',
  vee: '<path d="M96 180h48l-24 36z" fill="$neck"/>',
  shirt:
    '<path d="M100 178l20 26 20-26z" fill="$neck"/><path d="M98 172l22 32-20 14-14-36z" fill="#fff"/><path d="M142 172l-22 32 20 14 14-36z" fill="#EAF1F5"/>',
  roll: '<path d="M98 166h22v36H98a8 8 0 0 1-8-8v-20a8 8 0 0 1 8-8z" fill="$lit"/><path d="M142 166h-22v36h22a8 8 0 0 0 8-8v-20a8 8 0 0 0-8-8z" fill="$shade"/>',
};
/**
 * Centred on x = 101 and 139 whatever the build. The glasses in head are circles around the same
 * two points, so both have to move together.
 */
const eyes = {
  open: '<ellipse cx="101" cy="107" rx="5" ry="6" fill="#111C24"/><ellipse cx="139" cy="107" rx="5" ry="6" fill="#111C24"/>',
  closed: '<path d="M94 107q7 6 14 0M132 107q7 6 14 0" stroke="#111C24" stroke-width="4.5" stroke-linecap="round"/>',
};

/**
 * Unlike the imported fold, this takes the two tones directly, since hair colours are not in
 * colours, and its axis is fixed at x = 120.
 */
function fold(halves: Halves | undefined, [lit, shade]: readonly [string, string, ...string[]]): string {
  // Callers rely on this for a missing beard, a style with nothing behind it and the empty path of
  // 'none'.
  if (!halves) return '';
  const [left, right] = typeof halves === 'string' ? [halves, undefined] : halves;
  // Maps x to 240 − x, so a left edge at 62 lands at 178. The right path of a pair is already
  // drawn in its final place and must not be flipped.
  const mirrored = right ? '' : ' transform="matrix(-1 0 0 1 240 0)"';
  return `<path d="${left}" fill="${lit}" stroke="${lit}"/><path d="${right ?? left}" fill="${shade}" stroke="${shade}"${mirrored}/>`;
}

/** The person behind a text: the same text always gives the same one. */
export function personOf(seed: string): Person {
  let n = 2166136261;
  // Math.imul keeps the product to 32 bits, where a plain multiplication would lose low digits
  // beyond 2^53; `>>> 0` makes the result non-negative, which pick needs. The loop goes by code
  // points, so an emoji outside the basic plane counts as one letter.
  for (const letter of seed) n = Math.imul(n ^ (letter.codePointAt(0) ?? 0), 16777619) >>> 0;
  // Each call moves n on, so a result depends on how many picks came before it. Adding, removing
  // or reordering a pick gives existing seeds different people. Repeated entries act as weights:
  // true in [false, false, true] comes up about one time in three.
  const pick = <const T>(list: readonly [T, ...T[]]): T => {
    n = (Math.imul(n, 1664525) + 1013904223) >>> 0;
    // Dividing by 2^32 gives a fraction below 1, so the index stays inside the list: n =
    // 3000000000 with three entries gives 2.09, index 2. It also uses the high bits; the lowest
    // bit of n merely alternates from call to call. A chosen undefined falls back to list[0], so
    // undefined works only as the first entry, as in the beard list.
    return list[Math.floor((n / 2 ** 32) * list.length)] ?? list[0];
  };
  const skin = pick([0, 1, 2, 3, 4, 5]);
  const common = ['crop', 'fade', 'quiff', 'wave', 'bob', 'long', 'curls', 'bun', 'rim', 'none'] as const;
  const hair = pick(skin > 2 ? [...common, 'afro', 'locs'] : common);
  // The pick stands first so that it runs for 'rim' too. The other way round, `||` would skip it
  // and shift every later pick for those people.
  const older = pick([false, false, true]) || hair === 'rim';
  const bearded = ['crop', 'fade', 'quiff', 'rim', 'none'].includes(hair);
  // Properties are evaluated from top to bottom, so their order here is the order of the picks. A
  // bearded style uses a pick for the beard and the others use one for the earrings, so top is the
  // eighth pick either way.
  return {
    skin,
    hair,
    older,
    colour: older
      ? pick(['grey', 'white'])
      : skin > 2
        ? pick(['black', 'black', 'brown'])
        : pick(['black', 'brown', 'chestnut', 'copper', 'blond']),
    beard: bearded ? pick([undefined, 'full', 'short', 'moustache']) : undefined,
    build: pick([-4, 0, 0, 4, 8]),
    glasses: pick([false, false, true]),
    earrings: !bearded && pick([false, true]),
    top: pick(['crew', 'vee', 'shirt', 'roll']),
    cloth: pick(['blue', 'sky', 'pink', 'rose', 'slate', 'ink', 'white', 'amber', 'green']),
    ground: pick([0, 1, 2, 3, 4]),
  };
}

/** A head, chin at (120, 164): `behind` goes under the body, `front` over it. */
function head(p: Person): { behind: string; front: string } {
  const [lit, shade, mouth, crease] = skins[p.skin];
  const hair = hairs[p.colour ?? 'black'];
  // personOf gives builds from -4 to 8, so this runs from 38 to 50.
  const wide = 42 + (p.build ?? 0); // half the width of the face
  const [left, right] = [120 - wide, 120 + wide];
  // Starts at the top of the head, y = 44, and goes down the left side: 42 to the temple, 34
  // straight and 44 round the jaw, which ends at the chin, 164. Build changes only the width.
  const face = `M120 44a${wide} 42 0 0 0-${wide} 42v34a${wide} 44 0 0 0 ${2 * wide} 0v-34a${wide} 42 0 0 0-${wide}-42z`;
  // The shaded half carries the nose: its edge leaves the axis and comes back.
  const shaded = `M120 44a${wide} 42 0 0 1 ${wide} 42v34a${wide} 44 0 0 1-${wide} 44v-36c-6 0-10-3-9-8s6-9 9-20z`;
  // Hair, beards and wraps are drawn for a face 84 wide and stretch with it.
  const stretch = (parts: string) =>
    parts && wide !== 42
      ? `<g transform="matrix(${(wide / 42).toFixed(3)} 0 0 1 ${(120 - (120 * wide) / 42).toFixed(1)} 0)">${parts}</g>`
      : parts;
  // A full beard covers the place of the mouth, so the lips take the light skin tone to show on
  // it. Older people keep the dark tone, which shows on the grey or white hair that personOf gives
  // them.
  const lips = p.beard === 'full' && !p.older ? lit : mouth;
  // Painted in this order: the face hides the inner halves of the ears, the mouth lies on the
  // beard, and the glasses lie over the eyes. Ears, earrings and hearing aid are placed by left
  // and right instead of being stretched, so they keep their shape. With build 8 the face begins
  // at 70, and stretch moves a hairline at 78 to about 70 as well. Parts that do not apply are
  // falsy and are filtered out below.
  const front = [
    p.wrap !== 'scarf' &&
      `<circle cx="${left}" cy="108" r="9" fill="${lit}"/><circle cx="${right}" cy="108" r="9" fill="${shade}"/>`,
    `<path d="${face}" fill="${lit}"/><path d="${shaded}" fill="${shade}"/>`,
    stretch(
      fold(p.beard && beards[p.beard], hair) +
        (p.wrap ? fold(wraps[p.wrap], colours[p.wrapCloth ?? 'blue']) : fold(hairFront[p.hair ?? 'none'], hair)),
    ),
    `<path d="M92 94q8-5 17-2M131 92q9-3 17 2" stroke="${hair[1]}" stroke-width="4.5" stroke-linecap="round"/>`,
    eyes[p.eyes ?? 'open'],
    p.older &&
      p.beard !== 'full' &&
      `<path d="M97 131q-5 5-4 12M143 131q5 5 4 12" stroke="${crease}" stroke-width="3" stroke-linecap="round"/>`,
    p.aid && `<path d="M${right} 98a10 10 0 0 1 9 13" stroke="#0374DD" stroke-width="6" stroke-linecap="round"/>`,
    p.earrings &&
      `<circle cx="${left - 1}" cy="122" r="5" fill="#FE9900"/><circle cx="${right + 1}" cy="122" r="5" fill="#FE9900"/>`,
    `<path d="M106 141q14 10 28 0" stroke="${lips}" stroke-width="4.5" stroke-linecap="round"/>`,
    p.glasses &&
      '<path d="M115 107a14 14 0 1 1-28 0 14 14 0 0 1 28 0zM153 107a14 14 0 1 1-28 0 14 14 0 0 1 28 0zM115 105q5-3 10 0" stroke="#111C24" stroke-width="3.5"/>',
  ];
  return {
    behind: p.wrap ? '' : stretch(fold(hairBehind[p.hair ?? 'none'], hair)),
    front: front.filter(Boolean).join(''),
  };
}

/** Head and shoulders on a grid of 240, without a ground. */
export function bust(p: Person): string {
  // The shaded tone, so that the neck stands out from the lit half of the face above it.
  const neck = skins[p.skin][1];
  const cloth = p.cloth ?? 'blue';
  // The body's outline ends at x = 106 − side on the left: 28 for build 0 and 12 for build 8,
  // mirrored to 212 and 228. The path template writes its own minus signs, so side − 18 must not
  // fall below zero.
  const side = 78 + (p.build ?? 0) * 2; // half the width of the shoulders
  const { behind, front } = head(p);
  // From back to front. The chair and the back hair go under the body, the top's neckline goes
  // over both body and neck, and the face comes last to cover the upper end of the neck, which
  // begins at y = 140, above the chin.
  return [
    p.chair &&
      '<path d="M52 250v-58a14 14 0 0 1 14-14h108a14 14 0 0 1 14 14v58z" fill="#637888"/><path d="M52 174v20M188 174v20" stroke="#111C24" stroke-width="15" stroke-linecap="round"/>',
    behind,
    folded(`M120 176h-14c-36 4-${side - 18} 14-${side} 64h${side + 14}z`, cloth),
    `<path d="M102 140h36v42a18 18 0 0 1-36 0z" fill="${neck}"/>`,
    tops[p.top ?? 'crew']
      .replaceAll('$neck', neck)
      .replace('$lit', colours[cloth][0])
      .replace('$shade', colours[cloth][1]),
    front,
  ]
    .filter(Boolean)
    .join('');
}

/** A portrait on a grid of 240 that survives a round crop. */
export const portrait = (p: Person) =>
  `<path d="M0 0h240v240H0z" fill="${grounds[p.ground ?? 0]}"/><g transform="translate(-14.4 -17) scale(1.12)">${bust(p)}</g>`;
