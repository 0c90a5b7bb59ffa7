import type { ComponentType } from 'react';

/** In the browser the console itself is the report. */
export function startErrorReports(_address: string) {}

export const withErrorReports = <P extends Record<string, unknown>>(Root: ComponentType<P>) => Root;
