import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '../../styles/colors';
import { mediaTexts } from '../../styles/text';
import type { PlatformDatePickerProps } from './PlatformDatePicker';

/** The browser's own field. It shows while it has the focus, so that a date can be typed as well. */
export function PlatformDatePicker(props: PlatformDatePickerProps) {
  const { ref, name, value, latest, onChange, onFocus, onBlur, submitEditing, style } = props;
  const input = useRef<HTMLInputElement>(null);
  const [typed, setTyped] = useState<string>();
  const hasFocus = typed !== undefined;
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }));
  return (
    <input
      ref={input}
      type="date"
      aria-label={name}
      // While a year is being typed it passes through the first millennium.
      min="1000-01-01"
      max={latest}
      value={typed ?? value}
      onChange={({ target }) => {
        setTyped(target.value);
        onChange(target.validity.valid ? target.value : '');
      }}
      onClick={() => input.current?.showPicker()}
      onKeyDown={({ key }) => key === 'Enter' && submitEditing?.()}
      onFocus={() => {
        setTyped(value);
        onFocus();
      }}
      onBlur={() => {
        setTyped(undefined);
        onBlur();
      }}
      style={{ ...(StyleSheet.flatten(style) as object), ...look, opacity: hasFocus ? 1 : 0 }}
    />
  );
}

const look = {
  width: '100%',
  boxSizing: 'border-box',
  padding: '26px 16px 6px',
  border: 0,
  outline: 'none',
  background: colors.white,
  backgroundClip: 'content-box',
  fontFamily: mediaTexts.manropeRegular.fontFamily,
  fontSize: mediaTexts.inputText.fontSize,
  color: colors.highContrast,
} as const;
