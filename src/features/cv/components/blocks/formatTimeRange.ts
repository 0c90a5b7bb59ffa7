/** "2019 - Hiện tại"; only what is there, as it was typed. */
export const formatTimeRange = (start?: string, end?: string) => [start, end].filter(Boolean).join(' - ');
