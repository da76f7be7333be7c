import { cardPicture } from 'ov-mobile-shared/src/components/rows/CardViewItem';

/** What the card form reports. The number and the code go to the card processor, and nowhere else. */
export interface CardFormData {
  /** Every field is complete. */
  valid: boolean;
  values: {
    /** "4242 4242 4242 4242" */
    number: string;
    /** "08/29" */
    expiry: string;
    cvc: string;
    name: string;
    postalCode: string;
  };
}
export type CardField = keyof CardFormData['values'];

export const EMPTY_CARD: CardFormData = {
  valid: false,
  values: { number: '', expiry: '', cvc: '', name: '', postalCode: '' },
};

export const removeNonNumber = (text = '') => text.replace(/\D/g, '');
export const removeLeadingSpaces = (text = '') => text.trimStart();

const isAmericanExpress = (number: string) => /^3[47]/.test(number);

/** The number's own brand is the payment service's to name; the first digit says enough for a picture. */
const BRANDS: Record<string, string> = { 3: 'American Express', 4: 'Visa', 5: 'Mastercard', 6: 'Discover' };
export const pictureOfNumber = (number: string) => {
  const brand = BRANDS[number.charAt(0)];
  return brand && cardPicture(brand);
};

function groupsOf(digits: string): string {
  const parts = isAmericanExpress(digits)
    ? /^(\d{1,4})(\d{1,6})?(\d{1,5})?/.exec(digits)?.slice(1)
    : digits.match(/\d{1,4}/g);
  return parts?.filter(Boolean).join(' ') ?? '';
}

function expiryOf(text: string, before: string): string {
  // Filled in by the phone or the browser, the year may come whole.
  let digits = removeNonNumber(text.replace(/^(\d{1,2}\D+)20(\d\d)$/, '$1$2'));
  // "1/" is January; 5 alone can only be May.
  if (/^[2-9]/.test(digits) || /^1\//.test(text)) digits = `0${digits}`;
  digits = digits.slice(0, 4);
  const isTakenBack = text.length < before.length;
  return digits.length > 2 || (digits.length === 2 && !isTakenBack)
    ? `${digits.slice(0, 2)}/${digits.slice(2)}`
    : digits;
}

/** The field's text after a change of it. What does not belong there is left out. */
export function typed(field: CardField, text: string, { values }: CardFormData): string {
  const digits = removeNonNumber(text);
  switch (field) {
    case 'number':
      return groupsOf(digits.slice(0, 19));
    case 'expiry':
      return expiryOf(text, values.expiry);
    case 'cvc':
      return digits.slice(0, 4);
    case 'postalCode':
      return digits.slice(0, 9);
    default:
      return removeLeadingSpaces(text);
  }
}

/** Whether a field is complete; the processor judges the rest. */
export function isComplete(field: CardField, values: CardFormData['values'], now = new Date()): boolean {
  const number = removeNonNumber(values.number);
  switch (field) {
    case 'number':
      return isAmericanExpress(number) ? number.length === 15 : number.length >= 13;
    case 'expiry': {
      const [month = 0, year = 0] = values.expiry.split('/').map(Number);
      const isThere = values.expiry.length === 5 && month >= 1 && month <= 12;
      return isThere && (2000 + year) * 12 + month > now.getFullYear() * 12 + now.getMonth();
    }
    case 'cvc':
      return values.cvc.length === (isAmericanExpress(number) ? 4 : 3);
    case 'postalCode':
      return values.postalCode.length >= 5;
    default:
      return values.name.trim() !== '';
  }
}

const FULL = { number: 16, expiry: 5, cvc: 3 };

/** Whether nothing more can come into a complete field: the focus then moves on. */
export function isFull(field: CardField, values: CardFormData['values']): boolean {
  if (field !== 'number' && field !== 'expiry' && field !== 'cvc') return false;
  const length = field === 'number' ? removeNonNumber(values.number).length : values[field].length;
  const full = isAmericanExpress(removeNonNumber(values.number)) ? { ...FULL, number: 15, cvc: 4 } : FULL;
  return length === full[field] && isComplete(field, values);
}
