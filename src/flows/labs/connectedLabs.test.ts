import { secureStore } from '@/platform/secureStore';
import { forgetLabPassword, keepConnectedLabs } from './connectedLabs';

const name = '@rudovevivuve:connectedLabs';

it('deletes only a record that contains the password of an earlier version', async () => {
  await keepConnectedLabs({ lab: 'Lab Centro; ', valueArray: [], isAuthorized: true });
  await forgetLabPassword();
  expect(await secureStore.read(name)).toContain('Lab Centro');

  await secureStore.write(name, JSON.stringify({ lab: 'Lab Centro; ', password: 'exame123' }));
  await forgetLabPassword();
  expect(await secureStore.read(name)).toBeNull();
});
