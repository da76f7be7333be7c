import { Html, html } from '../control/html.ts';
import type { Subject } from './subject.ts';

const style = `
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: #f2f6fa; color: #111c24;
    font: 17px/1.5 system-ui, sans-serif }
  main { box-sizing: border-box; width: min(420px, 100vw); background: #fff; border-radius: 24px; overflow: hidden;
    box-shadow: 0 2px 24px #0b3f7814; text-align: center }
  .cover { display: block; width: 100%; aspect-ratio: 9 / 5; object-fit: cover }
  .face { display: block; width: 144px; height: 144px; margin: 40px auto 0; border-radius: 50% }
  div { padding: 24px 32px 36px }
  small { color: #025db3; font-weight: 600; font-size: 14px }
  h1 { margin: 6px 0 10px; font: 700 28px/1.2 'Source Serif 4', Georgia, serif; text-wrap: balance;
    overflow-wrap: anywhere }
  p { margin: 0 0 28px; color: #414e58; overflow-wrap: anywhere }
  a { display: block; padding: 15px; border-radius: 12px; background: #0374dd; color: #fff; font-weight: 600;
    text-decoration: none }
  a:hover { background: #025db3 }
  a:focus-visible { outline: 3px solid #8fc4f2; outline-offset: 3px }
  @media (max-width: 460px) { main { min-height: 100vh; border-radius: 0 } }`;

export const contentSecurityPolicy = "default-src 'none'; img-src 'self'; style-src 'unsafe-inline'";

export const pageOf = ({ kind, title, text, picture, isPortrait }: Subject): string =>
  html`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title} · Orvanta</title>
<style>${new Html(style)}</style>
<main>
${picture ? html`<img class="${isPortrait ? 'face' : 'cover'}" src="/media/${encodeURI(picture)}" alt="">` : ''}
<div><small>${kind}</small>
<h1>${title}</h1>
<p>${text}</p>
<a href="/">Open Orvanta</a></div>
</main>
</html>`.text;
