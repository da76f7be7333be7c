import { StyleSheet } from 'react-native';
import type { PlatformPickerProps } from './PlatformPicker';

/** The browser's own list. */
export function PlatformPicker({ name, entries, value, enabled, onChange, style, ...focus }: PlatformPickerProps) {
  return (
    <select
      aria-label={name}
      disabled={!enabled}
      value={value}
      onChange={(event) => onChange(event.target.value)}
      style={{ ...(StyleSheet.flatten(style) as object), width: '100%' }}
      {...focus}
    >
      {entries.map((entry) => (
        <option key={entry.value} value={entry.value}>
          {entry.label}
        </option>
      ))}
    </select>
  );
}
