import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CommonSegmentHeader } from './CommonSegmentHeader';
import { SliderSearch } from './SliderSearch';

const segments = ['pending', 'current', 'past'].map((segmentId) => ({ segmentId, title: segmentId }));

test('segments report every selection, also those from outside', async () => {
  const told: string[] = [];
  let select = (_: string) => {};
  const header = (count: number, name: string) => (
    <CommonSegmentHeader
      segments={segments.slice(0, count)}
      segmentChanged={(id) => told.push(`${name} ${id}`)}
      setTabControl={(setActiveTab) => {
        told.push('handed out');
        select = setActiveTab;
      }}
    />
  );
  const { rerender } = await render(header(3, 'a'));
  await fireEvent.press(screen.getByRole('tab', { name: 'past' }));
  await fireEvent.press(screen.getByRole('tab', { name: 'past' }));
  expect(told.splice(0)).toEqual(['a pending', 'handed out', 'a past']);

  await rerender(header(3, 'b'));
  await act(() => select('current'));
  expect(screen.getByRole('tab', { name: 'current' })).toBeSelected();
  await rerender(header(2, 'b'));
  await rerender(header(3, 'b'));
  expect(told).toEqual(['b current', 'b pending']);
  expect(screen.getByRole('tab', { name: 'pending' })).toBeSelected();
});

test('a search hands on what it finds, in a list loaded anew too, and everything when it ends', async () => {
  const propagate = jest.fn();
  const listItems = ['Therapy', 'Coaching'];
  const options = {
    screenTitle: 'Services',
    listItems,
    filter: (items: string[], text: string) => items.filter((item) => item.includes(text)),
  };
  const { rerender } = await render(<SliderSearch options={options} propagate={propagate} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  expect(propagate).toHaveBeenLastCalledWith(listItems);
  await fireEvent.changeText(screen.getByTestId('search-field'), 'Coa');
  expect(propagate).toHaveBeenLastCalledWith(['Coaching']);
  const calls = propagate.mock.calls.length;
  await rerender(<SliderSearch options={{ ...options, listItems: [...listItems] }} propagate={propagate} />);
  expect(propagate).toHaveBeenCalledTimes(calls); // an owner that makes its list anew for every drawing never ends otherwise
  const reloaded = [...listItems, 'Coaching for two'];
  await rerender(<SliderSearch options={{ ...options, listItems: reloaded }} propagate={propagate} />);
  expect(propagate).toHaveBeenLastCalledWith(['Coaching', 'Coaching for two']);
  await fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(propagate).toHaveBeenLastCalledWith(reloaded);
  expect(screen.getByText('Services')).toBeVisible();
});
