import { DevSettings } from 'react-native';
import { onLeave, restart } from '.';

test('the app restarts only when everything is saved', async () => {
  const log: string[] = [];
  const reload = new Promise<void>((done) => {
    jest.spyOn(DevSettings, 'reload').mockImplementation(() => {
      log.push('reloaded');
      done();
    });
  });

  onLeave(async () => {
    await new Promise((done) => {
      setTimeout(done, 10);
    });

    log.push('saved');
  });

  onLeave(() => Promise.reject(new Error('no')));
  restart();
  await reload;
  expect(log).toEqual(['saved', 'reloaded']);
});
