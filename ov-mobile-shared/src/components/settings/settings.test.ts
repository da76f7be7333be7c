import { findFault as findPasswordFault } from './passwordChange';
import { findFault, formOf, profileOf } from './profileForm';

const stored = {
  fullName: 'Alex',
  firstName: 'Alex',
  dob: '1991-04-18',
  phoneNumber: '(212) 555-0142',
  gender: 'Other',
};

it.each([
  { change: {}, says: undefined },
  { change: { fullName: ' ' }, says: 'Invalid nick name' },
  { change: { fullName: "José O'Brien" }, says: undefined },
  { change: { firstName: '' }, says: 'Invalid first name' },
  { change: { lastName: 'Day-' }, says: 'Invalid last name' },
  { change: { dob: '', phoneNumber: '1' }, says: 'Please Enter Date of Birth' },
  { change: { phoneNumber: '21255501' }, says: 'Invalid phone number' },
  { change: { phoneNumber: '12125550142' }, says: undefined },
  { change: { emergencyPhone: '1125550142' }, says: 'Invalid emergency phone' },
])('the profile with $change: $says', ({ change, says }) => {
  expect(findFault({ ...formOf(stored), ...change }, stored)?.complaint).toBe(says);
});

it('sends an empty field as none, and what the form does not show as it is', () => {
  const form = { ...formOf(stored), city: ' Albany ' };
  expect(profileOf(form, stored)).toMatchObject({ city: 'Albany', state: null, gender: 'Other', dob: '1991-04-18' });
});

const good = 'Better1$';
it.each([
  [['', '', ''], { toast: 'All fields are required' }],
  [['', good, good], { key: 'currentPassword', message: 'Current password is required' }],
  [['old', 'a', 'b'], { key: 'confirmPassword', message: 'New password and confirm password does not match' }],
  [['old', 'Short1$', 'Short1$'], { key: 'newPassword', toast: 'New password is invalid' }],
  [['old', 'Only?mark1', 'Only?mark1'], { key: 'newPassword', toast: 'New password is invalid' }],
  [['old', `${good},/:;`, `${good},/:;`], undefined],
])('the passwords %j: %j', ([currentPassword = '', newPassword = '', confirmPassword = ''], fault) => {
  expect(findPasswordFault({ currentPassword, newPassword, confirmPassword })).toEqual(fault);
});
