import { type EventName, gaEvents } from '#/services/analytics';
import type { TabName } from '#/services/navigation';
import type { IconName } from '#/UIComponents/Icon';

export type TabRoute = {
  name: TabName;
  label: string;
  icon: IconName;
  focusedIcon: IconName;
  event: EventName;
  /** The user's picture stands in for the icon. */
  showsAvatar?: boolean;
};

const home: TabRoute = {
  name: 'Home',
  label: 'Trang chủ',
  icon: 'homeTabBarInActive',
  focusedIcon: 'homeTabBarActive',
  event: gaEvents.CLICK_HOME,
};
const cv: TabRoute = {
  name: 'CreateCV',
  label: 'CV & Profile',
  icon: 'cvAndProfileTabBarInActive',
  focusedIcon: 'cvAndProfileTabBarActive',
  event: gaEvents.CLICK_CVPROFILE,
};
const discovery: TabRoute = {
  name: 'Discovery',
  label: 'Khám phá',
  icon: 'discoverTabBarInActive',
  focusedIcon: 'discoverTabBarActive',
  event: gaEvents.PLYX_USER_DISCOVER_OPEN,
};
const linkra: TabRoute = {
  name: 'ListConversation',
  label: 'Linkra',
  icon: 'linkraTabBarInActive',
  focusedIcon: 'linkraTabBarActive',
  event: gaEvents.CLICK_LINKRA,
};
const notification: TabRoute = {
  name: 'Notification',
  label: 'Thông báo',
  icon: 'notificationTabBarInActive',
  focusedIcon: 'notificationTabBarActive',
  event: gaEvents.CLICK_NOTI,
};
const account: TabRoute = {
  name: 'AccountSettings',
  label: 'Tài khoản',
  icon: 'profileTabBarInActive',
  focusedIcon: 'profileTabBarActive',
  event: gaEvents.CLICK_ACCOUNT,
};

export const tabRoutes = [home, cv, linkra, notification, { ...account, showsAvatar: true }];
export const tabRoutesPlyx = [home, discovery, linkra, notification, account];
