import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';

/** Empty for a date that could not be read. */
export const timeText = (date?: Date | number) => (isValid(date) && date ? format(date, 'dd/MM/yyyy HH:mm') : '');
