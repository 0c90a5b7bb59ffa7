import type * as Navigation from '#/services/navigation';
import { closeWindow, launch, pause, rest, sees, startApp } from '../native';
import { inside } from './insides';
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

  // After a change of the system's letters or language Android opens the new window before it closes the old one.
  launch.link = null;
  startApp(2);
  await pause(100);
  closeWindow();
  at('a window that took the place of another one');
  await waitFor('Trang chủ');
  await rest();
  inside<typeof Navigation>('Actions').Actions.JobDetail({ jobId: job });
  await waitFor('Ứng tuyển ngay');
});
