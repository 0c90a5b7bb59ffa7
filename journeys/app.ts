import type { Page } from './stage';

// Where no screen has a control for it, a story reaches into the test edition: `page.evaluate(() => __APP__.…)`.

export const dispatch = async (page: Page, type: string, payload?: object) => {
  await page.evaluate(action => void __APP__.store.dispatch(action), { type, payload });
};

/** The names of the screens that lie over each other, the one in front last. */
export const screens = (page: Page) =>
  page.evaluate(() => {
    const below = __APP__.Actions.getStateNavigation()?.routes.slice(0, -1) ?? [];
    return [...below.map(({ name }) => name), __APP__.Actions.currentScreen()];
  });

/** What the phone's services were asked for, as [name, detail]. */
export const phoneCalls = (page: Page) => page.evaluate(() => (__PHONE__?.calls ?? []).map(({ name, detail }) => [name, detail]));

export const stored = (page: Page, key: string) => page.evaluate(key => localStorage.getItem(key), key);

export const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time));

/** Reads until the value is as expected, and gives the last one read. */
export async function eventually<T>(read: () => Promise<T>, isRight: (value: T) => unknown, limit = 10_000) {
  for (const end = Date.now() + limit; ; await pause(50)) {
    const value = await read();
    if (isRight(value) || Date.now() > end) return value;
  }
}

/** Storage of somebody who has seen the introductions before. */
export const returningGuest = { IS_SHOW_INTRO: 'OK', HAS_SHOWN_INTRO_COMPETITION_MODAL: 'OK' };
export async function enterAsGuest(page: Page) {
  await page.getByRole('button', { name: 'Trải nghiệm không cần đăng nhập' }).click();
  await page.getByRole('tab', { name: 'Trang chủ' }).waitFor();
}

/** The guest in front becomes a user, without the sign-in screen. */
export async function becomeUser(page: Page, accessToken: string) {
  await dispatch(page, 'authState/loginSuccess', { accessToken });
  await dispatch(page, 'userState/getUserInfo');
  await eventually(
    () => page.evaluate(() => __APP__.utilities.getUserId()),
    id => id,
  );
}
