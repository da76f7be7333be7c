import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import type { DirectoryProvider } from 'ov-mobile-shared/src/api/records';
import { availability, freeCareTeam } from './careTeam';

const now = new Date(2026, 2, 4, 20).getTime();
const at = (day: number, hour: number) => ({ start: new Date(2026, 2, day, hour).toISOString() });
const provider = (providerId: string, ...slots: { start: string }[]): DirectoryProvider => ({
  providerId,
  name: providerId,
  designation: 'Coach',
  profilePicture: null,
  schedule: { slots },
});

test('shows whom of the care team the member can book, and from when on', () => {
  const team = ['alex', 'maya', 'ines', 'busy', 'unknown'].map((connectionId) => makeConnection({ connectionId }));
  const directory = [
    provider('alex', at(5, 9)),
    provider('maya', at(4, 9), at(4, 23)),
    provider('ines', at(5, 0)),
    provider('busy', at(4, 9)),
  ];
  const free = freeCareTeam(team, directory, 'alex', now);
  expect(free.map(({ connectionId, firstSlot }) => [connectionId, availability(firstSlot, now)])).toEqual([
    ['maya', 'Available Today'],
    ['ines', 'Next available - Mar 5'],
  ]);
});
