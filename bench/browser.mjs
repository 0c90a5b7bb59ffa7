import { setTimeout as pause } from 'node:timers/promises';
import { chromium as driver } from 'playwright-core';
import { chromium } from '../scripts/machine.mjs';

const quiet = ['--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync'];
export const launch = () => driver.launch({ executablePath: chromium(), args: quiet });

const notBuiltYet = 'Tính năng đang được xây dựng';

/** A phone of its own, `slowdown` times slower than this machine's processor. */
async function openPhone(browser, { url, storage = {}, slowdown = 1, until }) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'vi-VN',
    timezoneId: 'Asia/Ho_Chi_Minh',
    hasTouch: true,
  });
  await context.addInitScript(watchStart, { storage, until });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(url, { waitUntil: 'commit' });
  return { context, page, devtools };
}

/** Runs in the page, before the app: fills the storage and notes when the awaited text can be seen and pressed. */
function watchStart({ storage, until }) {
  if (window !== window.top) return;
  for (const [key, value] of Object.entries(storage)) localStorage.setItem(key, value);
  const awaited = () => document.evaluate(`//*[text()="${until}"]`, document, null, XPathResult.FIRST_ORDERED_NODE_TYPE).singleNodeValue;
  globalThis.usable = new Promise(resolve => {
    const look = () => {
      if (awaited()?.checkVisibility({ checkOpacity: true })) setTimeout(() => resolve(performance.now()));
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
}

/** Bytes in use once everything that can go is gone. */
async function usedMemory(devtools) {
  await devtools.send('HeapProfiler.collectGarbage');
  return (await devtools.send('Runtime.getHeapUsage')).usedSize;
}

const inTime = (promise, limit, what) =>
  Promise.race([
    promise,
    pause(limit, undefined, { ref: false }).then(() => {
      throw new Error(`${what}: nothing after ${limit / 1000} s`);
    }),
  ]);

/** Milliseconds to the first usable screen, and the memory in use after it. */
export async function measureStart(browser, { url, storage, until }) {
  const { context, page, devtools } = await openPhone(browser, { url, storage, until, slowdown: 4 });
  try {
    const time = await inTime(
      page.evaluate(() => globalThis.usable),
      60_000,
      until,
    );
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    await page.waitForTimeout(500);
    return { time, memory: await usedMemory(devtools) };
  } finally {
    await context.close();
  }
}

/** The test edition at the scene's place, or nothing where the route is not built yet. */
async function openScene(browser, { url, storage, until }, { route, gallery }) {
  const phone = await openPhone(browser, { url: gallery ? `${url}/?dev=${gallery}` : url, storage, until });
  await inTime(
    phone.page.evaluate(() => globalThis.usable),
    60_000,
    until,
  );
  if (route) await phone.page.evaluate(([name, params]) => __APP__.Actions[name](params), route);
  await phone.page.waitForTimeout(1500);
  if (!(await phone.page.getByText(notBuiltYet).count())) return phone;
  await phone.context.close();
}

/** Runs in the page: counts frames that came too late and long tasks until `stopWatching`. */
function watchFrames() {
  const frame = 1000 / 60;
  const result = { frames: 0, lost: 0, longTasks: [], scrolled: 0 };
  const observer = new PerformanceObserver(list => result.longTasks.push(...list.getEntries().map(entry => Math.round(entry.duration))));
  observer.observe({ type: 'longtask' });
  const follow = ({ target }) => {
    result.scrolled = Math.max(result.scrolled, target.scrollTop ?? 0);
  };
  document.addEventListener('scroll', follow, { capture: true, passive: true });
  let last = performance.now();
  let next = requestAnimationFrame(function tick(now) {
    const passed = Math.max(1, Math.round((now - last) / frame));
    result.frames += passed;
    result.lost += passed - 1;
    last = now;
    next = requestAnimationFrame(tick);
  });
  globalThis.scrolled = () => result.scrolled;
  globalThis.stopWatching = () => {
    cancelAnimationFrame(next);
    observer.disconnect();
    document.removeEventListener('scroll', follow, { capture: true });
    return result;
  };
}

/** As fast as a finger does it. More of the list may be on its way at times, so it goes on until the distance is covered. */
async function scroll({ page, devtools }, distance) {
  const gesture = { x: 195, y: 600, speed: 4000, gestureSourceType: 'mouse' };
  let [covered, before] = [0, -1];
  while (covered < distance && covered > before) {
    await devtools.send('Input.synthesizeScrollGesture', { ...gesture, yDistance: -Math.min(distance - covered, 8000) });
    before = covered;
    covered = await page.evaluate(() => globalThis.scrolled());
  }
  if (covered < distance * 0.9) throw new Error(`The list ended after ${covered} of ${distance} pixels`);
}

export async function measureScene(browser, app, scene) {
  const phone = await openScene(browser, app, scene);
  if (!phone) return undefined;
  const { context, page } = phone;
  try {
    await page.evaluate(watchFrames);
    if (scene.scroll) await scroll(phone, scene.scroll);
    await scene.act?.(page);
    return await page.evaluate(() => globalThis.stopWatching());
  } finally {
    await context.close();
  }
}

/** Bytes that each opening and closing of a route leaves behind. */
export async function measureVisits(browser, app, { route, times = 50 }) {
  const phone = await openScene(browser, app, { route });
  if (!phone) return undefined;
  const { context, page, devtools } = phone;
  const visit = async count => {
    for (let index = 0; index < count; index++) {
      await page.evaluate(() => __APP__.Actions.pop());
      await page.waitForTimeout(350);
      await page.evaluate(([name, params]) => __APP__.Actions[name](params), route);
      await page.waitForTimeout(350);
    }
  };
  try {
    // The first ones fill the caches that are meant to stay.
    await visit(10);
    const before = await usedMemory(devtools);
    await visit(times);
    return { times, growth: (await usedMemory(devtools)) - before };
  } finally {
    await context.close();
  }
}
