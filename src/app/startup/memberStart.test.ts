import * as permissions from 'ov-mobile-shared/src/platform/permissions';
import { PushNotificationHandler } from '../../notifications/PushNotificationHandler';
import { AuthStore } from '../../services/AuthStore';
import { NavigationService } from '../../services/NavigationService';
import { memberSignedIn, startMember } from './memberStart';

const steps: unknown[] = [];
jest.spyOn(NavigationService, 'openOnTop').mockImplementation((...step) => void steps.push(step));
jest.spyOn(PushNotificationHandler, 'subscribeToOneSignal').mockResolvedValue();
jest.mock('ov-mobile-shared/src/platform/permissions');
jest.mocked(permissions.hasNotificationPermissions).mockResolvedValue({ status: 'denied' });
jest.mocked(permissions.requestNotificationPermissions).mockImplementation(async () => {
  steps.push('may we notify you?');
  return { status: 'granted' };
});

test('each session leads back once into what was interrupted, and then asks about notifications', async () => {
  await AuthStore.setSessionDetails({ sessionId: 'talk' }, 'alex');
  const creators = new Proxy({}, { get: () => () => {} }) as Parameters<typeof startMember>[0];
  const start = async (memberId: string) => {
    startMember(creators, memberId, false);
    await new Promise((done) => setTimeout(done, 20));
    return steps.splice(0);
  };
  memberSignedIn();
  const interrupted = ['TelehealthWelcomeScreen', { sessionId: 'talk', memberId: 'alex' }];
  expect(await start('alex')).toEqual([interrupted, 'may we notify you?']);
  expect(await start('alex')).toEqual([]);
  memberSignedIn();
  expect(await start('nora')).toEqual(['may we notify you?']);
  await AuthStore.setSessionDetails({ appointment: { endTime: '2020-01-01T10:00:00Z' } }, 'alex');
  memberSignedIn();
  expect(await start('alex')).toEqual(['may we notify you?']);
});
