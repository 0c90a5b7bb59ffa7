import { closeWindow, launch, pause, rest, sees, startApp } from '../native';
import { job } from './parameters';
import { at, fault, play, waitFor } from './play';

// An update has started the code anew: the phone names the link again that had launched the app, and that was followed.
launch.link = `https://www.velka.example/viec-lam/ke-toan/${job}.html`;
launch.restartCount = 1;

/** Android closes the app's window and lets the app run on, as behind a podcast. The same link then opens it anew. */
play(async () => {
  await waitFor('Trang chủ');
  await rest();
  if (sees('Ứng tuyển ngay')) fault('a link that was followed before the update opens again');
  closeWindow();
  await pause(100);
  startApp();
  at('the job of the link, in a new window');
  await waitFor('Ứng tuyển ngay');
});
