// What contacts write back. A text is looked through for what it speaks of, first match first.

type Answers = readonly [string, ...string[]];
interface Subject {
  mentions: RegExp;
  /** Providers and staff write to a member, other members to one of their own. */
  staff: Answers;
  peer: Answers;
}

/** Somebody in danger gets this, whoever is asked. */
const DANGER =
  'I’m so glad you told me. You don’t have to get through this alone. Please call or text 988 now, day or night, or 911 if you are in danger. Is someone with you?';

const subjects: Subject[] = [
  {
    mentions: /suicid|kill myself|end my life|want to die|hurt myself|harm myself/i,
    staff: [DANGER],
    peer: [DANGER],
  },
  {
    mentions: /crav|urge|relaps|slip|a drink|drinking|to use\b/i,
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
    mentions: /sleep|slept|awake|tired|exhaust|nightmare/i,
    staff: [
      'Short nights make everything heavier. Be gentle with today, and let’s talk about your evenings next time.',
      'Thank you for noticing it. Could you write down for a few days when you get up? That tells us a lot.',
    ],
    peer: [
      'Same here. Three o’clock club. 🌙',
      'Put your feet up today if you can. The dishes will wait, they’re very good at it.',
    ],
  },
  {
    mentions:
      /\b(sad|hard|bad|awful|lonely|alone|anxious|anxiety|worr\w*|scared|afraid|stress\w*|cry\w*|overwhelm\w*|panic\w*|rough|depress\w*)\b/i,
    staff: [
      'That sounds heavy. Thank you for not keeping it to yourself. What would make the next hour a little easier?',
      'I’m sorry that today is like this. You don’t have to solve it now. I’m reading along.',
      'That makes sense to me, with all that you’re carrying. Have you had something to eat and drink?',
    ],
    peer: [
      'Oh no. Do you want to talk, or shall I tell you something silly?',
      'I’m sorry. That’s a lot. I’m here, and I’ve got time.',
      'Sending you a very slow hug.',
    ],
  },
  {
    mentions: /\b(thank\w*|thx)\b/i,
    staff: ['You’re very welcome.', 'Of course. That’s what I’m here for.'],
    peer: ['Anytime!', 'You’d do the same for me. You have, in fact.'],
  },
  {
    mentions: /\b(good night|bye|see you|talk later|take care)\b/i,
    staff: ['Take good care of yourself until then.', 'See you soon. Write if something comes up.'],
    peer: ['See you! 👋', 'Sleep well, when it’s time.'],
  },
  {
    mentions: /\b(great|better|happy|proud|made it|did it|won|finally|yay|good news|excited)\b/i,
    staff: [
      'That’s wonderful to read! What did you do to make it happen?',
      'I’m really glad. Keep this message for a harder day.',
    ],
    peer: ['YES! 🎉', 'Look at you! That’s made my day.'],
  },
  {
    mentions: /\b(appointment|session|reschedule|book|tomorrow|today|monday|tuesday|wednesday|thursday|friday)\b/i,
    staff: [
      'You’ll find my free times under Appointments. If none of them suits you, tell me and we’ll find one.',
      'Good that you’re planning it. I’ll be there.',
    ],
    peer: ['That works for me. Same place?', 'I’ll put it in my calendar, otherwise it doesn’t exist.'],
  },
  {
    mentions: /^\s*(hi|hello|hey|good (morning|afternoon|evening))\b/i,
    staff: [
      'Hello! Good to hear from you. How has your day been so far?',
      'Hi! I’m glad you write. What’s on your mind?',
    ],
    peer: ['Hey you! How’s it going?', 'Hi! I was just thinking of you.'],
  },
  {
    mentions: /\?/,
    staff: [
      'Good question. Let me think about it, and we’ll look at it together next time.',
      'Yes, gladly. Tell me a little more, so that I get it right.',
    ],
    peer: ['Hmm, good question. What does your gut say?', 'Honestly? I’d say yes.'],
  },
  {
    mentions: /./s,
    staff: [
      'Thank you for telling me. How does it feel to write it down?',
      'I understand. Take your time, there’s no hurry.',
      'I’m glad you’re keeping me posted.',
    ],
    peer: ['I hear you.', 'Tell me more!', 'That’s so you. 😊'],
  },
];

/** A fitting answer; `turn` picks among several, so that nobody says the same thing twice in a row. */
export function answerTo(text: string, isStaff: boolean, turn: number): string {
  const answers = subjects.find(({ mentions }) => mentions.test(text))?.[isStaff ? 'staff' : 'peer'] ?? ['…'];
  return answers[turn % answers.length] ?? answers[0];
}

export const answerToFile = (isStaff: boolean) =>
  isStaff ? 'Thank you for showing me. I’ll have a good look at it.' : 'Oh, nice! Thanks for sharing. 😊';
