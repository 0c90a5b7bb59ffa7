import { Fragment } from 'react';
import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { moderateScale, verticalScale } from '#/services/scaling';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon, type VectorIconName } from '#/UIComponents/VectorIcon';
import { useVersionCheck } from '../../components/accountActions';

const accountLinks: SettingItemProps[] = [
  { image: images.settings.key, title: 'Đổi mật khẩu', onPress: Actions.ChangePassword },
  { image: images.settings.securitySafe, title: 'Cài đặt bảo mật', onPress: Actions.PrivacySettings },
  { image: images.settings.smsEdit, title: 'Cài đặt thông báo email', onPress: Actions.EmailNotiSetting },
  { image: images.settings.lock, title: 'Vô hiệu hóa tài khoản', onPress: Actions.InactiveAccount },
];
const supportLinks: SettingItemProps[] = [
  { image: images.settings.building4, title: 'Về Velka', onPress: Actions.About },
  { image: images.settings.taskSquare, title: 'Điều khoản dịch vụ', onPress: Actions.Term },
  { image: images.settings.securitySafe, title: 'Chính sách bảo mật', onPress: Actions.Policy },
  { image: images.settings.calling, title: 'Trợ giúp', onPress: Actions.Help },
  { image: images.settings.like, title: 'Đánh giá ứng dụng', onPress: () => void utilities.rateApp() },
];

export const AccountSettingLinks = () =>
  accountLinks.map((link, index) => (
    <Fragment key={link.title}>
      {index > 0 && <View style={styles.line} />}
      <SettingItem {...link} />
    </Fragment>
  ));

export function PolicySupportLinks() {
  const checkVersion = useVersionCheck();
  const links = [
    ...supportLinks,
    { icon: 'arrows-rotate', title: 'Kiểm tra bản cập nhật mới', onPress: checkVersion, isAction: true } as const,
  ];
  return links.map(link => (
    <Fragment key={link.title}>
      <SettingItem {...link} />
      <View style={styles.line} />
    </Fragment>
  ));
}

type SettingItemProps = {
  image?: ImageRequireSource;
  icon?: VectorIconName<'regular'>;
  title: string;
  onPress: () => void;
  /** Acts in place, so no arrow leads away. */
  isAction?: boolean;
};

const SettingItem = ({ image, icon, title, onPress, isAction }: SettingItemProps) => (
  <Touchable onPress={onPress} hitSlop={0} style={styles.item}>
    <View style={styles.mark}>
      {image && <Image source={image} style={styles.picture} resizeMode="contain" />}
      {icon && <VectorIcon kind="regular" name={icon} size={20} color={ColorEnum.gray700} />}
    </View>
    <AppText style={styles.title}>{title}</AppText>
    {!isAction && <VectorIcon kind="regular" name="arrow-right" size={moderateScale(18)} color={ColorEnum.gray400} />}
  </Touchable>
);

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: verticalScale(56),
    paddingHorizontal: moderateScale(16),
    paddingVertical: 8,
  },
  mark: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 24, height: 24 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500' },
  line: { height: 1, marginHorizontal: moderateScale(16), backgroundColor: ColorEnum.neutral10 },
});
