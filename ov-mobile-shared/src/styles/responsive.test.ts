import { Dimensions } from 'react-native';
import { responsive } from './responsive';

test.each([
  [415, { height: 64, margin: 8 }, { fontSize: 17 }],
  [414, { height: 64, margin: 8 }, { fontSize: 15 }],
  [375, { height: 60, margin: 4 }, { fontSize: 15 }],
  [320, { height: 54, margin: 4 }, { fontSize: 13 }],
])('in a window %i wide', (width, button, text) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: 2, fontScale: 1 });
  const table = responsive(
    { button: { height: 64, margin: 8 }, text: { fontSize: 17 } },
    [414, { text: { fontSize: 15 } }],
    [375, { button: { height: 60, margin: 4 } }],
    [320, { button: { height: 54 }, text: { fontSize: 13 } }],
  );
  expect(table).toEqual({ button, text });
});
