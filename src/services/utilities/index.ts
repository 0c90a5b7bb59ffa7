import { isTimeoutError } from '#/services/errors';
import { connectTransport } from '#/services/http/surroundings';
import * as chat from './chat';
import * as device from './device';
import * as distance from './distance';
import * as editors from './editors';
import * as feedback from './feedback';
import * as files from './files';
import * as impressions from './impressions';
import * as links from './links';
import * as lists from './lists';
import * as money from './money';
import * as navigation from './navigation';
import * as pictures from './pictures';
import * as plyx from './plyx';
import * as rating from './rating';
import * as session from './session';
import * as text from './text';
import * as time from './time';
import * as validation from './validation';

/** The app's services and helpers for code of any kind. */
export const utilities = {
  ...chat,
  ...device,
  ...distance,
  ...editors,
  ...feedback,
  ...files,
  ...impressions,
  ...links,
  ...lists,
  ...money,
  ...navigation,
  ...pictures,
  ...plyx,
  ...rating,
  ...session,
  ...text,
  ...time,
  ...validation,
  isTimeoutError,
};

connectTransport(utilities);
