import { bubble, type Colour, colours, disc, night, pill, svg } from '../../sandbox/src/media/art/shapes.ts';

/** The back of a tile 327 by 210, which writes in white on it. A bubble of its own tells each brand. */
const card = ([lit, shade]: Colour, sign = '') =>
  svg(
    327,
    210,
    `<rect width="327" height="210" rx="16" fill="${lit}"/><path d="M163.5 0H311a16 16 0 0 1 16 16v178a16 16 0 0 1-16 16H163.5z" fill="${shade}"/>` +
      pill(24, 28, 48, 36, 'light', 8) +
      sign,
  );

export const cards = {
  'card-visa': card(colours.blue, bubble(273, 50, 28, 'white')),
  'card-mastercard': card(colours.ink, bubble(273, 50, 28, 'pink', 'left')),
  'card-american-express': card(['#014A91', night], pill(231, 30, 72, 40, 'sky')),
  'card-discover': card(colours.pink, disc(273, 50, 28, 'amber')),
  'card-other': card(colours.slate),
};
