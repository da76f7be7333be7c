import { fireEvent, render, screen } from '@testing-library/react-native';
import { colors } from '../../styles/colors';
import { DateField } from './DateField';
import { DropDownInputField } from './DropDownInputField';
import { FloatingInputField } from './FloatingInputField';
import { ToggleSwitch } from './ToggleSwitch';

test.each([
  { flags: {}, label: 'Your Email', color: colors.lowContrast },
  { flags: { value: 'a' }, label: 'Your Email', color: colors.highContrast },
  { flags: { hasError: true }, label: 'Invalid Email', color: colors.errorText },
  { flags: { hasError: true, value: 'a' }, label: 'Invalid Email', color: colors.highContrast },
  { flags: { hasError: true }, isFilledIn: true, label: 'Invalid Email', color: colors.primaryText },
  { flags: { hasError: false }, label: 'Your Email', color: colors.lowContrast },
])('the label of a field with $flags', async ({ flags, isFilledIn, label, color }) => {
  await render(<FloatingInputField labelText="Your Email" labelErrorText="Invalid Email" {...flags} />);
  if (isFilledIn) await fireEvent(screen.getByLabelText(/^Your Email/), 'focus');
  expect(screen.getByText(label, { includeHiddenElements: true })).toHaveStyle({ color });
  expect(screen.getByLabelText(/^Your Email/)).toBeVisible();
});

test('a telephone number that was copied counts as if it had been typed', async () => {
  const changeText = jest.fn();
  await render(<FloatingInputField labelText="Phone Number" keyboardType="phone-pad" changeText={changeText} />);
  await fireEvent.changeText(screen.getByLabelText('Phone Number'), '\u202a(212) 555\u20110199\u202c');
  expect(changeText).toHaveBeenCalledWith('(212) 555-0199');
});

test('the clear control shows while the field has the focus, unless it may have no icon', async () => {
  const clearText = jest.fn();
  const { rerender } = await render(<FloatingInputField labelText="Name" clearText={clearText} />);
  const clear = () => screen.queryByRole('button', { name: 'Clear' });
  expect(clear()).toBeNull();
  await fireEvent(screen.getByLabelText('Name'), 'focus');
  await fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(clearText).toHaveBeenCalled();
  await rerender(<FloatingInputField labelText="Name" clearText={clearText} noIcon />);
  expect(clear()).toBeNull();
  await rerender(<FloatingInputField labelText="Name" clearText={clearText} />);
  await fireEvent(screen.getByLabelText('Name'), 'blur');
  expect(clear()).toBeNull();
});

test.each([
  { label: 'Select your state', first: 'None' },
  { label: undefined, first: 'State' },
])('a drop-down with the label $label begins with $first, which is no choice', async ({ label, first }) => {
  const onChange = jest.fn();
  const options = [{ name: 'AK', value: 'Alaska' }];
  const field = (value: string) => (
    <DropDownInputField label={label} type="State" options={options} keyValuePair value={value} onChange={onChange} />
  );
  const pick = async (newValue: string) => {
    await fireEvent.press(screen.getByRole('combobox', { name: label ?? 'State' }));
    const wheel = screen.getAllByLabelText(label ?? 'State').at(-1);
    if (wheel) await fireEvent(wheel, 'change', { nativeEvent: { newValue, newIndex: newValue ? 1 : 0 } });
    await fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  };
  const shown = (text: string) => screen.getByText(text, { includeHiddenElements: true });

  const { rerender } = await render(field(''));
  expect(shown(first)).toBeTruthy();
  await pick('AK');
  expect(onChange).toHaveBeenLastCalledWith('AK', 'State');
  await rerender(field('AK'));
  expect(shown('Alaska')).toBeTruthy();
  await pick('');
  expect(onChange).toHaveBeenLastCalledWith('', 'State');
});

test('a date counts once it is confirmed', async () => {
  const onChange = jest.fn();
  await render(<DateField labelText="Date of Birth" value="1990-03-07" onChange={onChange} />);
  const turn = async (then: string) => {
    await fireEvent.press(screen.getByRole('button', { name: 'Date of Birth' }));
    const timestamp = new Date(1991, 3, 18).getTime();
    const wheels = screen.getAllByLabelText('Date of Birth').at(-1);
    if (wheels) await fireEvent(wheels, 'change', { nativeEvent: { timestamp } });
    await fireEvent.press(screen.getByRole('button', { name: then }));
  };
  await turn('Cancel');
  expect(onChange).not.toHaveBeenCalled();
  await turn('Confirm');
  expect(onChange).toHaveBeenCalledWith('1991-04-18');
});

test('a switch shows what it is told', async () => {
  const onPress = jest.fn();
  const { rerender } = await render(<ToggleSwitch label="Texts" onPress={onPress} />);
  const control = () => screen.getByRole('switch', { name: 'Texts' });
  await fireEvent.press(control());
  expect(onPress).toHaveBeenCalled();
  expect(control()).not.toBeChecked();
  await rerender(<ToggleSwitch label="Texts" switchOn />);
  expect(control()).toBeChecked();
});
