/*
 * Builds, once at module load, a table of SVG fragments as plain strings, joined from the markup
 * that the shape helpers return. Parts are painted in the order they are joined, so a later part
 * covers an earlier one: clock puts its white disc on the blue one and the hands on top. The
 * fragments have no svg root, so they need a wrapper such as icon or cover in scenes.ts. There,
 * pair searches the text for colour codes to choose a ground, so a new colour here can also change
 * the background. In hand, replacing 'round' reaches only the line cap, because line writes it
 * before the join.
 */
import { arch, bubble, colours, dark, disc, dot, fold, lay, line, pill, turn } from './shapes.ts';

/**
 * A bare colour code, because dot takes its fill as text, while disc, pill and bubble take a name
 * and paint two shades. The difference reaches the backgrounds: pair in scenes.ts drops the ground
 * #E3EBF0 when a thing contains the shaded white #EAF1F5, which these dots never write. So talk,
 * with white dots only, keeps all five grounds and gets #E3EBF0 for n = 2, while book, with a
 * white fold, keeps four and gets #FFEBCB for the same n.
 */
const white = colours.white[0];
/** A ring of two half circles, each in its own light. */
const ring = (x: number, y: number, r: number, [lit, shade]: readonly [string, string], width: number) =>
  `<path d="M${x} ${y - r}a${r} ${r} 0 0 0 0 ${2 * r}" stroke="${lit}" stroke-width="${width}"/>` +
  `<path d="M${x} ${y - r}a${r} ${r} 0 0 1 0 ${2 * r}" stroke="${shade}" stroke-width="${width}"/>`;

/** Things from indoors, each on a grid of 240 inside x 48–192, y 40–200. */
export const objects = {
  talk:
    bubble(100, 104, 50, 'blue', 'left') +
    [78, 100, 122].map((x) => dot(x, 104, 8, white)).join('') +
    bubble(152, 150, 36, 'pink'),
  bubble: bubble(120, 120, 62, 'pink') + [94, 120, 146].map((x) => dot(x, 120, 9, white)).join(''),
  book:
    fold('M120 88C100 70 74 68 48 74v98c26-6 52-2 72 14z', 'blue') +
    fold('M120 80C102 64 80 62 60 66v92c22-4 44 0 60 14z', 'white') +
    '<path d="M142 66v44l11-8 11 6V64z" fill="#DD0374"/>',
  journal:
    pill(62, 48, 104, 144, 'blue', 14) +
    pill(82, 72, 64, 34, 'white', 8) +
    turn(24, pill(150, 84, 20, 90, 'pink', 4) + lay('M150 172h20l-10 22z', 'M160 172h10l-10 22z', 'light'), 160, 130),
  headphones:
    '<path d="M120 64a52 52 0 0 0-52 52v24" stroke="#9BAAB6" stroke-width="16"/>' +
    '<path d="M120 64a52 52 0 0 1 52 52v24" stroke="#637888" stroke-width="16"/>' +
    pill(52, 122, 40, 66, 'blue', 18) +
    pill(148, 122, 40, 66, 'pink', 18),
  palette:
    disc(112, 122, 62, 'white') +
    dot(84, 104, 12, '#0374DD') +
    dot(114, 84, 12, '#DD0374') +
    dot(82, 140, 12, '#8FC4F2') +
    line('M128 138l46-72', dark, 12) +
    turn(32, fold('M122 124c-12 4-16 18-12 34l12 10z', 'pink', 122), 122, 146),
  pot:
    pill(72, 86, 96, 16, 'steel') +
    disc(120, 74, 11, 'pink') +
    line('M62 128H50M178 128h12', dark, 14) +
    fold('M120 108H64v44a34 34 0 0 0 34 34h22z', 'blue'),
  cup:
    '<path d="M158 104h10a22 22 0 0 1 0 44h-12" stroke="#637888" stroke-width="14"/>' +
    fold('M110 82H60v58a42 42 0 0 0 42 42h8z', 'white', 110) +
    line('M110 84v34', dark, 5) +
    bubble(110, 132, 17, 'pink') +
    pill(58, 184, 104, 14, 'blue'),
  apple:
    fold('M120 84c-40-18-64 6-62 40 2 36 32 70 62 58z', 'pink') +
    line('M120 86c0-18 4-26 12-34', dark, 9) +
    fold('M150 44c-16 0-24 10-24 26h24z', 'blue', 150),
  clock:
    disc(120, 120, 70, 'blue') +
    disc(120, 120, 52, 'white') +
    line('M120 86v34l22 16', dark, 11) +
    dot(120, 120, 10, '#DD0374'),
  calendar:
    pill(56, 60, 128, 128, 'white', 16) +
    fold('M120 60H72a16 16 0 0 0-16 16v20h64z', 'blue') +
    line('M88 50v20M152 50v20', dark, 12) +
    bubble(120, 142, 28, 'pink'),
  medicine:
    pill(50, 70, 140, 104, 'blue', 16) +
    [0, 1, 2, 3].map((n) => `<rect x="${62 + n * 30}" y="84" width="24" height="34" rx="6" fill="#fff"/>`).join('') +
    [0, 1].map((n) => `<rect x="${62 + n * 30}" y="126" width="24" height="34" rx="6" fill="#fff"/>`).join('') +
    '<rect x="122" y="126" width="54" height="34" rx="6" fill="#DD0374"/>',
  phone: pill(78, 40, 84, 156, 'ink', 18) + pill(88, 56, 64, 120, 'white', 8) + bubble(120, 112, 22, 'pink'),
  letter:
    '<path d="M48 104l61-46a18 18 0 0 1 22 0l61 46v72H48z" fill="#014A91"/>' +
    pill(66, 44, 108, 126, 'white', 12) +
    bubble(120, 86, 20, 'pink') +
    fold('M48 104l72 52v36H64a16 16 0 0 1-16-16z', 'blue'),
  house:
    fold('M120 96H64v84a10 10 0 0 0 10 10h46z', 'white') +
    fold('M120 46a14 14 0 0 0-10 4l-60 50a9 9 0 0 0 6 16h64z', 'blue') +
    arch(102, 136, 36, 54, 'pink'),
  camera:
    pill(94, 66, 52, 30, 'slate', 10) +
    pill(48, 82, 144, 102, 'blue', 20) +
    disc(120, 134, 38, 'white') +
    disc(120, 134, 22, 'ink') +
    dot(172, 102, 8, '#DD0374'),
  ball:
    disc(120, 120, 68, 'blue') +
    fold('M120 92c-24 0-50 8-66 18a68 68 0 0 0 0 20c16 10 42 18 66 18z', 'white') +
    dot(120, 120, 14, '#DD0374'),
  bike:
    ring(80, 148, 32, colours.slate, 11) +
    ring(160, 148, 32, colours.slate, 11) +
    line('M80 148l26-50h42l-28 50H80M106 98l14 50M160 148l-18-62h18M94 92h22', '#0374DD', 10) +
    dot(120, 148, 10, '#DD0374'),
  weights:
    line('M72 120h96', '#637888', 14) +
    pill(64, 80, 26, 80, 'blue', 10) +
    pill(150, 80, 26, 80, 'blue', 10) +
    pill(46, 94, 20, 52, 'pink', 8) +
    pill(174, 94, 20, 52, 'pink', 8),
  mat: pill(96, 62, 84, 126, 'rose', 10) + pill(58, 54, 52, 142, 'pink') + line('M84 72v104', '#B8025F', 8),
  can:
    line('M150 138l34-48', '#025DB3', 14) +
    line('M172 82l26 18', '#025DB3', 12) +
    '<path d="M84 104a28 28 0 0 1 56 0" stroke="#637888" stroke-width="11"/>' +
    pill(64, 102, 92, 86, 'blue', 16) +
    bubble(110, 146, 18, 'pink'),
  umbrella:
    line('M120 112v62a16 16 0 0 0 32 0', dark, 10) +
    fold('M120 54a68 68 0 0 0-68 68c12-12 26-12 34 0 8-12 26-12 34 0z', 'blue') +
    fold('M120 54c-18 8-34 34-34 68 8-12 26-12 34 0z', 'pink') +
    dot(120, 52, 8, dark),
  compass:
    disc(120, 120, 70, 'blue') +
    disc(120, 120, 54, 'white') +
    turn(34, fold('M120 74l-16 46h16z', 'pink') + fold('M120 166l-16-46h16z', 'slate')) +
    dot(120, 120, 7, white),
  lamp:
    line('M120 116v60', dark, 10) +
    pill(84, 174, 72, 18, 'ink') +
    fold('M120 52H96a10 10 0 0 0-10 7l-20 56a8 8 0 0 0 8 11h46z', 'pink') +
    dot(120, 134, 12, colours.light[0]),
  gift:
    pill(62, 104, 116, 86, 'blue', 12) +
    pill(52, 84, 136, 32, 'blue', 8) +
    fold('M120 84h-12v106h12z', 'pink') +
    ring(102, 66, 15, colours.pink, 11) +
    ring(138, 66, 15, colours.pink, 11),
  bed:
    arch(52, 66, 62, 116, 'slate') +
    pill(66, 104, 58, 40, 'white', 16) +
    pill(52, 130, 140, 48, 'blue', 14) +
    line('M62 182v10M182 182v10', dark, 12),
  bath:
    disc(86, 92, 22, 'white') +
    disc(122, 80, 28, 'sky') +
    disc(156, 96, 16, 'white') +
    line('M80 180l-6 14M160 180l6 14', dark, 11) +
    fold('M120 110H54a6 6 0 0 0-6 6c0 44 20 70 54 70h18z', 'blue') +
    pill(46, 104, 148, 18, 'pink'),
  clipboard:
    pill(62, 54, 116, 142, 'blue', 16) +
    pill(76, 74, 88, 108, 'white', 8) +
    pill(94, 42, 52, 30, 'steel', 10) +
    bubble(120, 108, 16, 'pink') +
    line('M96 144h48M96 164h28', colours.steel[0], 9),
  chair:
    fold('M120 58H98a28 28 0 0 0-28 28v70h50z', 'blue') +
    line('M80 184v12M160 184v12', dark, 12) +
    pill(50, 112, 34, 74, 'blue', 16) +
    pill(156, 112, 34, 74, 'blue', 16) +
    pill(82, 138, 76, 44, 'pink', 12),
  card: turn(
    -10,
    pill(48, 76, 144, 92, 'blue', 14) +
      `<rect x="64" y="96" width="28" height="22" rx="6" fill="${colours.light[0]}"/>` +
      bubble(164, 142, 13, 'pink'),
  ),
  film:
    pill(50, 66, 140, 104, 'ink', 16) +
    pill(62, 78, 116, 80, 'sky', 8) +
    lay(
      'M106 96a6 6 0 0 1 9-5l32 22a6 6 0 0 1 0 10l-32 22a6 6 0 0 1-9-5z',
      'M126 98l21 15a6 6 0 0 1 0 10l-21 15z',
      'pink',
    ) +
    line('M92 188h56', dark, 10),
  key: ring(94, 96, 30, colours.pink, 20) + line('M116 118l58 58M150 152l18-18M166 168l14-14', '#0374DD', 15),
  hand:
    line('M120 226V176', colours.pink[0], 46).replace('round', 'butt') +
    line('M98 150L74 118', '#905C3C', 20) +
    fold('M120 52a30 30 0 0 0-30 30v70a30 30 0 0 0 30 30z', 'pink')
      .replace(/#DD0374/g, '#905C3C')
      .replace('#B8025F', '#7D4C2F'),
  note:
    line('M96 164V70l66-14v92', '#025DB3', 13) +
    line('M96 82l66-14', '#0374DD', 13) +
    disc(78, 166, 22, 'blue') +
    disc(144, 150, 22, 'pink'),
  yarn:
    line('M120 176c30 20 56 2 72 12', '#B8025F', 9) +
    disc(112, 116, 62, 'pink') +
    line('M66 104c30-8 62 6 82 34M62 132c24-6 48 6 64 30M84 78c32-4 64 12 82 38', colours.rose[0], 8),
};
