import { useState } from 'react';

/** An answer of a fixed form, without blanks around it. Leaving the field checks it, and so does `check`, which tells. */
export function useCheckedText(pattern: RegExp) {
  const [value, setValue] = useState('');
  const [hasError, setHasError] = useState<boolean | null>(null);

  const changeText = (text: string) => {
    setValue(text.trim());
    setHasError(null);
  };

  const check = () => {
    const isWrong = !pattern.test(value);
    setHasError(isWrong);
    return !isWrong;
  };

  const clearText = () => changeText('');
  return { check, field: { value, hasError, changeText, clearText, blur: check } };
}
