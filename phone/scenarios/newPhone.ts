import { at, play, pressOn, waitFor } from './play';

/** The introduction, the ways in, and the home page of a guest. */
play(async () => {
  at('Introduce');
  await waitFor('Việc làm xứng tầm');
  await pressOn('Bỏ qua');
  at('AuthScreen');
  await pressOn('Trải nghiệm không cần đăng nhập');
  at('Home');
  await waitFor('Trang chủ');
});
