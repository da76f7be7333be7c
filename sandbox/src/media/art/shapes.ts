// Every picture is paper folded once and lit from the left: a form's left half is light, its right half in shade.

export type Colour = readonly [lit: string, shade: string];

export const colours = {
  blue: ['#0374DD', '#025DB3'],
  sky: ['#8FC4F2', '#74B1E6'],
  pink: ['#DD0374', '#B8025F'],
  rose: ['#F4A9CC', '#E993BB'],
  slate: ['#637888', '#526675'],
  ink: ['#414E58', '#333F48'],
  steel: ['#9BAAB6', '#637888'],
  white: ['#FFFFFF', '#EAF1F5'],
  amber: ['#FFB545', '#F29F22'],
  green: ['#5DBB62', '#49A64F'],
  /** Sun and moon. */
  light: ['#FFEBCB', '#FFD894'],
} as const satisfies Record<string, Colour>;
export type ColourName = keyof typeof colours;

export const grounds = ['#D9EAFA', '#FADCEB', '#E3EBF0', '#FFEBCB', '#DDF0DE'] as const;
export const night = '#0B3F78';
export const dark = '#111C24';

/** A form that is the same on both sides of its fold: `half` is its left half, closed on the axis. */
export function fold(half: string, name: ColourName, axis = 120): string {
  const [lit, shade] = colours[name];
  // The thin strokes close the seam along the fold.
  return `<path d="${half}" fill="${lit}" stroke="${lit}"/><path d="${half}" fill="${shade}" stroke="${shade}" transform="matrix(-1 0 0 1 ${2 * axis} 0)"/>`;
}

/** A form whose halves differ: the whole of it in light, then the part right of its fold in shade. */
export function lay(whole: string, right: string, name: ColourName): string {
  const [lit, shade] = colours[name];
  return `<path d="${whole}" fill="${lit}"/><path d="${right}" fill="${shade}"/>`;
}

export const disc = (x: number, y: number, r: number, name: ColourName) =>
  fold(`M${x} ${y - r}a${r} ${r} 0 0 0 0 ${2 * r}z`, name, x);

/** A box with round corners; without a radius it is a pill. */
export function pill(x: number, y: number, width: number, height: number, name: ColourName, r?: number): string {
  const half = width / 2;
  const c = Math.min(r ?? Infinity, half, height / 2);
  return fold(
    `M${x + half} ${y}H${x + c}a${c} ${c} 0 0 0-${c} ${c}v${height - 2 * c}a${c} ${c} 0 0 0 ${c} ${c}H${x + half}z`,
    name,
    x + half,
  );
}

/** Half a disc on a box. */
export const arch = (x: number, y: number, width: number, height: number, name: ColourName) =>
  fold(
    `M${x + width / 2} ${y}a${width / 2} ${width / 2} 0 0 0-${width / 2} ${width / 2}V${y + height}H${x + width / 2}z`,
    name,
    x + width / 2,
  );

/** A disc with one tight corner, below on the right or on the left. */
export function bubble(x: number, y: number, r: number, name: ColourName, side: 'left' | 'right' = 'right'): string {
  const c = Math.max(4, r * 0.24);
  const [lit, shade] = colours[name];
  const tail = (to: 1 | -1) =>
    `M${x} ${y - r}a${r} ${r} 0 0 ${to > 0 ? 1 : 0} ${to * r} ${r}v${r - c}a${c} ${c} 0 0 ${to > 0 ? 1 : 0} ${-to * c} ${c}H${x}z`;
  const round = (to: 1 | -1) => `M${x} ${y - r}a${r} ${r} 0 0 ${to > 0 ? 1 : 0} 0 ${2 * r}z`;
  return (
    `<path d="${side === 'left' ? tail(-1) : round(-1)}" fill="${lit}" stroke="${lit}"/>` +
    `<path d="${side === 'right' ? tail(1) : round(1)}" fill="${shade}" stroke="${shade}"/>`
  );
}

/** What is a line in life: a handle, a mouth, a string. */
export const line = (d: string, colour: string, width = 8) =>
  `<path d="${d}" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const dot = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;

export const turn = (degrees: number, parts: string, x = 120, y = 120) =>
  `<g transform="rotate(${degrees} ${x} ${y})">${parts}</g>`;

export const place = (parts: string, x: number, y: number, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${parts}</g>`;

export const svg = (width: number, height: number, parts: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" fill="none">${parts}</svg>`;
