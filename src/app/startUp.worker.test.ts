import { systemActions } from '#/services/store/systemState';
import { startApp } from './testStore';

test('a guest start asks for the configuration alone and shows the app', async () => {
  const app = await startApp();
  const loaded = app.next(systemActions.loadSystemConfigsSucceeded);
  app.dispatch(systemActions.loadSystemConfigs({ needCheckPlyx: true }));
  await loaded;
  expect(app.state().navState.showSplash).toBe(false);
  expect((await app.requests()).map(request => request.path)).toEqual(['/api/v1/autoload']);
  await app.close();
});

test('a record that comes to a new phone without its tokens shows nobody as signed in', async () => {
  const app = await startApp();
  const systemState = { systemConfigs: { is_chat_on: true } };
  const slices = { userState: { info: { profile: { user_id: 1 } } }, userSeniorState: { isPlyx: true }, systemState };
  localStorage.setItem('VELKA_APP', JSON.stringify({ version: 8, slices }));
  const { persistor }: typeof import('./store') = require('./store');
  await persistor.restore();
  expect(app.state()).toMatchObject({ userSeniorState: { isPlyx: false }, systemState, navState: { showSplash: true } });
  expect(app.state().userState.info).toEqual({});
  await app.close();
});
