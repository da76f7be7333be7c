import { faultOf } from './invitation';

test.each([
  [{ phone: 'call me' }, 'Name and email is required'],
  [{ email: 'ada@example.com' }, 'Invalid name'],
  [{ name: 'Ada' }, 'Invalid email address'],
  [{ name: 'Ada', email: 'ada@example.com', phone: 'call me' }, 'Invalid phone number'],
  [{ name: ' Ada Byron ', email: ' ada@example.com ' }, undefined],
])('%j: %s', (form, fault) => {
  expect(faultOf({ name: '', email: '', phone: '', ...form })).toBe(fault);
});
