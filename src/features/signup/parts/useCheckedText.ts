import { useState } from 'react';

/** An answer of a fixed form, without blanks around it. Leaving the field checks it, and so does `check`, which tells. */
export function useCheckedText(pattern: RegExp) {
  const [value, setValue] = useState('');
  const [hasError, setHasError] = useState<boolean | null>(null);
  const [hasFocus, setHasFocus] = useState(false);

  const changeText = (text: string) => {
    setValue(text.trim());
    setHasError(null);
  };

  const check = () => {
    const isWrong = !pattern.test(value);
    setHasFocus(false);
    setHasError(isWrong);
    return !isWrong;
  };

  const clearText = () => changeText('');
  const focus = () => setHasFocus(true);
  return { check, field: { value, hasError, hasFocus, changeText, clearText, focus, blur: check } };
}
