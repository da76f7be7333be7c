/*
 * Checks which titles toggle leaves selected after a tap, with ordinary and exclusive choices.
 */
import { toggle } from './ChoiceList';

const work = { title: 'Work' };
const family = { title: 'Family' };
/**
 * Two exclusive choices are needed to show that one takes back the other.
 */
const none = { title: 'None of these', exclusive: true };
const all = { title: 'All of these', exclusive: true };

// Work is tapped after Family and still comes first, as the result follows the list and not the
// taps.
it.each([
  { selected: [], tapped: family, after: ['Family'] },
  { selected: ['Family'], tapped: work, after: ['Work', 'Family'] },
  { selected: ['Work', 'Family'], tapped: work, after: ['Family'] },
  { selected: ['Work', 'Family'], tapped: none, after: ['None of these'] },
  { selected: ['None of these'], tapped: work, after: ['Work'] },
  { selected: ['None of these'], tapped: all, after: ['All of these'] },
  { selected: ['None of these'], tapped: none, after: [] },
])('selects $after after a tap on $tapped.title with $selected', ({ selected, tapped, after }) => {
  expect(toggle([work, family, none, all], selected, tapped)).toEqual(after);
});
