import { createPressQueue } from './pressQueue';

test('each pressed notification is handed over once, also when nobody listened yet', () => {
  const presses = createPressQueue();
  const heard: unknown[] = [];
  const listen = (name: string) => presses.listen(({ type }) => heard.push(`${name} ${type}`));

  presses.pass('0');
  presses.arrive('0', { type: 'old' });
  presses.arrive('1', { type: 'launch' });
  const stop = listen('first');
  // The system reports the launching notification a second time.
  presses.arrive('1', { type: 'launch' });
  presses.arrive('2', { type: 'job' });
  presses.arrive('3', undefined);
  stop();
  presses.arrive('4', { type: 'chat' });
  listen('second');
  expect(heard).toEqual(['first launch', 'first job', 'second chat']);
});
