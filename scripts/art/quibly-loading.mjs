// Turns the drawing of Quibly into a Lottie animation. Each of his motions is a table handed to `animate`.

// Tracks are named after the groups of the drawing. A key is [frame, value].
// rotate: degrees added to the drawn pose; lift: points upwards; open: height, show: opacity, both in percent.
// Frame 0 is the still picture, and the last key repeats the first, so the loop has no seam.
const listen = (from, to, lag = 0) => [
  [0, from],
  [22 + lag, from],
  [40 + lag, to],
  [66 + lag, to],
  [84 + lag, from],
  [90, from],
];
/**
 * Two breaths in a loop, with their peaks at frames 22 and 67.
 */
const breath = (from, to) => [
  [0, from],
  [22, to],
  [45, from],
  [67, to],
  [90, from],
];
/** @type {import('./motions.ts').Motion} */
export const loading = {
  name: 'Quibly listens',
  frames: 90,
  tracks: {
    head: { rotate: listen(0, 12), lift: breath(0, 1.5) },
    'ear-right': { rotate: listen(0, 26, 3) },
    'ear-left': { rotate: listen(0, 25, 3) },
    eyes: {
      open: [
        [0, 100],
        [28, 100],
        [31, 22],
        [35, 100],
        [72, 100],
        [75, 22],
        [79, 100],
        [90, 100],
      ],
    },
    body: { open: breath(100, 101.5) },
    tail: {
      rotate: [
        [0, 0],
        [15, 14],
        [30, 0],
        [45, 14],
        [60, 0],
        [75, 14],
        [90, 0],
      ],
    },
  },
};

const round = (n) => Math.round(n * 100) / 100;
/**
 * A Lottie value that doesn't move: `a` is 0 and `k` the value itself. With `a` at 1, `k` is a
 * list of keys.
 */
const still = (k) => ({ a: 0, k });
/**
 * The same curve as the cubic-bezier in `move`: out at 0.45, 0 and in at 0.35, 1. Change both
 * together, or the two forms of an animation drift apart.
 */
const ease = { i: { x: [0.35], y: [1] }, o: { x: [0.45], y: [0] } };
/**
 * `value` returns an array, as keys need one. Without keys the resting value is kept still, and a
 * lone number is unwrapped: [100] becomes 100, while a pair stays a pair.
 */
const track = (keys, rest, value) => {
  if (keys) return { a: 1, k: keys.map(([t, v]) => ({ t, s: value(v), ...ease })) };
  const drawn = value(rest);
  return still(drawn.length === 1 ? drawn[0] : drawn);
};

/** An SVG arc as cubic curves: [control 1, control 2, end] for each quarter. */
function arc(x0, y0, rx, ry, large, sweep, x, y) {
  const [px, py] = [(x0 - x) / 2, (y0 - y) / 2];
  // Radii too short to join both ends are enlarged until they just do, as SVG asks. Ends 10 apart
  // with radius 4 give 1.25, hence radius 5.
  const grow = Math.max(1, Math.hypot(px / rx, py / ry));
  rx *= grow;
  ry *= grow;
  const d = (px / rx) ** 2 + (py / ry) ** 2;
  // Two centres fit the ends and radii; the flags choose the side. `Math.max` keeps a rounding
  // error from asking for the root of a negative number.
  const f = Math.sqrt(Math.max(0, 1 / d - 1)) * (large === sweep ? -1 : 1);
  const [cx, cy] = [(f * rx * py) / ry + (x0 + x) / 2, (-f * ry * px) / rx + (y0 + y) / 2];
  const a0 = Math.atan2((y0 - cy) / ry, (x0 - cx) / rx);
  let turn = Math.atan2((y - cy) / ry, (x - cx) / rx) - a0;
  // Makes the turn follow the sweep flag: -90 degrees with sweep on becomes 270.
  if (sweep && turn < 0) turn += 2 * Math.PI;
  if (!sweep && turn > 0) turn -= 2 * Math.PI;
  // No piece is longer than a quarter turn. The small deduction keeps a quarter that rounding made
  // a hair too long from being cut in two.
  const parts = Math.ceil(Math.abs(turn) / (Math.PI / 2) - 0.001);
  const step = turn / parts;
  // Length of the handles in radii, about 0.552 for a quarter turn.
  const k = (4 / 3) * Math.tan(step / 4);
  return Array.from({ length: parts }, (_, n) => {
    const [a, b] = [a0 + n * step, a0 + (n + 1) * step];
    // The point on the ellipse at `angle`, moved along the tangent by `out`: `k` and `-k` give the
    // handles, 0 the end itself.
    const at = (angle, out) => [
      cx + rx * (Math.cos(angle) - out * Math.sin(angle)),
      cy + ry * (Math.sin(angle) + out * Math.cos(angle)),
    ];
    return [at(a, k), at(b, -k), at(b, 0)];
  });
}

/** One SVG path without holes as a Lottie path (points with their in and out handles). */
function path(d) {
  // How many numbers each command takes. A longer list repeats the command, so "h10 20" draws two
  // lines.
  const size = { m: 2, l: 2, h: 1, v: 1, c: 6, q: 4, a: 7 };
  // Three lists in step, one entry a point. Handles are relative to their own point, not to the
  // drawing.
  const v = [],
    i = [],
    o = [];
  let x = 0,
    y = 0,
    closed = false;
  // The first handle belongs to the point before, so it is set while `x` and `y` still hold that
  // point; the second is measured after the pen has moved.
  const curve = (c1, c2, end) => {
    o[o.length - 1] = [c1[0] - x, c1[1] - y];
    [x, y] = end;
    v.push(end);
    i.push([c2[0] - x, c2[1] - y]);
    o.push([0, 0]);
  };
  for (const [, letter, rest] of d.matchAll(/([a-z])([^a-z]*)/gi)) {
    const kind = letter.toLowerCase();
    if (kind === 'z') closed = true;
    // Reads compact notation too: "10-4" gives 10 and -4, "1.5.5" gives 1.5 and 0.5.
    const numbers = (rest.match(/-?(\d*\.\d+|\d+)/g) ?? []).map(Number);
    for (let n = 0; n < numbers.length; n += size[kind]) {
      // A small letter counts from the pen, a capital from the origin.
      const [dx, dy] = letter === kind ? [x, y] : [0, 0];
      const a = numbers.slice(n, n + size[kind]);
      const p = (at) => [a[at] + dx, a[at + 1] + dy];
      // Starts the lists, which `curve` relies on. Further pairs after the first become straight
      // lines, since their handles are zero.
      if (kind === 'm') {
        [x, y] = p(0);
        v.push([x, y]);
        i.push([0, 0]);
        o.push([0, 0]);
      } else if (kind === 'l') curve([x, y], p(0), p(0));
      else if (kind === 'h') curve([x, y], [a[0] + dx, y], [a[0] + dx, y]);
      else if (kind === 'v') curve([x, y], [x, a[0] + dy], [x, a[0] + dy]);
      else if (kind === 'c') curve(p(0), p(2), p(4));
      else if (kind === 'q') {
        // A quadratic curve as a cubic one: both handles go two thirds of the way to the control
        // point. From 0 over 30 to 60, they stand at 20 and 40.
        const [c, e] = [p(0), p(2)];
        curve(
          [x + (c[0] - x) * (2 / 3), y + (c[1] - y) * (2 / 3)],
          [e[0] + (c[0] - e[0]) * (2 / 3), e[1] + (c[1] - e[1]) * (2 / 3)],
          e,
        );
      } else for (const part of arc(x, y, a[0], a[1], a[3], a[4], ...p(5))) curve(...part);
    }
  }
  const tidy = (points) => points.map((point) => point.map(round));
  return { ty: 'sh', ks: still({ c: closed, v: tidy(v), i: tidy(i), o: tidy(o) }) };
}

/**
 * Looked up by tag name in `animate`, so a form of another kind needs an entry here. A path is
 * split at each capital M and gives a list. Lottie places a rectangle by its middle: x 24 and
 * width 48 give 48.
 */
const outline = {
  path: (a) => a.d.split(/(?=M)/).map(path),
  rect: (a) => ({
    ty: 'rc',
    p: still([+a.x + a.width / 2, +a.y + a.height / 2].map(round)),
    s: still([+a.width, +a.height]),
    r: still(+(a.rx ?? 0)),
  }),
  ellipse: (a) => ({ ty: 'el', p: still([+a.cx, +a.cy]), s: still([a.rx * 2, a.ry * 2]) }),
  circle: (a) => ({ ty: 'el', p: still([+a.cx, +a.cy]), s: still([a.r * 2, a.r * 2]) }),
};

/**
 * Takes six hex digits: #0374DD becomes 0.01, 0.45, 0.87 and opacity 1.
 */
const colour = (hex) => still([1, 3, 5].map((at) => round(parseInt(hex.slice(at, at + 2), 16) / 255)).concat(1));

/**
 * The stroke comes first, which in Lottie puts it above the fill. Ends and corners are round.
 */
const paint = (a) =>
  [
    a.stroke && { ty: 'st', c: colour(a.stroke), o: still(100), w: still(+(a['stroke-width'] ?? 1)), lc: 2, lj: 2 },
    a.fill && { ty: 'fl', c: colour(a.fill), o: still(100), r: 1 },
  ].filter(Boolean);

/** Where a form stands: moved and scaled, mirrored, or turned around a point. */
function stand(transform = '') {
  const numbers = (transform.match(/-?(\d*\.\d+|\d+)/g) ?? []).map(Number);
  // Unless `move` is given, the anchor is also the position, so a form turned around a point keeps
  // that point in place.
  const at = (point, move = point, scale = [1, 1], turn = 0) => ({
    ty: 'tr',
    a: still(point),
    p: still(move),
    s: still(scale.map((part) => round(part * 100))),
    r: still(turn),
    o: still(100),
  });
  // Covers a shift with one optional scale for both axes. The matrix below is read as scale and
  // shift alone: "-1 0 0 1 240 0" mirrors across a width of 240.
  if (transform.startsWith('translate')) return at([0, 0], numbers.slice(0, 2), [numbers[2] ?? 1, numbers[2] ?? 1]);
  if (transform.startsWith('matrix')) return at([0, 0], numbers.slice(4), [numbers[0], numbers[3]]);
  if (transform.startsWith('rotate')) return at(numbers.slice(1), numbers.slice(1), [1, 1], numbers[0]);
  return at([0, 0]);
}

/** The drawing's groups stay groups, each with its pivot and its track. */
export function animate(svg, { name, frames, tracks }) {
  const group = (a, it) => {
    // SVG paints later forms on top, Lottie earlier ones, hence the reversal. The transform has to
    // close the list.
    if (!a['data-pivot']) return { ty: 'gr', it: [...it.reverse(), stand(a.transform)] };
    const [px, py] = a['data-pivot'].split(' ').map(Number);
    const pose = Number(/rotate\((-?[\d.]+)/.exec(a.transform)?.[1] ?? 0);
    const t = tracks[a.id] ?? {};
    // Anchor and position both start at the pivot, so turning and stretching happen around it. A
    // lift of 5 at height 100 gives 95.
    const place = {
      ty: 'tr',
      a: still([px, py]),
      o: track(t.show, Number(a.opacity ?? 1) * 100, (percent) => [percent]),
      p: track(t.lift, 0, (up) => [px, round(py - up)]),
      r: track(t.rotate, 0, (turn) => [round(pose + turn)]),
      s: track(t.open, 100, (high) => [100, high]),
    };
    return { ty: 'gr', nm: a.id, it: [...it.reverse(), place] };
  };
  // A stack of groups not yet closed. The lowest entry stands for the svg itself and ends up
  // holding the layer's shapes.
  const open = [{ a: {}, it: [] }];
  for (const [, end, tag, text] of svg.matchAll(/<(\/?)(\w+)([^>]*)>/g)) {
    if (tag === 'svg') continue;
    const a = Object.fromEntries([...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, key, value]) => [key, value]));
    if (tag !== 'g') open.at(-1).it.push({ ty: 'gr', it: [outline[tag](a), paint(a), stand(a.transform)].flat() });
    else if (!end) open.push({ a, it: [] });
    else {
      const done = open.pop();
      // A part that is hidden in the drawing comes along only where a track shows it.
      if (done.a.opacity !== '0' || tracks[done.a.id]) open.at(-1).it.push(group(done.a, done.it));
    }
  }
  // The viewBox has to start at 0 0 and have whole numbers; they become the size of the animation.
  const [, w, h] = /viewBox="0 0 (\d+) (\d+)"/.exec(svg).map(Number);
  const ks = { a: still([0, 0, 0]), p: still([0, 0, 0]), s: still([100, 100, 100]), r: still(0), o: still(100) };
  const layer = { ty: 4, ind: 1, nm: name, ip: 0, op: frames, st: 0, ks, shapes: open[0].it.reverse() };
  return { v: '5.7.0', nm: name, fr: 30, ip: 0, op: frames, w, h, assets: [], layers: [layer] };
}
