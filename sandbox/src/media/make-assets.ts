// Makes the sound, films and document in the folder `assets`. Needs ffmpeg and Chromium:
//   node sandbox/src/media/make-assets.ts

import { execFileSync, spawn } from 'node:child_process';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { Resvg } from '@resvg/resvg-js';
import { nature } from './art/nature.ts';
import { objects } from './art/objects.ts';
import { filmStill, films, quibly } from './art/scenes.ts';
import { svg } from './art/shapes.ts';

const here = join(import.meta.dirname, 'assets');
const rate = 22050;

/** Writes samples between -1 and 1 as a sound file that ffmpeg can read. */
function wave(name: string, seconds: number, sample: (time: number) => number): string {
  const file = join(tmpdir(), name);
  // A header of 44 bytes, then two bytes for each sample of the single channel: 40 seconds make 44
  // + 40 * 22050 * 2 = 1,764,044 bytes.
  const data = Buffer.alloc(44 + seconds * rate * 2);
  // The four dots only hold the place of the size, which the next line writes over them. It leaves
  // out the 8 bytes up to its own end.
  data.write('RIFF....WAVEfmt ', 0, 'latin1');
  data.writeUInt32LE(data.length - 8, 4);
  // Offset, value and width in bytes of each number in the header: plain PCM, one channel, 16
  // bits. The bytes per second and the length of the data must follow `rate` and the buffer, or
  // players get speed or length wrong.
  for (const [at, value, size] of [
    [16, 16, 4],
    [20, 1, 2],
    [22, 1, 2],
    [24, rate, 4],
    [28, rate * 2, 4],
    [32, 2, 2],
    [34, 16, 2],
    [40, data.length - 44, 4],
  ] as const)
    data.writeUIntLE(value, at, size);
  data.write('data', 36, 'latin1');
  // `sample` is called once for each sample, in order of time; `breathing` relies on that. Louder
  // values are cut off at 1, because `writeInt16LE` throws beyond 32767.
  for (let n = 0; n < seconds * rate; n++)
    data.writeInt16LE(Math.round(Math.max(-1, Math.min(1, sample(n / rate))) * 32000), 44 + n * 2);
  writeFileSync(file, data);
  return file;
}

/** Four breaths of ten seconds: four in with a rising tone, six out with a falling one. */
function breathing(): void {
  // The pitch changes all the time, so the phase is summed up from sample to sample. Working it
  // out from the time alone would make the tone jump.
  let phase = 0;
  const file = wave('breathe.wav', 40, (time) => {
    const at = time % 10;
    // How full the lungs are, from 0 to 1 and without a corner at the turns: 0.5 after two
    // seconds, 1 after four, 0.5 again after seven and 0 after ten.
    const full = at < 4 ? (1 - Math.cos((Math.PI * at) / 4)) / 2 : (1 + Math.cos((Math.PI * (at - 4)) / 6)) / 2;
    // Between 174 Hz when empty and 261 Hz when full.
    phase += (2 * Math.PI * (174 + 87 * full)) / rate;
    const tone = Math.sin(phase) + 0.35 * Math.sin(2 * phase) + 0.5 * Math.sin(phase / 2);
    // Fades in over the first second and out over the last. The three waves reach at most 1.85 and
    // the loudness 0.4, so the product stays below 1 and nothing is cut off.
    return tone * (0.06 + 0.34 * full) * Math.min(1, time, 40 - time);
  });
  execFileSync('ffmpeg', ['-y', '-i', file, '-b:a', '32k', join(here, 'breathe.mp3')], { stdio: 'ignore' });
  rmSync(file);
}

const frames = 150; // six seconds
/**
 * Goes from 0 to 1 along half a cosine wave and stays at 0 before `from` and at 1 after `to`:
 * `ease(0, 12, 6)` is 0.5.
 */
const ease = (from: number, to: number, at: number) => {
  const part = Math.max(0, Math.min(1, (at - from) / (to - from)));
  return (1 - Math.cos(Math.PI * part)) / 2;
};
/** Up at `from`, down again before `to`. */
const there = (from: number, to: number, at: number) => ease(from, from + 12, at) * (1 - ease(to - 12, to, at));

/** Quibly in one frame: he looks up, lifts an ear, wags and blinks, then rests. */
function pose(at: number): string {
  // Puts a transform into the opening tag of the group with this id. One that the group already
  // has is kept behind the new one, so it applies first and the new numbers count in the
  // coordinates around the group. If no group has the id, the text comes back unchanged.
  const move = (id: string, transform: string, text: string) =>
    text.replace(new RegExp(`(<g id="${id}"[^>]*?)(?: transform="([^"]*)")?>`), (_all, start, own) => {
      return `${start} transform="${transform}${own ? ` ${own}` : ''}">`;
    });
  // Up to 16 degrees to either side, one wag in about 14 frames. `there` lets the swing grow and
  // fade, so the tail starts and ends at rest.
  const tail = there(6, 96, at) * Math.sin(at / 2.2) * 16;
  // The eyes are nearly closed in frames 45 to 49 and 113 to 117.
  const shut = at > 44 && at < 50 ? 0.2 : at > 112 && at < 118 ? 0.2 : 1;
  let text = move('tail', `rotate(${tail} 158.4 204.2)`, quibly);
  text = move('head', `translate(0 ${-5 * there(4, 100, at)}) rotate(${10 * there(56, 130, at)} 117 150.2)`, text);
  text = move('ear-left', `rotate(${20 * there(10, 134, at)} 88.2 51.2)`, text);
  text = move('ear-right', `rotate(${12 * there(60, 134, at)} 145.8 51.2)`, text);
  // Scaling alone would pull the eyes towards the top edge. The shift keeps height 93.5 in place:
  // with 0.2 it is 74.8 + 0.2 * 93.5 = 93.5.
  return move('eyes', `translate(0 ${93.5 * (1 - shut)}) scale(1 ${shut})`, text);
}

async function film(name: string, thing: string, n: number): Promise<void> {
  // Semitones above the base note. One starts every half second from 0.2 on, the last at 3.7,
  // which leaves it time to fade within the six seconds.
  const notes = [0, 4, 7, 12, 9, 7, 4, 7];
  const tune = wave(`${name}.wav`, 6, (time) =>
    notes.reduce((sum, note, step) => {
      const since = time - 0.2 - step * 0.5;
      if (since < 0) return sum;
      // Twelve semitones double the pitch: note 12 of film 0 sounds at 587.4 Hz. `n` lifts the
      // whole tune by a semitone from film to film.
      const angle = 2 * Math.PI * 293.7 * 2 ** ((note + n) / 12) * since;
      return (
        sum + (Math.sin(angle) + 0.2 * Math.sin(4 * angle)) * 0.2 * Math.exp(-4 * since) * Math.min(1, since * 200)
      );
    }, 0),
  );
  const target = [
    '-movflags',
    '+faststart',
    '-c:v',
    'libx264',
    '-pix_fmt',
    'yuv420p',
    '-crf',
    '30',
    '-c:a',
    'aac',
    '-b:a',
    '32k',
    '-shortest',
  ];
  // The pictures come through standard input at 25 a second, so 150 frames last exactly as long as
  // the tune.
  const source = ['-y', '-f', 'image2pipe', '-r', '25', '-i', '-', '-i', tune];
  const encoder = spawn('ffmpeg', [...source, ...target, join(here, `${name}.mp4`)], {
    stdio: ['pipe', 'ignore', 'ignore'],
  });
  for (let at = 0; at < frames; at++) {
    encoder.stdin.write(
      new Resvg(filmStill(thing, n, pose(at)), { fitTo: { mode: 'width', value: 720 } }).render().asPng(),
    );
  }
  // Tells ffmpeg that no more pictures follow; without it the wait below would never end.
  encoder.stdin.end();
  // The tune may be deleted only once ffmpeg is done, since it reads the file while it encodes.
  await new Promise((done) => encoder.on('close', done));
  rmSync(tune);
}

async function toolbox(): Promise<void> {
  // The font travels inside the page, so the page needs no access to files.
  const font = readFileSync(
    join(import.meta.dirname, '../../../ov-mobile-shared/src/assets/fonts/Manrope-Bold.ttf'),
  ).toString('base64');
  const lines = (title: string, count: number) => `<h2>${title}</h2>${'<p></p>'.repeat(count)}`;
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const page = await browser.newPage();
  await page.setContent(
    `<style>@font-face{font-family:M;src:url(data:font/ttf;base64,${font})}
    body{font:16px M;color:#111c24;margin:48px 56px}h1{font-size:34px;margin:8px 0}h2{color:#025db3;font-size:18px;margin:26px 0 0}
    p{border-bottom:2px solid #9baab6;height:30px;margin:0}svg{float:right;width:130px}</style>
    ${svg(240, 240, objects.umbrella)}<h1>My toolbox</h1>What helps me on hard days
    ${lines('For my body', 4)}${lines('For my hands', 4)}${lines('For my heart', 4)}${lines('Three people I can reach', 3)}
    <h2>Call or text 988, day and night</h2>`,
  );
  await page.pdf({ path: join(here, 'toolbox.pdf'), format: 'Letter' });
  await browser.close();
}

breathing();
await toolbox();
const things = { ...nature, ...objects };
// One film after the other. The position in `films` sets the pitch of the tune and is handed to
// the still as well, so a new order changes the films.
for (const [n, [name, thing]] of Object.entries(films).entries()) await film(name, things[thing], n);
