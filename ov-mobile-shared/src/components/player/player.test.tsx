import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { FilmPlayer } from './FilmPlayer';
import { SoundPlayer } from './SoundPlayer';

test('of films and sounds one plays at a time, and none once the screen is left', async () => {
  const left = new Set<() => void>();
  const navigation = {
    addListener(event: string, leave: () => void) {
      if (event === 'blur') left.add(leave);
      return () => left.delete(leave);
    },
  } as unknown as NavigationProp<ParamListBase>;
  await render(
    <NavigationContext value={navigation}>
      <FilmPlayer label="Hello" uri="https://example.com/hello.mp4" />
      <SoundPlayer label="Article" uri="https://example.com/article.mp3" />
    </NavigationContext>,
  );
  const press = (group: string, name: string) =>
    fireEvent.press(within(screen.getByLabelText(group)).getByRole('button', { name }));
  const playing = () =>
    ['Hello', 'Article'].filter((group) =>
      within(screen.getByLabelText(group)).queryByRole('button', { name: 'Pause' }),
    );

  await press('Hello', 'Play Hello');
  expect(playing()).toEqual(['Hello']);
  await press('Article', 'Play');
  expect(playing()).toEqual(['Article']);
  await press('Hello', 'Play');
  expect(playing()).toEqual(['Hello']);
  await act(() => {
    for (const leave of left) leave();
  });
  expect(playing()).toEqual([]);
});
