import { CommonTextArea } from '../fields/CommonTextArea';

interface FeedbackBoxProps {
  value: string;
  onChange: (text: string) => void;
  label: string;
  placeholder: string;
  autoFocus?: boolean;
  testId?: string;
}

/** What somebody writes for a provider's page. It never begins with blanks. */
export function FeedbackBox({ value, onChange, label, placeholder, autoFocus, testId }: FeedbackBoxProps) {
  return (
    <CommonTextArea
      label={label}
      placeholderText={placeholder}
      multiline
      numberOfLines={3}
      autoFocus={autoFocus}
      testId={testId}
      value={value}
      onChangeText={(text) => onChange(value ? text : text.trim())}
    />
  );
}
