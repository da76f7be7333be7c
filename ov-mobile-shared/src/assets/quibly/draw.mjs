// Writes each of Quibly's motions twice: as a Lottie file for the phone and as a moving SVG for the browser, which
// needs no player for it. Run it after a change to the drawing or to a motion table: node draw.mjs
import { readFileSync, writeFileSync } from 'node:fs';
import { animate, loading } from './quibly-loading.mjs';

/** Looks up, lifts an ear, wags and settles. */
const greeting = {
  name: 'Quibly greets',
  frames: 90,
  tracks: {
    head: { rotate: [[0, 0], [14, 8], [44, 8], [62, 0], [90, 0]], lift: [[0, 0], [14, 5], [44, 5], [62, 0], [90, 0]] },
    'ear-left': { rotate: [[0, 0], [17, 22], [47, 22], [65, 0], [90, 0]] },
    eyes: { open: [[0, 100], [50, 100], [53, 22], [57, 100], [90, 100]] },
    tail: { rotate: [[0, 0], [6, 22], [12, 0], [18, 22], [24, 0], [30, 22], [36, 0], [42, 22], [50, 0], [90, 0]] },
  },
};

const motions = { 'quibly-loading': loading, 'quibly-greeting': greeting };

/** The drawing with its tracks as CSS key frames. */
function move(svg, { frames, tracks }) {
  const seconds = frames / 30;
  const rules = [];
  const rule = (id, property, keys, value) => {
    const name = `${id}-${property}`;
    const steps = keys.map(([frame, drawn]) => `${Math.round((frame / frames) * 1e4) / 100}%{${property}:${value(drawn)}}`);
    rules.push(`@keyframes ${name}{${steps.join('')}}`);
    return `${name} ${seconds}s cubic-bezier(.45,0,.35,1) infinite`;
  };
  const moving = svg.replace(/<g ([^>]*)>/g, (whole, text) => {
    const a = Object.fromEntries([...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, key, value]) => [key, value]));
    const track = tracks[a.id];
    if (!track) return whole;
    const pose = Number(/rotate\((-?[\d.]+)/.exec(a.transform)?.[1] ?? 0);
    const motion = [
      track.rotate && rule(a.id, 'rotate', track.rotate, (turn) => `${pose + turn}deg`),
      track.lift && rule(a.id, 'translate', track.lift, (up) => `0 ${-up}px`),
      track.open && rule(a.id, 'scale', track.open, (high) => `1 ${high / 100}`),
      track.show && rule(a.id, 'opacity', track.show, (percent) => percent / 100),
    ].filter(Boolean);
    const origin = a['data-pivot'].replace(' ', 'px ');
    rules.push(`#${a.id}{transform-origin:${origin}px;${pose ? `rotate:${pose}deg;` : ''}animation:${motion.join(',')}}`);
    return `<g id="${a.id}"${a.opacity ? ` opacity="${a.opacity}"` : ''}>`;
  });
  return moving.replace(/>/, `><style>${rules.join('')}</style>`).replace(/>\s+</g, '><');
}

const at = (file) => new URL(file, import.meta.url);
const drawing = readFileSync(at('quibly.svg'), 'utf8');
for (const [name, motion] of Object.entries(motions)) {
  writeFileSync(at(`${name}.json`), JSON.stringify(animate(drawing, motion)));
  writeFileSync(at(`${name}.svg`), move(drawing, motion));
}
