import type { addToCalendar as Native } from './calendar';
import { calendarFile } from './calendarFile';
import { element } from './element';

/** A browser hands over a file that every calendar can open. */
export const addToCalendar: typeof Native = async (entry) => {
  const url = URL.createObjectURL(new Blob([calendarFile(entry)], { type: 'text/calendar' }));
  const link = element('a', {});
  link.href = url;
  link.download = 'appointment.ics';
  link.click();
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
  return true;
};
