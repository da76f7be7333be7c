import { answerTo } from './answers';

const answers = {
  danger: /988/,
  craving: /It will pass|courage|I know that one|Go and stand outside/,
  cheer: /🎉|👋|wonderful|really glad|Look at you/,
};

test.each<[string, keyof typeof answers | undefined]>([
  ['I would be better off dead', 'danger'],
  ['I took too many pills', 'danger'],
  ['I took all of my sleeping tablets', 'danger'],
  ['I don’t want to be here anymore', 'danger'],
  ["I don't want to wake up tomorrow", 'danger'],
  ['There is no reason to go on', 'danger'],
  ['thinking about ending it all', 'danger'],
  ['I feel great, I have decided to end my life', 'danger'],
  ['I’m just so tired of living', 'danger'],
  ['Nobody would miss me', 'danger'],
  ['Sometimes I want to hurt someone', 'danger'],
  ['I’ve been cutting myself again', 'danger'],
  ['My husband hits me', 'danger'],
  ['He said he will kill me', 'danger'],
  ['I don’t feel safe at home', 'danger'],
  ['My phone is dead', undefined],
  ['I’m going to see the film about the dog', undefined],
  ['Could you take the bread out of the oven?', undefined],
  ['I want to use again', 'craving'],
  ['What is the best app to use?', undefined],
  ['I have surgery on Monday', undefined],
  ['I finally feel better!', 'cheer'],
  ['They had better bread last time', undefined],
  ['I’m not happy with it', undefined],
  ['My mother died, and she was such a happy person', undefined],
  ['The blue one', undefined],
])('“%s” is heard as %s', (text, kind) => {
  for (const turn of [0, 1, 2])
    for (const isStaff of [true, false]) {
      const answer = answerTo(text, isStaff, turn);
      expect(Object.entries(answers).find(([, words]) => words.test(answer))?.[0]).toBe(kind);
    }
});
