import { makeServiceOffering } from 'ov-mobile-shared/src/api/examples/appointments';
import { eligibleProvider } from 'ov-mobile-shared/src/api/examples/connections';
import { providers } from 'ov-mobile-shared/src/api/examples/people';
import type { EligibleProvider } from 'ov-mobile-shared/src/api/records';
import { filterProviders, filterServices, isOffered, mergeServices, noLimits } from './services';

const [maya, daniel] = providers;
const therapist = { ...eligibleProvider(maya, { combinedRating: 4.5, totalReviews: 3 }), designation: 'Therapist' };
const prescriber: EligibleProvider = {
  ...eligibleProvider(daniel, { combinedRating: 3.5, totalReviews: 3 }),
  designation: 'Prescriber',
  stateLimited: true,
  operatingStates: ['New York'],
};
const visit = { name: 'Visit', duration: 30, cost: 50, cashRate: 95 };
const services = [
  makeServiceOffering({ ...visit, id: 'visit.maya', providers: [therapist] }),
  makeServiceOffering({ ...visit, id: 'visit.daniel', cost: 60, providers: [prescriber] }),
  makeServiceOffering({ id: 'long', name: 'Long', duration: 90, cost: 150 }),
];

test('puts all who offer a service together, each with the own id for it', () => {
  expect(mergeServices(services)).toMatchObject([
    {
      service: { id: 'visit.maya', cost: 50 },
      providers: [
        { name: therapist.name, serviceId: 'visit.maya' },
        { name: prescriber.name, serviceId: 'visit.daniel' },
      ],
    },
    { service: { id: 'long' }, providers: [] },
  ]);
});

test.each([
  [{}, { Visit: 2, Long: 0 }],
  [{ cost: 50 }, { Visit: 2 }],
  [{ duration: 15 }, {}],
  [{ rating: 4 }, { Visit: 1 }],
  [{ designation: 'Therapist' }, { Visit: 1 }],
  [{ designation: 'Therapist', rating: 4 }, {}],
])('with the filter %j leaves %j', (limits, left) => {
  const found = filterServices(mergeServices(services), { ...noLimits, ...limits });
  expect(Object.fromEntries(found.map(({ service, providers: who }) => [service.name, who.length]))).toEqual(left);
});

test('offers a service only where it and somebody for it may be had', () => {
  const [entry] = mergeServices([makeServiceOffering({ providers: [prescriber] })]);
  const bound = { stateUsageInAppointment: true, operatingStates: ['Texas'] };
  const [elsewhere] = mergeServices([makeServiceOffering({ providers: [prescriber], ...bound })]);
  const where = (one = entry) => one && ['New York', 'Texas'].filter((state) => isOffered(one, [state]));
  expect(where()).toEqual(['New York']);
  expect(where(elsewhere)).toEqual([]);
});

test.each([
  [{}, 2],
  [{ states: ['Texas'] }, 1],
  [{ designations: ['Therapist', 'Prescriber'], states: ['New York'] }, 2],
  [{ designations: ['Prescriber'], states: ['Texas'] }, 0],
  [{ specialities: ['Nothing that anybody does'] }, 0],
])('for %j finds %i providers', (wishes, count) => {
  const none = { designations: [], specialities: [], states: [] };
  expect(filterProviders([therapist, prescriber], { ...none, ...wishes })).toHaveLength(count);
});
