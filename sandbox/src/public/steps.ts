// What the booking page shows, step by step. Every choice is a link, so the page needs no script.

import type { Provider } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Iso, ServiceOffering } from 'ov-mobile-shared/src/api/records.ts';
import { ratingOf } from '../appointments/reviews.ts';
import { freeSlots } from '../appointments/schedule.ts';
import { serviceOfId, serviceTypes } from '../appointments/services.ts';
import { type Html, html } from '../control/html.ts';
import type { World } from '../core/world.ts';
import { addressOf, type Choice, providersFor, type Selection, servicesFor } from './choice.ts';
import type { PaymentOption } from './payment.ts';

type DateParts = Intl.DateTimeFormatOptions;
const DATE: DateParts = { weekday: 'long', month: 'long', day: 'numeric' };
const TIME: DateParts = { hour: 'numeric', minute: '2-digit' };

/** Days that fit without scrolling sideways. */
const DAYS_SHOWN = 10;

const inWords = (time: Iso, timeZone: string, parts: DateParts): string =>
  new Intl.DateTimeFormat('en-US', { timeZone, ...parts }).format(Date.parse(time));

const face = ({ name, picture }: Provider): Html =>
  picture
    ? html`<img class="face" src="/media/${picture}" alt="">`
    : html`<span class="face" aria-hidden="true">${name[0]}</span>`;

/** The web view has no way back of its own. */
const back = (choice: Choice, without: keyof Choice): Html =>
  html`<a class="back" href="${addressOf(choice, { [without]: '' })}">‹ Back</a>`;

export function serviceStep(world: World, choice: Choice, { provider }: Selection): Html {
  const services = servicesFor(world, choice, provider);
  const wanted = serviceOfId(choice.selectedServiceId ?? '');
  const card = (service: ServiceOffering) => html`
    <a class="card" href="${addressOf(choice, { selectedServiceId: service.id })}">
      <div><b>${service.name}</b><span>${service.duration} minutes</span><span>${service.description}</span></div>
      <b class="price">$${service.cost}</b>
    </a>`;
  return html`
    <h1>What can we do for you?</h1>
    <p class="quiet">${
      provider
        ? html`With <b>${provider.name}</b>, ${provider.designation}`
        : 'Not sure? A first conversation is always a good start.'
    }</p>
    ${provider && wanted && html`<p class="notice">“${wanted.name}” is not among these. Would another one help?</p>`}
    ${Object.keys(serviceTypes).map((type) => {
      const ofType = services.filter(({ id }) => serviceOfId(id)?.type === type);
      return ofType.length > 0 && html`<h2>${type}</h2>${ofType.map(card)}`;
    })}`;
}

export function providerStep(world: World, choice: Choice, service: ServiceOffering, timeZone: string): Html {
  const card = (provider: Provider) => {
    const { combinedRating, totalReviews } = ratingOf(world, provider.id);
    const [free] = freeSlots(world, provider.id, service.duration);
    const content = html`${face(provider)}
      <div><b>${provider.name}</b>
        <span>${provider.designation}${combinedRating && ` · ★ ${combinedRating} (${totalReviews})`}</span>
        <span>${provider.approach}</span>
        <span>${free ? `Free from ${inWords(free.start, timeZone, DATE)}` : 'No free time at the moment'}</span>
      </div>`;
    return free
      ? html`<a class="card" href="${addressOf(choice, { selectedProvider: provider.id })}">${content}</a>`
      : html`<div class="card">${content}</div>`;
  };
  const people = providersFor(choice);
  return html`
    ${back(choice, 'selectedServiceId')}
    <h1>Who would you like to talk to?</h1>
    <p class="quiet"><b>${service.name}</b>, ${service.duration} minutes</p>
    ${people.length > 0 ? people.map(card) : html`<p class="notice">Nobody offers this where you live yet.</p>`}`;
}

export const fullyBooked = (choice: Choice, { name }: Provider): Html => html`
  <h1>No free time at the moment</h1>
  <p>${name} is fully booked. Somebody else may be free today.</p>
  <p><a class="back" href="${addressOf(choice, { selectedProvider: '' })}">See who is free</a></p>`;

export function timeStep(
  world: World,
  choice: Choice,
  provider: Provider,
  service: ServiceOffering,
  timeZone: string,
): Html {
  const slots = freeSlots(world, provider.id, service.duration).map(({ start }) => start);
  const dates = [...new Set(slots.map((start) => inWords(start, timeZone, DATE)))];
  const first = Math.max(0, Math.min(Number(choice.later) || 0, dates.length - 1));
  const shown = dates.slice(first, first + DAYS_SHOWN);
  const chosen = shown.find((date) => date === choice.day) ?? shown[0];

  // "Tuesday, December 22"
  const day = (date: string) => html`
    <a href="${addressOf(choice, { day: date })}" aria-label="${date}" ${date === chosen && html`aria-current="date"`}>
      ${date.slice(0, 3)}<b>${date.split(' ').at(-1)}</b></a>`;
  const more = (label: string, later: number) =>
    html`<a class="back" href="${addressOf(choice, { later: String(later), day: '' })}">${label}</a> `;
  const time = (start: Iso) => html`
    <a href="${addressOf(choice, { startTime: start, day: '', later: '' })}">${inWords(start, timeZone, TIME)}</a>`;
  return html`
    ${back(choice, choice.appointmentId ? 'selectedServiceId' : 'selectedProvider')}
    <h1>When suits you?</h1>
    <p class="quiet"><b>${service.name}</b> with <b>${provider.name}</b></p>
    <nav class="days" aria-label="Day">${shown.map(day)}</nav>
    ${first > 0 && more('‹ Earlier', Math.max(0, first - DAYS_SHOWN))}
    ${first + DAYS_SHOWN < dates.length && more('Later ›', first + DAYS_SHOWN)}
    <h3>${chosen}</h3>
    <div class="times">${slots.filter((start) => inWords(start, timeZone, DATE) === chosen).map(time)}</div>
    <p class="quiet end">Time zone: ${timeZone.split('/').at(-1)?.replace('_', ' ')}</p>`;
}

export function confirmStep(
  choice: Choice,
  provider: Provider,
  service: ServiceOffering,
  startTime: Iso,
  timeZone: string,
  payments: PaymentOption[],
): Html {
  const row = (name: string, value: string, more: string, without?: Choice) => html`
    <div><dt>${name}</dt><dd>${value}<span>${more}</span></dd>
      ${without && html`<a href="${addressOf(choice, { ...without, startTime: '' })}" aria-label="Change ${name}">Change</a>`}
    </div>`;
  const option = ({ value, label, isPossible, isFirst }: PaymentOption) => html`
    <label><input type="radio" name="payment" value="${value}" ${isFirst && html`checked`} ${!isPossible && html`disabled`}>
      ${label}</label>`;
  return html`
    <h1>Does this look right?</h1>
    <dl>
      ${row('Time', inWords(startTime, timeZone, DATE), inWords(startTime, timeZone, TIME), {})}
      ${row('Service', service.name, `${service.duration} minutes, $${service.cost}`, { selectedServiceId: '' })}
      ${row('Provider', provider.name, provider.designation, choice.appointmentId ? undefined : { selectedProvider: '' })}
    </dl>
    <form method="post" action="${addressOf(choice)}" onsubmit="this.querySelector('button').disabled = true">
      ${
        payments.length > 0 &&
        html`<fieldset><legend>How would you like to pay?</legend>${payments.map(option)}</fieldset>`
      }
      <button>${choice.appointmentId ? 'Confirm' : 'Request appointment'}</button>
    </form>
    <p class="quiet end">Plans change. If you cancel in the app, what you paid goes back to your wallet.</p>`;
}

export const doneStep = (
  provider: Provider,
  service: ServiceOffering,
  startTime: Iso,
  timeZone: string,
  isConfirmed: boolean,
): Html => html`
  <div class="done">
    ${face(provider)}
    <h1>${isConfirmed ? 'You are booked' : 'Your request is on its way'}</h1>
    <p>${provider.name} ${isConfirmed ? 'looks forward to seeing you.' : 'answers in a moment. You find it under Appointments.'}</p>
    <p><b>${service.name}</b><br>${inWords(startTime, timeZone, { ...DATE, ...TIME })}</p>
    <p class="quiet">You can close this page now.</p>
  </div>`;
