import { engine, later } from './engine';

// What React Native's native side puts into the engine before the app's code.

type Kind = 'fatal' | 'error' | 'warn' | 'info' | 'trace' | 'log';

/** What the app says on the console or throws where nobody catches it. A scenario may listen in place of this. */
export const console = {
  hear(kind: Kind, text: string) {
    if (kind === 'fatal' || kind === 'error') engine.print(`${kind} ${text}`);
  },
};
export const sayError = (error: unknown, isFatal = false) =>
  console.hear(isFatal ? 'fatal' : 'error', error instanceof Error ? `${error.stack}` : String(error));

const levels: Kind[] = ['trace', 'info', 'warn', 'error'];
const timer =
  (repeats: boolean) =>
  (act: (...values: unknown[]) => void, wait?: number, ...values: unknown[]) =>
    engine.setTimer(() => act(...values), Number(wait) || 0, repeats);
const clear = (id?: number) => {
  if (id) engine.clearTimer(id);
};

Object.assign(globalThis, {
  RN$Bridgeless: true,
  RN$useAlwaysAvailableJSErrorHandling: true,
  RN$isRuntimeReady: () => true,
  RN$hasHandledFatalException: () => false,
  RN$notifyOfFatalException() {},
  RN$inExceptionHandler: () => false,
  RN$registerExceptionListener() {},
  RN$registerCallableModule() {},
  RN$handleException(error: unknown, isFatal: boolean) {
    sayError(error, isFatal);
    return true;
  },
  nativePerformanceNow: engine.now,
  nativeLoggingHook: (text: string, level: number) => console.hear(levels[level] ?? 'log', text),
  setTimeout: timer(false),
  setInterval: timer(true),
  clearTimeout: clear,
  clearInterval: clear,
  requestAnimationFrame: (act: (now: number) => void) => later(() => act(engine.now()), 16),
  cancelAnimationFrame: clear,
});

declare const HermesInternal: { enablePromiseRejectionTracker: (options: object) => void };
HermesInternal.enablePromiseRejectionTracker({
  allRejections: true,
  onUnhandled: (_: number, error: unknown) => sayError(error),
  onHandled() {},
});

// --- React's turns: the most urgent first ---

type Task = { act: ((isLate: boolean) => unknown) | null; priority: number; due: number };
const normal = 3;
const waits: Record<number, number> = { 1: -1, 2: 250, [normal]: 5000, 4: 10_000, 5: 1e9 };
const tasks: Task[] = [];
let priority = normal;
let isPlanned = false;

function plan() {
  if (isPlanned || !tasks.length) return;
  isPlanned = true;
  later(runMostUrgent);
}

function runMostUrgent() {
  isPlanned = false;
  const task = tasks.reduce((first, other) => (other.due < first.due ? other : first));
  priority = task.priority;
  let rest: unknown;
  try {
    rest = task.act?.(engine.now() >= task.due);
  } finally {
    if (isTurn(rest)) task.act = rest;
    else tasks.splice(tasks.indexOf(task), 1);
    priority = normal;
    plan();
  }
}
const isTurn = (value: unknown): value is Task['act'] => typeof value === 'function';

Object.assign(globalThis, {
  nativeRuntimeScheduler: {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: normal,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_scheduleCallback(level: number, act: Task['act']) {
      const task = { act, priority: level, due: engine.now() + waits[level] };
      tasks.push(task);
      plan();
      return task;
    },
    unstable_cancelCallback(task: Task) {
      task.act = null;
    },
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: engine.now,
    unstable_getCurrentPriorityLevel: () => priority,
  },
});
