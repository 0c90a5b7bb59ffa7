import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

/** Nothing for a date that could not be read. */
export const written = (date: Date | number | string | null | undefined, pattern: string) => {
  const moment = typeof date === 'string' ? parseISO(date) : date;
  return moment && isValid(moment) ? format(moment, pattern) : undefined;
};

/** "20/05/1990" */
export const dayText = (date?: Date | string | null) => written(date, 'dd/MM/yyyy');
/** "20/05/1990 08:30" */
export const timeText = (date?: Date | number) => written(date, 'dd/MM/yyyy HH:mm');
