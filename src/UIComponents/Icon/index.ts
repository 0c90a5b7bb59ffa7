export { type IconName, iconRegistry } from './iconRegistry';
export { SvgIcon } from './SvgIcon';
