import type { Appointment, PrePayment, ServiceOffering } from '../records.ts';
import { providers } from './people.ts';
import { DAY, fromNow, MINUTE } from './time.ts';

export const makePrePayment = (fields: Partial<PrePayment> = {}): PrePayment => ({
  amountPaid: 80,
  amountRefunded: null,
  paymentMethod: 'Wallet',
  ...fields,
});

/** An hour with the first provider, tomorrow; the end follows the start. */
export function makeAppointment(fields: Partial<Appointment> = {}): Appointment {
  const provider = providers.find(({ id }) => id === fields.participantId) ?? providers[0];
  const { startTime = fromNow(DAY), serviceDuration = 60 } = fields;
  return {
    appointmentId: 'appointment-1',
    status: 'BOOKED',
    participantId: provider.id,
    participantName: provider.name,
    participantImage: provider.picture,
    practitionerId: provider.id,
    practitionerName: provider.name,
    serviceId: `individual-therapy.${provider.id}`,
    serviceName: 'Individual therapy',
    serviceType: 'Therapy',
    serviceDuration,
    serviceCost: 110,
    startTime,
    endTime: new Date(Date.parse(startTime) + serviceDuration * MINUTE).toISOString(),
    instantAppointment: false,
    ...fields,
  };
}

export const makeServiceOffering = (fields: Partial<ServiceOffering> = {}): ServiceOffering => ({
  id: 'individual-therapy',
  name: 'Individual therapy',
  description: 'An hour that is yours. You talk about what is on your mind, and we look for what helps.',
  duration: 60,
  cost: 110,
  operatingStates: null,
  ...fields,
});
