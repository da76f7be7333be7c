// What has been written before the sandbox starts. One line is one message, "who: text"; an empty line is a day's
// pause, and a name in brackets a file. The last line was written so many hours ago.

import { careTeamChannel, channelOf, groupIds, oldContacts } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';

export interface Talk {
  hoursAgo: number;
  lines: string;
  /** How many of the last messages Alex has not read yet. */
  unread?: number;
}

const withAlex = (id: Id) => channelOf('alex', id);

/** The last words of chats that are put away. */
const farewells = [
  'It was good to work with you, Alex. You know where to find me.',
  'The plan is yours now. Keep what works.',
  'I’m moving in with my sister! New start, same me.',
  'Thanks for the walks.',
  'I made it to a year. Half of it is yours.',
  'My phone is broken, I’m writing from the library.',
  'See you in the autumn.',
  'The soup recipe is in your mailbox.',
  'I’m off the app for a while. I’m well, don’t worry.',
  'You were the first one who asked twice.',
  'Take care of yourself, kid.',
];

export const talks: Record<Id, Talk> = {
  ...Object.fromEntries(
    oldContacts.map(({ id }, n) => [withAlex(id), { hoursAgo: 24 * (150 + 13 * n), lines: `${id}: ${farewells[n]}` }]),
  ),
  [withAlex('maya-okafor')]: {
    hoursAgo: 1.2,
    unread: 2,
    lines: `
maya-okafor: Hi Alex, good to meet you today. I have sent you the breathing exercise we spoke of.
alex: Thank you! I tried it on the bus. Nobody noticed.
maya-okafor: That is the best thing about it.

alex: Small victory: I slept until six.
maya-okafor: Six! After weeks of four o’clock. What was different?
alex: I left the phone in the kitchen. You were right.
maya-okafor: You did it, I only mentioned it.

alex: I have written down the worries as we said. There are eleven.
maya-okafor: Bring the list on our next call. We start with the smallest one.
maya-okafor: And be kind to yourself until then. Eleven is a lot to carry around.`,
  },

  [withAlex('daniel-reyes')]: {
    hoursAgo: 20,
    lines: `
alex: Is it all right to take the tablets with breakfast?
daniel-reyes: Yes, with breakfast is fine. Here is a page to write down how you feel along the way.
daniel-reyes: [toolbox.pdf]
alex: Printed and on the fridge.
alex: [fridge-calendar.png]
daniel-reyes: Exemplary! And a short film for waiting rooms, if you ever feel nervous in mine.
daniel-reyes: [hello.mp4]
alex: That dog is better than any magazine.`,
  },

  [withAlex('tomasz-nowak')]: { hoursAgo: 0, lines: '' },

  [withAlex('leila-haddad')]: {
    hoursAgo: 74,
    lines: `
leila-haddad: Welcome, Alex! I am your matchmaker. Tell me a little about what you are looking for.
alex: Someone who does not talk to me as if I were made of glass.
leila-haddad: Then you should meet Maya. She is warm, and she asks good questions.

leila-haddad: How was the first session?
alex: She asked good questions.
leila-haddad: I am so glad. I am here if anything changes.`,
  },
  [withAlex('owen-carter')]: {
    hoursAgo: 130,
    lines: `
owen-carter: Hey Alex, a few of us start a walking group. Everybody on their own street, all on the phone together.
alex: That is odd and wonderful. Can I help?
owen-carter: I hoped you would ask. Would you like to run it?`,
  },

  [withAlex('jonah')]: {
    hoursAgo: 5,
    lines: `
jonah: Hey, it’s Jonah from the Sunday group. You said something about bread?
alex: Oh no. Once I start, I don’t stop.
jonah: Good. I need a hobby that takes up evenings.
alex: Then sourdough is perfect. It takes up evenings, mornings and the fridge.
jonah: Does it need a name? Someone told me it needs a name.
alex: Mine is called Doughlas.
jonah: I’m out.
jonah: No, wait. I’m in.

alex: Left a jar of Doughlas at the front desk for you. Feed him flour and water once a day.
jonah: I have never been responsible for anything so small.
alex: He forgives a lot.
jonah: How do I know he’s well?
alex: He doubles. Put a rubber band around the jar where he starts.

jonah: HE DOUBLED
alex: 🎉
jonah: I told the man at the gas station. He didn’t care at all.
alex: I care. How was yesterday otherwise?
jonah: Friday, you know. The old crowd wrote. I said I had to feed Doughlas.
alex: Best excuse I’ve ever heard.
jonah: It wasn’t even a lie.

jonah: First loaf is out. It’s flat.
alex: Flat is a shape. How does it taste?
jonah: Like a proud brick.
alex: Toast it. Everything is good toasted.
jonah: You’re right. It’s good toasted.
alex: Next time let it rest longer. It needs more time than you think.
jonah: Don’t we all.

alex: Rough day here. Nothing happened, it’s just heavy.
jonah: Want to talk, or want to be distracted?
alex: Distracted, please.
jonah: OK. My neighbor has a parrot, and it has learned my ringtone.
alex: No.
jonah: I’ve missed four calls and answered a bird twice.
alex: I’m laughing on the bus.
jonah: Mission accomplished. Walk later?
alex: Yes. Six, at the corner.

alex: Thank you for yesterday. It really helped.
jonah: You did the same for me in March. You just don’t remember, because for you it was normal.
alex: What did I do?
jonah: You asked how I was and then waited for the answer.

jonah: Ninety days today.
alex: NINETY! Jonah!
jonah: I wasn’t sure I’d tell anyone.
alex: I’m so happy you told me. How does it feel?
jonah: Quiet. In a good way.
alex: We have to do something. Cake?
jonah: Bread.
alex: Of course, bread.

jonah: Are you coming on Sunday?
alex: Yes, and I’ll bring the seeded one.
jonah: Rosa asks whether it’s vegan.
alex: It’s flour, water, salt and patience.
jonah: She says she has no patience, but she’ll eat it.
alex: 😄
jonah: Kwame is bringing tea. I think we are becoming a bakery.
alex: There are worse things to become.
jonah: True. We’ve both tried some.
alex: See you on Sunday, three o’clock?
jonah: Three o’clock. I’ll bring the butter.
jonah: Doughlas says hi.`,
  },
  [withAlex('rosa')]: {
    hoursAgo: 29,
    lines: `
rosa: Did you also cry in the last five minutes of the film, or was that only me?
alex: The last twenty.
rosa: Good. I mean, not good. You know.`,
  },
  [withAlex('mei-lin')]: {
    hoursAgo: 52,
    lines: `
alex: Walkers at six today, even if it rains?
mei-lin: Especially if it rains. I have new boots.`,
  },
  [withAlex('amara')]: {
    hoursAgo: 97,
    lines: `
amara: I’ve put the book in your mailbox. Chapter four is the one.
alex: You can’t say that and not tell me why.
amara: Chapter four. 🤐`,
  },
  [withAlex('theo')]: {
    hoursAgo: 170,
    lines: `
theo: First time I said my name aloud in a group today.
alex: I heard it. It sounded good.`,
  },
  [withAlex('hannah')]: {
    hoursAgo: 210,
    lines: `
hannah: The baby slept five hours. FIVE.
alex: That’s nearly a vacation.`,
  },
  [withAlex('kwame')]: {
    hoursAgo: 260,
    lines: `
kwame: If you ever need a lift to a session, I have a car and bad music.
alex: I’ll take both.`,
  },
  [withAlex('lucia')]: {
    hoursAgo: 330,
    lines: `
lucia: Thank you for the list of things for hard days. I’ve added “call Lucia’s aunt”.
alex: Everybody should have an aunt on the list.`,
  },
  [withAlex('sam')]: {
    hoursAgo: 40,
    lines: `
sam: Hi, Owen said I could ask you about Kelvo. Is it worth it?
alex: Yes. Take the questions slowly, nobody checks the clock.
sam: I’m at “what do you enjoy”. That’s harder than it should be.
alex: I know. I wrote “bread” and it went on from there.`,
  },

  [careTeamChannel('alex')]: {
    hoursAgo: 26,
    lines: `
admin: Ines Laurent joined your care team.
ines-laurent: Hello everybody! Hello Alex!
ruth-alvarez: Welcome, Ines. Alex, everyone you have allowed to help you is in here. You only have to tell things once.
alex: That alone makes me feel better.
maya-okafor: Then it has done its job already.`,
  },
  [withAlex('ruth-alvarez')]: {
    hoursAgo: 150,
    lines: `
ruth-alvarez: Your referral has arrived, so there is nothing left for you to do.
alex: My favorite kind of message.`,
  },
  [withAlex('helen-brandt')]: {
    hoursAgo: 400,
    lines: `
helen-brandt: Welcome to Orvanta! If something in the app doesn’t work, write to me here.`,
  },
  [withAlex('marcus-lee')]: {
    hoursAgo: 290,
    lines: `
alex: I think I was charged twice in May.
marcus-lee: You were, and I am sorry. It is back in your wallet.`,
  },

  [channelOf('sam', 'priya-raman')]: {
    hoursAgo: 70,
    lines: `
priya-raman: Hello Sam. Take your time with the first questions. We’ll look at them together next week.
sam: Thank you. It’s good to know that someone will.`,
  },
  [channelOf('sam', 'leila-haddad')]: {
    hoursAgo: 300,
    lines: `
leila-haddad: Welcome, Sam! I am your matchmaker. Write to me whenever something is unclear.`,
  },
  [channelOf('bo', 'ruth-alvarez')]: {
    hoursAgo: 190,
    lines: `
ruth-alvarez: Hi Bo, booking is switched off for you at the moment. Write to me, and we will sort it out together.`,
  },

  [groupIds.soberSundays]: {
    hoursAgo: 3,
    lines: `
rosa: Who else finds four in the afternoon the longest hour of the week?
kwame: Me. That’s why I bring tea at half past three.

maya-okafor: See you on Sunday. Bring something that made you smile this week.
jonah: Alex is bringing bread. Does that count?
amara: It counts.`,
  },
  [groupIds.quietCourage]: {
    hoursAgo: 60,
    lines: `
ines-laurent: Nobody has to speak here. Reading along is taking part.
lucia: I’ve been reading along for three weeks. Hello.
hannah: Hello. I’m glad you’re here.`,
  },
  [groupIds.eveningWalkers]: {
    hoursAgo: 23,
    lines: `
alex: Shoes on, phones charged. See you at six!
kwame: I’m walking past a bakery. This is a test.`,
  },
};
