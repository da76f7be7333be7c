import { html } from '../control/html.ts';
import { frame } from './frame.ts';

export const privacyPage = frame(
  'Privacy',
  html`
<h1>Your privacy</h1>
<p class="notice">This Orvanta runs on one computer, with people who are made up. What you enter stays in that computer’s
  memory and is forgotten when it starts again.</p>

<h2>What we ask for</h2>
<p>A nickname and an email address, so that you can sign in. Your profile also needs your date of birth; all its other
  fields are up to you.</p>
<p>Your answers, your chats, your appointments and your payments are kept so that you find them again, and so that your
  care team can look after you.</p>

<h2>Who sees what</h2>
<p>Your care team sees your profile. For every other provider you decide, and you can change your mind.</p>
<p>Other members see your nickname and your picture. In an anonymous group you have another name.</p>
<p>Your card number goes to the card service alone. We keep the last four digits, so that you can tell your cards
  apart.</p>

<h2>What is up to you</h2>
<p>Correct your details whenever you like. Switch notifications off one by one. Say no to having your sessions
  analyzed. Delete your account: it closes at once, and you are signed out everywhere.</p>

<h2>Questions?</h2>
<p>Ask your care team in the app. They are glad to explain.</p>`,
);
