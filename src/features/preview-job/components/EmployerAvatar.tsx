import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { FallbackImage } from '#/UIComponents/FallbackImage';

type EmployerAvatarProps = { size: number; avatar?: string; companyLogo?: string; isOnline?: boolean };

/** An employer's picture, with the company's logo in its corner. */
export const EmployerAvatar = ({ size, avatar, companyLogo, isOnline }: EmployerAvatarProps) => (
  <View style={{ width: size, height: size }}>
    <FallbackImage
      source={{ uri: avatar }}
      fallbackPic={companyLogo ? { uri: companyLogo } : images.plyx.employerAvatar}
      fallbackResizeMode={companyLogo ? 'contain' : 'cover'}
      style={[styles.picture, { width: size, height: size, borderRadius: size / 2 }]}
    />
    {isOnline && <View style={[styles.online, { top: size / 16, left: size / 16 }]} />}
    <View style={styles.company}>
      {Boolean(companyLogo) && <FallbackImage source={{ uri: companyLogo }} resizeMode="contain" style={styles.logo} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  picture: { borderWidth: 2, borderColor: ColorEnum.gray50 },
  online: {
    position: 'absolute',
    width: 10,
    height: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: ColorEnum.white,
    backgroundColor: ColorEnum.main,
  },
  company: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: ColorEnum.gray50,
    backgroundColor: ColorEnum.white,
  },
  logo: { width: 18, height: 18, borderRadius: 9 },
});
