import { type Html, html } from '../control/html.ts';

const style = html`
@font-face { font-family: Text; src: url(/sandbox/fonts/Manrope-Medium.ttf) }
@font-face { font-family: Text; src: url(/sandbox/fonts/Manrope-Bold.ttf); font-weight: 700 }
@font-face { font-family: Title; src: url(/sandbox/fonts/SourceSerifPro-SemiBold.ttf) }
:root { --blue: #0374dd; --deep: #025db3; --ink: #111c24; --quiet: #526675; --line: #dde6ed; --sky: #ebf4fc;
  font: 16px / 1.5 Text, system-ui, sans-serif; color: var(--ink); background: #fff; -webkit-text-size-adjust: 100% }
* { box-sizing: border-box }
body { margin: 0 auto; max-width: 560px; padding: 16px 20px 48px; overflow-wrap: anywhere }
h1, h2 { font-family: Title, serif; font-weight: 400; line-height: 1.2; text-wrap: balance }
h1 { font-size: 30px; margin: 8px 0 }
h2 { font-size: 21px; margin: 28px 0 4px }
h3 { font-size: 16px; margin: 24px 0 10px }
p { margin: 0 0 12px }
a { color: var(--deep) }
:focus-visible { outline: 3px solid var(--blue); outline-offset: 2px }
.quiet { color: var(--quiet) }
.quiet b { color: var(--ink) }
.back { display: inline-flex; align-items: center; min-height: 44px; padding-right: 12px; text-decoration: none;
  font-weight: 700 }
.notice { background: #fff4e2; border-radius: 16px; padding: 14px 16px; margin: 16px 0 }
.card { display: flex; gap: 14px; border: 1px solid var(--line); border-radius: 16px; padding: 14px 16px;
  margin: 10px 0; color: inherit; text-decoration: none }
a.card:active { background: var(--sky); border-color: var(--blue) }
.card b, .card div span { display: block }
.card div span { font-size: 14px; color: var(--quiet) }
.card > div { flex: 1; min-width: 0 }
.card .price { flex: none; font-weight: 700 }
.face { width: 56px; height: 56px; border-radius: 50%; flex: none; display: grid; place-items: center;
  background: var(--sky); color: var(--deep); font-weight: 700; font-size: 22px }
.days { display: grid; grid-template-columns: repeat(5, 1fr); gap: 8px; margin: 16px 0 }
.days a, .times a { border: 1px solid var(--line); border-radius: 14px; text-align: center; text-decoration: none;
  color: inherit; min-height: 44px }
.days a { padding: 8px 0; font-size: 13px; color: var(--quiet) }
.days b { display: block; font-size: 19px; line-height: 1.2; color: var(--ink) }
.days [aria-current] { background: var(--blue); border-color: var(--blue); color: #fff }
.days [aria-current] b { color: #fff }
.times { display: grid; grid-template-columns: repeat(3, 1fr); gap: 8px }
.times a { padding: 10px 0; font-weight: 700; color: var(--deep) }
.times a:active { background: var(--sky); border-color: var(--blue) }
dl { margin: 20px 0; border: 1px solid var(--line); border-radius: 16px; padding: 4px 16px }
dl div { display: grid; grid-template-columns: 1fr auto; column-gap: 12px; padding: 12px 0 }
dl div + div { border-top: 1px solid var(--line) }
dt { font-size: 14px; color: var(--quiet) }
dd { margin: 0; grid-column: 1; font-weight: 700 }
dd span { display: block; font-weight: 400; color: var(--quiet) }
dl a { grid-area: 1 / 2 / 3; align-self: center; padding: 10px 0 }
fieldset { border: 0; margin: 0; padding: 0 }
legend { font-weight: 700; padding: 0 }
label { display: flex; gap: 12px; align-items: center; min-height: 52px; border-bottom: 1px solid var(--line) }
label:has(:disabled) { color: var(--quiet) }
input { width: 20px; height: 20px; accent-color: var(--blue); flex: none }
.end { margin: 16px 0 0 }
button { font: inherit; font-weight: 700; width: 100%; min-height: 54px; margin-top: 24px; border: 0;
  border-radius: 16px; background: var(--blue); color: #fff }
button:active { background: var(--deep) }
button:disabled { opacity: .6 }
.done { text-align: center; padding-top: 40px }
.done .face { width: 128px; height: 128px; margin: 0 auto 16px; font-size: 48px }
`;

/** A page of the member web site, made for the app's web view. */
export const frame = (title: string, content: Html): string =>
  html`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title} · Orvanta</title>
<link rel="icon" href="data:,">
<style>${style}</style>
<body>
${content}
</body>
</html>`.text;
