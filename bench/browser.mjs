import { setTimeout as pause } from 'node:timers/promises';
import { chromium as driver } from 'playwright-core';
import { chromium } from '../scripts/machine.mjs';

const quiet = ['--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync'];
export const launch = (...flags) => driver.launch({ executablePath: chromium(), args: [...quiet, ...flags] });
/** The engine translates more and more of the code the longer a page runs. Without that, memory tells what the app holds on to. */
export const interpretOnly = '--js-flags=--no-sparkplug --no-maglev --no-turbofan --no-flush-bytecode';

/** A phone of its own, `slowdown` times slower than this machine's processor, and when its first screen could be used. */
async function openPhone(browser, { url, storage = {}, until }, slowdown = 1) {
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
  const late = pause(120_000, undefined, { ref: false }).then(() => Promise.reject(new Error(`Nothing to be seen of "${until}"`)));
  const time = await Promise.race([page.evaluate(() => globalThis.usable), late]);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return { context, page, devtools, time };
}

/** Runs in the page, before the app: fills the storage and notes when the awaited text can be seen. */
function watchStart({ storage, until }) {
  if (window !== window.top) return;
  for (const [key, value] of Object.entries(storage)) localStorage.setItem(key, value);
  const find = () => document.evaluate(`//*[text()="${until}"]`, document, null, XPathResult.FIRST_ORDERED_NODE_TYPE).singleNodeValue;
  globalThis.usable = new Promise(resolve => {
    let isLooking = false;
    const look = () => {
      const found = find();
      if (found?.checkVisibility({ checkOpacity: true })) {
        changes.disconnect();
        setTimeout(() => resolve(performance.now()));
      } else if (found) requestAnimationFrame(look);
      else isLooking = false;
    };
    // Looking in every frame would slow the start down.
    const changes = new MutationObserver(() => {
      if (!isLooking) requestAnimationFrame(look);
      isLooking = true;
    });
    changes.observe(document, { childList: true, subtree: true });
  });
}

/** Bytes in use once everything that can go is gone. */
async function usedMemory({ devtools }) {
  // What the first round sets free may hold on to more.
  for (let round = 0; round < 3; round++) await devtools.send('HeapProfiler.collectGarbage');
  return (await devtools.send('Runtime.getHeapUsage')).usedSize;
}

/** Milliseconds to the first usable screen, and the memory in use after it. */
export async function measureStart(browser, app) {
  const phone = await openPhone(browser, app, 4);
  await phone.page.waitForTimeout(500);
  const memory = await usedMemory(phone);
  await phone.context.close();
  return { time: phone.time, memory };
}

/** The share of frames that came too late, and the longest task in milliseconds. */
export async function measureScene(browser, app, { open, act }) {
  const phone = await openPhone(browser, app);
  const { context, page } = phone;
  await open(page);
  await page.evaluate(watchFrames);
  await browser.startTracing(page, { categories: ['toplevel'] });
  await act(page, { scroll: distance => scroll(phone, distance) });
  const { traceEvents } = JSON.parse(await browser.stopTracing());
  const { frames, lost } = await page.evaluate(() => globalThis.frames);
  await context.close();
  return { lost: lost / frames, longest: Math.max(...timesOfTasks(traceEvents)) };
}

/** Milliseconds of work that the page does in five seconds while nobody touches it, slowed as at a start. */
export async function measureRest(browser, app, open) {
  const { context, page, devtools } = await openPhone(browser, app);
  await open(page);
  // What a tab loads and draws when it is opened is not rest.
  await page.waitForTimeout(4000);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await browser.startTracing(page, { categories: ['toplevel'] });
  await page.waitForTimeout(5000);
  const { traceEvents } = JSON.parse(await browser.stopTracing());
  await context.close();
  return timesOfTasks(traceEvents).reduce((sum, time) => sum + time, 0);
}

/** By the processor's time, in milliseconds: while other programs have the processor, a short task takes long as well. */
function timesOfTasks(events) {
  const threads = new Set(events.filter(isPageThread).map(threadOf));
  const tasks = events.filter(event => work.includes(event.name) && threads.has(threadOf(event)));
  if (!tasks.length) throw new Error('The browser told of no tasks');
  return tasks.map(({ tdur, dur }) => (tdur ?? dur ?? 0) / 1000);
}
/** What a promise has put off runs after the task, beside it in the trace. */
const work = ['ThreadControllerImpl::RunTask', 'BlinkScheduler_PerformMicrotaskCheckpoint'];
const threadOf = ({ pid, tid }) => `${pid} ${tid}`;
const isPageThread = ({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain';

/** Runs in the page: counts its frames. */
function watchFrames() {
  const frame = 1000 / 60;
  const count = { frames: 0, lost: 0 };
  let last = performance.now();
  requestAnimationFrame(function tick(now) {
    const passed = Math.max(1, Math.round((now - last) / frame));
    count.frames += passed;
    count.lost += passed - 1;
    last = now;
    requestAnimationFrame(tick);
  });
  Object.defineProperty(globalThis, 'frames', { value: count });
}

/** As fast as a finger does it, and on as soon as the next page of the list is there. */
async function scroll({ page, devtools }, distance) {
  const read = () => page.evaluate(() => Math.max(...Array.from(document.querySelectorAll('div'), ({ scrollTop }) => scrollTop)));
  const gesture = { x: 195, y: 600, speed: 4000, gestureSourceType: 'mouse' };
  let covered = 0;
  for (let moved = Date.now(); covered < distance; ) {
    await devtools.send('Input.synthesizeScrollGesture', { ...gesture, yDistance: -Math.min(distance - covered, 4000) });
    const now = await read();
    if (now > covered) moved = Date.now();
    else if (Date.now() - moved > 20_000) throw new Error(`The list ended after ${covered} of ${distance} pixels`);
    covered = now;
  }
}

/** Bytes that so many visits leave behind. */
export async function measureVisits(browser, app, { open, act }, times) {
  const phone = await openPhone(browser, app);
  await open(phone.page);
  const visit = async count => {
    for (let index = 0; index < count; index++) await act(phone.page);
    await phone.page.waitForTimeout(1000);
  };
  // The first ones fill the caches that are meant to stay.
  await visit(10);
  const before = await usedMemory(phone);
  await visit(times);
  const growth = (await usedMemory(phone)) - before;
  await phone.context.close();
  return growth;
}
