import { educationOf } from './history';

test('an entry takes its own item of a list, and a single value serves all', () => {
  const details = {
    educationName: ['PhD', 'BA'],
    educationPlace: ['Lakeview'],
    educationStartDate: '2004-09-01',
  };
  expect(educationOf(details)).toMatchObject([
    { name: 'PhD', place: 'Lakeview', startDate: '2004-09-01' },
    { name: 'BA', place: undefined, startDate: '2004-09-01' },
  ]);
  expect(educationOf(null)).toEqual([]);
});
