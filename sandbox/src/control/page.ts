/*
 * Builds the control page as one string of HTML from the state of a world. `pageOf` holds the
 * frame and asks small helpers for the parts that change: mailbox, set failures and the choice of
 * a target. They return `Html` pieces, because a plain string put into the template would be
 * escaped and show its tags as text. Buttons for events and the list of endpoints are drawn from
 * the tables they are defined in, so a new one appears without a change here. Nothing in this
 * module alters the world; the forms send their fields to addresses under `/sandbox`.
 */
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints.ts';
import { outsideCalls } from '../core/trouble.ts';
import type { World } from '../core/world.ts';
import { events } from './events.ts';
import { type Html, html } from './html.ts';
import { targets } from './targets.ts';

/**
 * Each row is an id, a name and a line about the person. The id does two jobs: it is sent as
 * `member` when the button is pressed, and it names the portrait, so `sam` needs
 * `/media/people/sam.png`. `as const` keeps the rows as tuples of three, which the template takes
 * apart.
 */
const people = [
  ['alex', 'Alex', 'Has been here for months. Everything is filled in.'],
  ['sam', 'Sam', 'Half way through the Kelvo programme.'],
  ['nora', 'Nora', 'Joined a moment ago. All is still empty.'],
  ['bo', 'Bo', 'Can’t book, and never said more than a nickname.'],
] as const;

/**
 * The first of each pair is a key of the world's `trouble`, checked by the type, and becomes the
 * name of a switch. The switch sends the opposite of the present state: one that is off has the
 * value `true`, and one that is on has an empty value, since `html` writes `false` as nothing. A
 * new trouble gets its switch only when it is added to this list.
 */
const troubles: [keyof World['trouble'], string][] = [
  ['badLine', 'The line is bad: slow, and of ten calls two fail'],
  ['chatClosed', 'The chat service is closed'],
  ['chatTokenExpired', 'The chat token has expired'],
  ['contentDown', 'The library can’t be reached'],
  ['nulls', 'What may be left out of an answer comes as null'],
  ['sparse', 'What is empty is left out of all answers'],
  ['keepsPlan', 'The programme’s document is kept as the app sends it'],
  ['updateNeeded', 'The app is too old'],
];

/** What can be typed into the app to see something special, and what it does. */
const tries: [title: string, rows: [type: string, effect: string][]][] = [
  [
    'Sign-in addresses',
    [
      ['you@example.test', 'any new address: sign up from the start'],
      ['refused@orvanta.test', 'no link is sent'],
      ['fault@orvanta.test', 'the back end fails'],
      ['expired@orvanta.test', 'the link is too old'],
      ['short@orvanta.test', 'Alex, renewed every minute'],
    ],
  ],
  [
    'Payment cards',
    [
      ['4242 4242 4242 4242', 'accepted, as 5555 5555 5555 4444, 3782 822463 10005 and 6011 1111 1111 1117'],
      ['4000 0000 0000 0002', 'declined'],
      ['4000 0000 0000 0341', 'saved, but every payment is refused'],
    ],
  ],
  [
    'In a chat',
    [
      ['/refuse', 'the invitation has to be accepted first'],
      ['/pending', 'it never is'],
      ['/fail', 'the message is not sent'],
      ['/bye', 'the contact disconnects'],
      ['/call', 'in a group: somebody starts a call; that of New Parents never connects'],
    ],
  ],
  [
    'Elsewhere',
    [
      ['MAYA01', 'a provider code'],
      ['/fail, /fault', 'typed to a chatbot: refused, or a fault'],
      ['a file called fail', 'can’t be uploaded'],
    ],
  ],
];

/**
 * Shows at most six mails, taken from the front of the list; the others stay in the world unseen.
 * Each link opens in the frame named `app`, so the sign-in happens inside the phone on the page.
 * An unopened mail gets an empty class, because `opened && 'opened'` is then `false`. Subject and
 * address go in as plain values and are escaped.
 */
const mailbox = ({ mail }: World): Html =>
  mail.length === 0
    ? html`<p class="quiet">No mail yet. It arrives here when somebody asks the app for a sign-in link.</p>`
    : html`<ol class="mail">${mail.slice(0, 6).map(
        ({ to, subject, link, opened }) => html`
          <li class="${opened && 'opened'}"><a href="${link}" target="app"><b>${subject}</b><span>${to}</span></a></li>`,
      )}</ol>`;

/**
 * One line for each failure still set, with how often it will happen yet. The plural hangs on
 * `times > 1 && 's'`: 1 gives `1 more time` and 3 gives `3 more times`, as `false` is written as
 * nothing. The map is spread into pairs first because a `Map` has no `map` of its own. With no
 * failures the list stays empty.
 */
const failures = ({ failures }: World): Html =>
  html`${[...failures].map(
    ([name, { kind, times }]) => html`<li><code>${name}</code> ${kind}, ${times} more time${times > 1 && 's'}</li>`,
  )}`;

/** What the events of a group shall be about, for the first one who has the app open. */
function targetChoice(world: World, group: string): Html | undefined {
  // Listeners can include ids that are no members of this world, so these are passed over. If
  // several members have the app open, the choices are those of the first, although the buttons
  // act for everybody.
  const memberId = [...world.listeners.keys()].find((id) => world.members.byId.has(id));
  // Stays empty when nobody has the app open, and also for a group of events that has no entry in
  // `targets`.
  const choices = memberId && targets[group]?.(world, memberId);
  // `undefined` is written as nothing, so the surrounding element stays in the page, empty, and
  // can be filled at a later refresh. An empty list of choices does get through and shows the
  // first option alone.
  if (!choices) return undefined;
  // The first option has an empty value, which the lookups of the events take as no target. The
  // cut at 50 keeps the menu short after a filling: of 1,000 appointments it offers the first 50,
  // and the rest can't be chosen here.
  return html`<label>about <select name="target"><option value="">the first that fits</option>${choices
    .slice(0, 50)
    .map(([id, label]) => html`<option value="${id}">${label}</option>`)}</select></label>`;
}

/**
 * Puts a label around a control. `kinds` names the kind of failure that the control belongs to, in
 * the words of the `kind` menu: the text and the code go with `refusal`, the status with `fault`,
 * the milliseconds with `delay`. It is left empty for controls that every kind needs. Here it is
 * merely written into `data-kinds`, so a renamed kind has to be changed in both places.
 */
const field = (label: string, control: Html, kinds = '') =>
  html`<label data-kinds="${kinds}"><span>${label}</span>${control}</label>`;

/** The parts marked as live are fetched anew every now and then. */
export const pageOf = (world: World): string =>
  html`<!doctype html>
<html lang="en">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width">
  <title>Orvanta sandbox</title>
  <link rel="icon" href="/media/quibly.svg">
  <link rel="stylesheet" href="/sandbox/page.css">
  <script type="module" src="/sandbox/page.js"></script>
</head>
<body>
<main>
  <header>
    <img src="/media/quibly.svg" alt="">
    <h1>Welcome to Orvanta</h1>
    <p>This is the member app with a back end of its own. Everybody in it is made up, and nothing leaves this
      computer. Try whatever you like.</p>
    <form action="/sandbox/link"><button name="member" value="alex" class="main">Open the app as Alex</button></form>
    <p class="quiet">Or as members do it: tap “I already have an account”, enter <b>alex@orvanta.test</b>, and
      open the link from the mailbox below.</p>
  </header>

  <section aria-labelledby="people">
    <h2 id="people">Who would you like to be?</h2>
    <form action="/sandbox/link" class="people">${people.map(
      ([id, name, about]) => html`
      <button name="member" value="${id}"><img src="/media/people/${id}.png" alt=""><b>${name}</b><span>${about}</span></button>`,
    )}
    </form>
  </section>

  <section aria-labelledby="mail">
    <h2 id="mail">Mailbox</h2>
    <div id="mailbox" data-live>${mailbox(world)}</div>
  </section>

  <section aria-labelledby="time">
    <h2 id="time">Let time pass</h2>
    <p>Appointments begin, weeks end, and everything grows older.</p>
    <form action="/sandbox/time" class="chips">
      <button name="hours" value="1">An hour</button>
      <button name="hours" value="24">A day</button>
      <button name="hours" value="168">A week</button>
    </form>
  </section>

  <section aria-labelledby="events">
    <h2 id="events">Let something happen</h2>
    <p>To everybody who has the app open.</p>
    ${Object.entries(events).map(
      ([group, buttons]) => html`
    <form action="/sandbox/event">
      <div class="about">
        <h3>${group}</h3>
        <div id="about-${group}" data-live>${targetChoice(world, group)}</div>
      </div>
      <input type="hidden" name="group" value="${group}">
      <div class="chips">${Object.keys(buttons).map((name) => html`<button name="event" value="${name}">${name}</button>`)}</div>
    </form>`,
    )}
  </section>

  <section aria-labelledby="failures">
    <h2 id="failures">Let something go wrong</h2>
    <form action="/sandbox/trouble" class="switches" data-live id="troubles">${troubles.map(
      ([name, label]) => html`
      <button name="${name}" value="${!world.trouble[name]}" role="switch" aria-checked="${world.trouble[name]}">${label}</button>`,
    )}
    </form>
    <form action="/sandbox/failure" class="fields">
      ${field('The next', html`<input type="number" name="times" value="1" min="1" max="99">`)}
      ${field(
        'calls of',
        html`<select name="endpoint">
          <optgroup label="Outside services">${Object.entries(outsideCalls).map(
            ([name, label]) => html`<option value="${name}">${label}</option>`,
          )}</optgroup>
          <optgroup label="Endpoints">${Object.keys(ApiEndpoints)
            .sort()
            .map((name) => html`<option>${name}</option>`)}</optgroup>
        </select>`,
      )}
      ${field(
        'get',
        html`<select name="kind">
          <option value="refusal">a refusal</option>
          <option value="fault">a fault</option>
          <option value="unauthorized">“UNAUTHORIZED”</option>
          <option value="silence">no answer</option>
          <option value="lost">all done, but the answer lost</option>
          <option value="empty">all done, and an empty answer</option>
          <option value="hold">their answer held</option>
          <option value="delay">their answer late</option>
        </select>`,
      )}
      ${field('with the text', html`<input name="text" value="Please try again later.">`, 'refusal')}
      ${field(
        'and the code',
        html`<select name="code"><option>VALIDATION_FAILURE</option><option>NOT_FOUND</option></select>`,
        'refusal',
      )}
      ${field('of the kind', html`<select name="status"><option>500</option><option>404</option></select>`, 'fault')}
      ${field('by milliseconds', html`<input type="number" name="ms" value="3000" min="0" step="500">`, 'delay')}
      <button>Set</button>
    </form>
    <ul id="set" data-live>${failures(world)}</ul>
    <form action="/sandbox/failure/release"><button>Let held answers go</button></form>
  </section>

  <section aria-labelledby="tries">
    <h2 id="tries">Worth a try in the app</h2>
    ${tries.map(
      ([title, rows]) => html`
    <h3>${title}</h3>
    <dl>${rows.map(([type, effect]) => html`<div><dt>${type}</dt><dd>${effect}</dd></div>`)}</dl>`,
    )}
  </section>

  <section aria-labelledby="bulk">
    <h2 id="bulk">Fill it up</h2>
    <p>Alex gets a great many of them, to see whether long lists stay quick.</p>
    <form action="/sandbox/fill" class="chips">
      <button name="appointments" value="1000">1,000 appointments</button>
      <button name="connections" value="1000">1,000 contacts</button>
      <button name="messages" value="5000">5,000 messages from Jonah</button>
    </form>
  </section>

  <section aria-labelledby="reset">
    <h2 id="reset">Start over</h2>
    <p>Puts everything back to how it was in the beginning.</p>
    <form action="/sandbox/reset" class="chips"><button>Restore everything</button></form>
  </section>
</main>

<aside aria-label="The app">
  <div class="phone"><iframe name="app" title="Orvanta" src="/" loading="lazy" allow="camera; microphone; clipboard-write"></iframe></div>
  <a href="/" target="app-alone" class="alone">Open in a tab of its own</a>
</aside>
<p id="status" role="status"></p>
</body>
</html>`.text;
