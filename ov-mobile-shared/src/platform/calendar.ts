import { getCalendars, getDefaultCalendarSync, listEvents, requestCalendarPermissions } from 'expo-calendar';
import { Platform } from 'react-native';
import type { Iso } from '../api/records';

export interface CalendarEntry {
  title: string;
  startDate: Iso;
  endDate: Iso;
  notes: string;
}

/**
 * Opens the device's own form for a new event and tells whether the member saved it. Fails where the app may not use the
 * calendar, or there is none.
 */
export async function addToCalendar({ title, startDate, endDate, notes }: CalendarEntry): Promise<boolean> {
  const entry = { title, startDate, endDate, notes };
  const isIos = Platform.OS === 'ios';
  const { granted } = await requestCalendarPermissions(isIos);
  if (!granted) throw new Error('The calendar may not be used');
  if (isIos) return (await getDefaultCalendarSync().addEventWithForm(entry)).action === 'saved';

  const calendars = (await getCalendars()).filter(({ allowsModifications }) => allowsModifications);
  const calendar = calendars.find(({ isPrimary }) => isPrimary) ?? calendars[0];
  if (!calendar) throw new Error('There is no calendar');
  // Android does not tell what became of the form. The member may have picked another calendar in it.
  const count = async () => (await listEvents(calendars, new Date(startDate), new Date(endDate))).length;
  const before = await count();
  // In a task of its own the form would count as closed as soon as it opens.
  await calendar.addEventWithForm({ ...entry, startNewActivityTask: false });
  return (await count()) > before;
}
