/** The reply, or a failure with the message "timeout" when it takes longer. The late reply of a request that was given up is dropped. */
export const fetchWithTimeout = (url: string, options?: RequestInit, limit?: number) => withinLimit(fetch(url, options), limit);

export async function withinLimit<T>(work: Promise<T>, limit = 30_000): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error('timeout')), limit);
  });
  try {
    return await Promise.race([work, late]);
  } finally {
    clearTimeout(timer);
  }
}
