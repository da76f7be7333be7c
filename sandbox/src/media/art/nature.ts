import { arch, bubble, dark, disc, dot, fold, lay, line, pill, place, turn } from './shapes.ts';

/** A dome on a pill; `y` is the equator of the dome. */
const cloud = (x: number, y: number, width: number, height: number, colour: 'white' | 'steel' | 'sky') => {
  const r = height * 0.8;
  return fold(
    `M${x} ${y - r}a${r} ${r} 0 0 0-${r} ${r}H${x - width / 2 + height / 2}a${height / 2} ${height / 2} 0 0 0 0 ${height}H${x}z`,
    colour,
    x,
  );
};

/** Half a disc standing on `y`. */
export const hill = (x: number, y: number, r: number, colour: Parameters<typeof fold>[1]) =>
  fold(`M${x} ${y - r}a${r} ${r} 0 0 0-${r} ${r}H${x}z`, colour, x);

export const footprint = (colour: 'blue' | 'pink') =>
  fold('M120 64c-18 0-24 16-22 34 2 14 6 20 6 30h16z', colour) + fold('M120 140h-15a15 22 0 0 0 15 30z', colour);

const leaf = 'M120 128C84 130 64 110 62 76c36-2 56 16 58 52z';

/** Things from outdoors, each on a grid of 240 inside x 48–192, y 40–200. */
export const nature = {
  moon: disc(128, 100, 50, 'light') + cloud(112, 148, 124, 40, 'white'),
  sunrise: disc(120, 106, 42, 'light') + hill(120, 186, 68, 'blue'),
  cloud: disc(152, 90, 34, 'light') + cloud(116, 128, 132, 52, 'steel'),
  rain: cloud(120, 108, 132, 48, 'steel') + line('M84 174v14M120 174v14M156 174v14', '#0374DD', 14),
  wave:
    disc(76, 84, 20, 'light') +
    lay(
      'M48 178c0-62 34-108 86-108 34 0 58 22 58 52-10-14-24-20-38-16-22 6-24 40 2 50h32a8 8 0 0 1 8 8v14a14 14 0 0 1-14 14H62a14 14 0 0 1-14-14z',
      'M120 71c4-1 9-1 14-1 34 0 58 22 58 52-10-14-24-20-38-16-22 6-24 40 2 50h32a8 8 0 0 1 8 8v14a14 14 0 0 1-14 14h-62z',
      'blue',
    ) +
    line('M76 168c2-34 18-58 44-66', '#8FC4F2', 10) +
    line('M104 170c0-18 6-32 16-40', '#8FC4F2', 10),
  wind:
    line('M54 104h86a24 24 0 1 0-24-24', '#0374DD', 16) +
    line('M78 136h84a20 20 0 1 0-18-30', '#025DB3', 16) +
    line('M56 168h62a16 16 0 1 1-14 24', '#DD0374', 16),
  sprout: fold(leaf, 'blue') + line('M120 116v40', dark, 8) + fold('M120 150H72v10a40 40 0 0 0 40 40h8z', 'pink'),
  tree:
    line('M120 130v64', dark, 18) +
    disc(120, 98, 56, 'blue') +
    dot(100, 90, 10, '#DD0374') +
    dot(142, 112, 10, '#DD0374'),
  flower:
    line('M120 120v76', '#025DB3', 10) +
    fold('M120 190c-30 2-46-14-48-34 30 0 46 12 48 34z', 'blue') +
    [0, 72, 144, 216, 288].map((angle) => turn(angle, disc(120, 58, 20, 'pink'), 120, 86)).join('') +
    disc(120, 86, 16, 'light'),
  mountain:
    fold('M152 94a14 14 0 0 0-12 7l-44 77a8 8 0 0 0 7 12h49z', 'sky', 152) +
    fold('M104 70a16 16 0 0 0-14 8l-42 100a8 8 0 0 0 7 12h49z', 'blue', 104) +
    line('M104 76V42', dark, 8) +
    bubble(122, 52, 15, 'pink', 'left'),
  steps:
    pill(48, 152, 48, 40, 'sky', 8) +
    pill(96, 120, 48, 72, 'blue', 8) +
    pill(144, 88, 48, 104, 'blue', 8) +
    bubble(168, 62, 18, 'pink', 'left'),
  footsteps: turn(-10, place(footprint('blue'), -30, 6)) + turn(10, place(footprint('pink'), 34, -16)),
  kite:
    line('M120 150c0 20 30 12 26 32s-36 4-40 18', dark, 7) +
    turn(18, fold('M120 38 78 86a6 6 0 0 0 0 7l42 62z', 'blue') + fold('M120 38 78 86a6 6 0 0 0-1 4h43z', 'pink')),
  tent: fold('M120 58a12 12 0 0 0-10 6l-60 110a8 8 0 0 0 7 12h63z', 'blue') + fold('M120 112l-30 74h30z', 'pink'),
  boat:
    fold('M120 60a42 42 0 0 0-36 56h36z', 'white') +
    fold('M120 124H68a52 44 0 0 0 52 44z', 'pink') +
    line('M120 46v76', dark, 9) +
    pill(50, 166, 140, 24, 'blue'),
  lifebuoy:
    line('M120 72a48 48 0 0 0 0 96', '#DD0374', 34).replace('round"', 'butt"') +
    line('M120 72a48 48 0 0 1 0 96', '#B8025F', 34).replace('round"', 'butt"') +
    [45, 135, 225, 315].map((angle) => turn(angle, '<path d="M108 55h24v34h-24z" fill="#fff"/>')).join(''),
  paw:
    fold('M120 112c-26 0-44 24-44 46s22 30 44 22z', 'blue') +
    disc(68, 112, 16, 'blue') +
    disc(172, 112, 16, 'blue') +
    disc(98, 76, 17, 'pink') +
    disc(142, 76, 17, 'pink'),
  path:
    hill(120, 190, 70, 'blue') +
    lay('M112 190c-6-20 24-26 20-40s-18-12-14-30h10c0 16 22 14 26 32s-10 22-6 38z', 'M0 0', 'white') +
    disc(120, 84, 26, 'light'),
  window:
    arch(60, 44, 120, 144, 'blue') +
    arch(74, 58, 92, 118, 'light') +
    line('M120 58v118M74 122h92', '#0374DD', 10) +
    pill(48, 180, 144, 18, 'pink'),
};
