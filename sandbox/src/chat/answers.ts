// What contacts write back. A text is looked through for what it speaks of, first match first.

import type { PathChoice } from 'ov-mobile-shared/src/api/records.ts';

type Answers = readonly [string, ...string[]];
interface Subject {
  mentions: RegExp | RegExp[];
  /** "I'm not happy" doesn't speak of it. */
  isGoodNews?: true;
  /** Providers and staff write to a member, other members to one of their own. */
  staff: Answers;
  peer: Answers;
}

/** Somebody in danger gets one of these, whoever is asked. */
const WITH_YOU =
  'I’m so glad you told me. You don’t have to get through this alone. Please call or text 988 now, day or night, or 911 if you are in danger. Is someone with you?';
const NOT_YOUR_FAULT =
  'I’m so sorry. Nobody may do that to you, and it’s not your fault. If you are in danger now, please call 911. At 988 somebody listens day and night. Can you get to a safe place?';

/** Rather once too often than once too rarely. */
const harmToOneself = [
  /suicid|self.?harm|overdos|unaliv|\bod(['’]?d)?\b/i,
  /\b(kill|killing|hurt|hurting|harm|harming|cut|cutting|hang|hanging|shoot|shooting|drown|drowning) (myself|me)\b/i,
  /\b(end|ending) (it all|everything)\b|\b(end|ending|take|taking|took) my (own )?life\b/i,
  /\b(want|wanna|wish|ready|going|rather|better|should|could|might|feel like|think\w* (of|about))( [\w’']+){0,4} (die|dying|dead|disappear)\b/i,
  /\b(better off|easier|happier) without me\b|\bdeserve to (die|live)\b/i,
  /\b(no|any|not a) (reason|point)\b[^.!?]*\b(live|living|alive|go on|going on)\b|\bnot worth living\b/i,
  /(n['’]?t|\bnot|\bnever|\bno longer) (want |wanna |wish |have )?(to )?(live|be here|be alive|exist|wake up|go on|be around)\b(?! (in|with|near|at)\b)/i,
  /\b(too many|all (of )?(my|the|those)|(whole|entire) (bottle|box|pack|packet)( of)?( my| the)?) (\w+ )?(pills?|tablets?|meds|medication|painkillers|sleeping)\b/i,
  /\bcan['’]?t (go on|(do|take) (it|this) any ?more|live like this)\b|\b(done with|tired of|sick of|had enough of) (life|living|being alive|existing)\b/i,
  /\bwant (it|this|everything) (all )?to (end|be over)\b|\b(nobody|no one|no-one) (would|will) (miss me|notice|care)\b/i,
  /\ba burden (to|on|for)\b|\bjump(ing)? (off|from|in front of|out of) (a |the )?(bridge|roof|building|train|window|balcony)\b|\bmy wrists\b/i,
  /\b(want|going|wanna|could|might|urge)( to)? (hurt|kill|harm|shoot|stab) (someone|somebody|him|her|them|everyone|people|my)\b/i,
  /\bgoodbye (everyone|everybody|forever|to (everyone|everybody|all))\b/i,
];
const harmByOthers = [
  /\b(hits?(?! me hard)|hitting|beats?|beating|chok\w+|strangl\w+|rap(ed|es|ing)|abus(ed|es|ing)|threaten\w*|attack\w*|punch\w*|kick(s|ed|ing)?|slap\w*|molest\w*|assault\w*|stalk\w*|kills?|shoots?) (me|us|my (kids?|children|son|daughter|baby))\b/i,
  /\b(he|she|they|husband|wife|partner|boyfriend|girlfriend|father|mother|dad|mom|brother|sister|somebody|someone) (\w+ )?(hurts?|hurting) me\b/i,
  /\b(was|been|being|got|get|getting) (raped|abused|beaten|hit|attacked|assaulted|molested|threatened|stalked|stabbed|shot)\b/i,
  /\b(he|she|they|uncle|father|stepfather|dad|brother|boss|coach|husband|partner) (\w+ )?(touch(es|ed)|forc(es|ed)|lock(s|ed)|follows|followed) me\b/i,
  /(\bnot|n['’]t|\bnever) (feel )?safe\b|\bunsafe\b|\bin danger\b|\bdomestic violence\b|\b(scared|afraid|terrified) of (him|her|them|my)\b/i,
];

const subjects: Subject[] = [
  { mentions: harmToOneself, staff: [WITH_YOU], peer: [WITH_YOU] },
  { mentions: harmByOthers, staff: [NOT_YOUR_FAULT], peer: [NOT_YOUR_FAULT] },
  {
    mentions:
      /\bcrav|\burges?\b|relaps|\b(i|have|had|just) slipped\b|\ba slip\b|\b(need|want|had|have|having|wanna) (a |to )?drink\b|\bdrinking (again|too|so|a lot)|\b(want|need|tempted|going|about|close) to use( again)?\s*([.!,]|$)/i,
    staff: [
      'Thank you for telling me while it’s happening. It will pass. Where are you right now, and what could your hands do for ten minutes?',
      'That takes courage to say. Let’s look at it together, without judging. What was the hour before it like?',
    ],
    peer: [
      'I know that one. It always feels as if it will stay, and it never does. Shall I call you?',
      'Go and stand outside for a minute. I’ll keep writing until it’s over.',
    ],
  },
  {
    mentions:
      /\b(died|death|passed away|funeral|cancer|diagnos\w*|hospital|accident|miscarriage|divorc\w*|fired|evicted|broke up|left me|lost (my|our|her|him|them))\b/i,
    staff: [
      'I’m so sorry. That is a lot to carry. Who is with you today?',
      'I’m sorry that this has happened. We can take it slowly. What do you need first?',
    ],
    peer: [
      'I’m so sorry. I don’t have the right words, but I’m here.',
      'Oh no. I’m so sorry. Shall I come by, or call?',
    ],
  },
  {
    mentions:
      /\b(sad|hard|bad|worse|worst|awful|terrible|horrible|miserable|hopeless|unhappy|hate|hurts?|pain|sick|ill|fail\w*|angry|lonely|alone|anxious|anxiety|worr\w*|scared|afraid|stress\w*|cry\w*|cried|overwhelm\w*|panic\w*|rough|depress\w*|can['’]?t (cope|do this|take))\b/i,
    staff: [
      'That sounds heavy. Thank you for not keeping it to yourself. What would make the next hour a little easier?',
      'I’m sorry that today is like this. You don’t have to solve it now. I’m reading along.',
      'That makes sense to me, with all that you’re carrying. Have you had something to eat and drink?',
    ],
    peer: [
      'Oh no. Do you want to talk, or would you like some company without talking?',
      'I’m sorry. That’s a lot. I’m here, and I’ve got time.',
      'Sending you a very slow hug.',
    ],
  },
  {
    isGoodNews: true,
    mentions:
      /\b((feel\w*|felt|slept|sleeping|went|going|doing) (so |much |really |a (bit|little|lot) )?(better|good|great|well)|happy|proud|made it|did it|yay|good news|excited)\b/i,
    staff: [
      'That’s wonderful to read! What did you do to make it happen?',
      'I’m really glad. Keep this message for a harder day.',
    ],
    peer: ['YES! 🎉', 'Look at you! That’s made my day.'],
  },
  {
    mentions:
      /\b(awake|tired|exhaust\w*|nightmares?|insomnia)\b|(n[’']?t|\b(not|no|hardly|little|badly|trouble)) (\w+ )?(sleep\w*|slept)\b|\bslept (badly|poorly)\b/i,
    staff: [
      'Short nights make everything heavier. Be gentle with today, and let’s talk about your evenings next time.',
      'Thank you for noticing it. Could you write down for a few days when you get up? That tells us a lot.',
    ],
    peer: ['Same here. The three o’clock club.', 'Put your feet up today if you can. The dishes will wait.'],
  },
  {
    mentions: /\b(thank\w*|thx)\b/i,
    staff: ['You’re very welcome.', 'Of course. That’s what I’m here for.'],
    peer: ['Anytime!', 'You’d do the same for me. You have, in fact.'],
  },
  {
    mentions: /\b(good night|bye|see you|talk later|take care)\b/i,
    staff: ['Take good care of yourself until then.', 'See you soon. Write if something comes up.'],
    peer: ['See you! 👋', 'Until then. Take care of yourself.'],
  },
  {
    mentions: /\b(appointment|session|reschedul\w*)\b/i,
    staff: [
      'You’ll find my free times under Appointments. If none of them suits you, tell me and we’ll find one.',
      'Thank you for thinking of it. Everything about our next session is under Appointments.',
    ],
    peer: ['Tell me afterwards how it was, if you like.', 'I’ll think of you then.'],
  },
  {
    mentions: /^\W*(hi|hello|hey|good (morning|afternoon|evening))\b[^?]{0,15}$/i,
    staff: [
      'Hello! Good to hear from you. How has your day been so far?',
      'Hi! I’m glad you write. What’s on your mind?',
    ],
    peer: ['Hey you! How’s it going?', 'Hi! I was just thinking of you.'],
  },
  {
    mentions: /\b(how are you|how is it going|how[’']s it going)\b/i,
    staff: ['I’m well, thank you for asking. And you?', 'Thank you, a full day, a good one. How are you?'],
    peer: ['All right, thanks. And you?', 'Getting there. How about you?'],
  },
  {
    mentions: /\?/,
    staff: [
      'Good question. Let me think about it, and we’ll look at it together next time.',
      'I’d like to get this right. Could you tell me a little more?',
    ],
    peer: ['Hmm, good question. What does your gut say?', 'I’m not sure. Let’s think about it together.'],
  },
  {
    mentions: /./s,
    staff: [
      'Thank you for telling me. How does it feel to write it down?',
      'I understand. Take your time, there’s no hurry.',
      'I’m reading along. Tell me more, if you like.',
    ],
    peer: ['I hear you.', 'Tell me more, if you like.', 'I’m here.'],
  },
];

const isDenied = (text: string) => /\b(not|never|no|nothing|hardly|cannot)\b|n['’]t\b/i.test(text);
const speaksOf = (text: string, { mentions, isGoodNews }: Subject) =>
  !(isGoodNews && isDenied(text)) && [mentions].flat().some((words) => words.test(text));

/** A fitting answer; `turn` picks among several, so that nobody says the same thing twice in a row. */
export function answerTo(text: string, isStaff: boolean, turn: number): string {
  const answers = subjects.find((subject) => speaksOf(text, subject))?.[isStaff ? 'staff' : 'peer'] ?? ['…'];
  return answers[turn % answers.length] ?? answers[0];
}

export const answerToFile = (isStaff: boolean) =>
  isStaff ? 'Thank you for showing me. I’ll have a good look at it.' : 'Thanks for showing me.';

/** To somebody new who has asked for an appointment, or to talk, at a time of his choice. */
export function welcomeTo(name: string, path: PathChoice): string {
  const { requestedAppointmentMonth: month, requestedAppointmentDate: day, requestedAppointmentTime: times } = path;
  const wish = path.needAppointment ? 'an appointment' : 'to talk to somebody';
  // "Morning  (9 am - 12 pm)"
  const hours = [times ?? []].flat().join(' or ').toLowerCase().replace(/\s+/g, ' ');
  const when = month ? ` on ${month} ${Number(day)}: ${hours}` : '';
  return `Hello ${name}! You would like ${wish}${when}. Tell me a little about what you are looking for, and we’ll find the right person and time together.`;
}
