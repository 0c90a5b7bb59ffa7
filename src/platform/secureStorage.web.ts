/** Browsers have no secure store. */
export { storage as secureStorage } from './storage';
