// How much of the app's code has run by when. It is what a start on a phone takes longest for.
import { drawn, textOf } from './native/tree.ts';

let count = 0;
const milestones: [name: string, modules: number][] = [];

/** Lets each module of a bundle say that it runs. The lines stay where they are. */
export function countModules(code: string) {
  Object.assign(globalThis, { __moduleRuns: () => void count++ });
  return code.replace(/^__d\(function \([^)]*\) \{/gm, '$&__moduleRuns();');
}

/** Notes how many have run when something was reached for the first time. */
export function reach(name: string) {
  if (!milestones.some(([known]) => known === name)) milestones.push([name, count]);
}

export function noteFrame() {
  if (drawn().length === 0) return;
  reach('first frame');
  if (milestones.length < 2 && drawn().some(textOf)) reach('first words');
}

export const summary = () => milestones.map(([name, modules]) => `${name} ${modules}`).join(', ');
