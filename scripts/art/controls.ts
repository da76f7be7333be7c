// Parts of controls: payment cards, round buttons, a sign.
import { bubble, type Colour, colours, disc, line, night, pill, svg } from '../../sandbox/src/media/art/shapes.ts';

const white = colours.white[0];

/** The back of a tile 327 by 210, which writes in white on it. A bubble of its own tells each brand. */
const card = ([lit, shade]: Colour, sign = '') =>
  svg(
    327,
    210,
    `<rect width="327" height="210" rx="16" fill="${lit}"/><path d="M163.5 0H311a16 16 0 0 1 16 16v178a16 16 0 0 1-16 16H163.5z" fill="${shade}"/>` +
      `<rect x="24" y="28" width="48" height="36" rx="8" fill="#FFEBCB"/>${sign}`,
  );

const button = (sign: string) => svg(64, 64, disc(32, 32, 30, 'blue') + line(sign, white, 5));

export const controls = {
  'card-visa': card(colours.blue, bubble(273, 50, 28, 'white')),
  'card-mastercard': card(colours.ink, bubble(273, 50, 28, 'pink', 'left')),
  'card-american-express': card(['#014A91', night], pill(231, 30, 72, 40, 'sky')),
  'card-discover': card(colours.pink, disc(273, 50, 28, 'amber')),
  'card-other': card(colours.slate),
  plus: button('M20 32h24M32 20v24'),
  minus: button('M20 32h24'),
  information: svg(
    240,
    240,
    `${disc(120, 120, 100, 'steel') + line('M120 116v56', white, 24)}<circle cx="120" cy="72" r="15" fill="${white}"/>`,
  ),
};
