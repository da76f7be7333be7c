import express, { type ErrorRequestHandler, type Request, Router } from 'express';
import type { PaymentDetails } from 'ov-mobile-shared/src/api/records.ts';
import { arrange, request as ask, book, findBooking, pay } from '../appointments/course.ts';
import { freeSlots } from '../appointments/schedule.ts';
import { type Html, html } from '../control/html.ts';
import { mayFail } from '../core/failures.ts';
import { Fault, Refusal, refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { worldOf } from '../core/worlds.ts';
import { memberOf } from '../members/state.ts';
import { addressOf, type Choice, readChoice, selectionOf } from './choice.ts';
import { frame } from './frame.ts';
import { paymentOptions, takePayment } from './payment.ts';
import { privacyPage } from './privacy.ts';
import { confirmStep, doneStep, fullyBooked, providerStep, serviceStep, timeStep } from './steps.ts';

const choiceOf = (request: Request): Choice => readChoice(new URL(request.url, 'http://localhost').searchParams);

/** Whoever is barred from booking may still say yes to what a provider asks for. */
function bookerOf(world: World, choice: Choice) {
  const { memberId = '', appointmentId } = choice;
  if (!memberId) refuse('Please open this page from the app.');
  const { profile, timeZone } = memberOf(world, memberId);
  const known = appointmentId ? findBooking(world, memberId, appointmentId) : undefined;
  const { service, startTime = '' } = selectionOf(choice);
  const isConfirmed =
    known?.appointment.status === 'NEEDS_ACTION' &&
    known.appointment.serviceId === service?.id &&
    Date.parse(known.appointment.startTime) === Date.parse(startTime);
  if (profile.isPatientProhibitive && !isConfirmed)
    refuse('Booking is turned off for your account. Please call us, we sort it out.');
  return { memberId, timeZone, known, isConfirmed };
}

/** The first choice that is still open; when all are made, the question whether they are right. */
function nextStep(world: World, choice: Choice, refusedPayment?: unknown): Html {
  const { memberId, timeZone, known } = bookerOf(world, choice);
  const selection = selectionOf(choice);
  const { provider, service, startTime } = selection;
  if (provider && !startTime && freeSlots(world, provider.id).length === 0) return fullyBooked(choice, provider);
  if (!service) return serviceStep(world, choice, selection);
  if (!provider) return providerStep(world, choice, service, timeZone);
  if (!startTime) return timeStep(world, choice, provider, service, timeZone);
  const payments = known?.appointment.prePayment ? [] : paymentOptions(world, memberId, service.cost, refusedPayment);
  return confirmStep(choice, provider, service, startTime, timeZone, payments);
}

const router = Router();

router.get('/book-appointment', (request, response) => {
  response.send(frame('Book an appointment', nextStep(worldOf(request), choiceOf(request))));
});

/** The page books in the app's place, so it fails as the app's own request would. */
const mayRefuse = mayFail(['REQUEST_APPOINTMENT'], (failure) => {
  if (failure.kind === 'refusal') refuse(failure.text, failure.code);
  throw new Fault();
});

router.post('/book-appointment', mayRefuse, express.urlencoded(), (request, response) => {
  const world = worldOf(request);
  const choice = choiceOf(request);
  const { memberId, timeZone, known, isConfirmed } = bookerOf(world, choice);
  const { provider, service, startTime } = selectionOf(choice);
  if (!provider || !service || !startTime) return response.redirect(303, addressOf(choice));

  const wish = { providerId: provider.id, serviceId: service.id, startTime };
  const { appointment } = known ?? {};
  // Nobody pays for a time that is gone.
  arrange(world, wish, appointment?.appointmentId);
  const chosen: unknown = request.body?.payment;
  let payment: PaymentDetails | null = null;
  try {
    if (!appointment?.prePayment)
      payment = takePayment(world, memberId, chosen, service.cost, {
        paymentCategory: 'SESSION_PAYMENT',
        serviceName: service.name,
        providerName: provider.name,
        ...(provider.picture && { profilePicture: provider.picture }),
      });
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    const again = html`<p class="notice" role="alert">${error.message}</p>${nextStep(world, choice, chosen)}`;
    return response.status(400).send(frame('Book an appointment', again));
  }
  if (known && isConfirmed) {
    pay(world, known, payment);
    book(world, known, 'PATIENT');
  } else ask(world, memberId, wish, payment, known);
  const message = isConfirmed ? 'Your appointment is confirmed.' : 'Your appointment request is on its way.';
  world.notify(memberId, 'appt-changed', { data: { message } });
  return response.send(frame(message, doneStep(provider, service, startTime, timeZone, isConfirmed)));
});

router.get('/privacy-policy', (_, response) => {
  response.send(privacyPage);
});

/** Whoever is on a page gets a page, whatever went wrong. */
const failures: ErrorRequestHandler = (error, request, response, _next) => {
  const isRefused = error instanceof Refusal;
  if (!isRefused && !(error instanceof Fault)) console.error(error);
  const again = addressOf(choiceOf(request), isRefused ? { startTime: '' } : {});
  response.status(isRefused ? 400 : 500).send(
    frame(
      'Book an appointment',
      html`<h1>That didn’t work</h1>
        <p class="notice">${isRefused ? error.message : 'Something went wrong on our side. Please try again.'}</p>
        ${
          (request.method === 'POST' || !isRefused) &&
          html`<p><a class="back" href="${again}">${isRefused ? 'Choose another time' : 'Try again'}</a></p>`
        }`,
    ),
  );
};
router.use(failures);

/** Pages of the member web site that the app shows in a web view. */
export const publicRouter = router;
