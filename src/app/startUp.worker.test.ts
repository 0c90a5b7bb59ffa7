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
