import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { verticalScale } from '#/services/scaling';
import { useGetPlyxStatus } from '#/services/store/hooks';
import { type IconName, SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

/** The picture behind the top of a job, with the way back and the menu on it. */
export function JobCover({ onPressMenu }: { onPressMenu?: () => void }) {
  const { plyx_default_cover, default_cover } = images.job_detail;
  const cover = useGetPlyxStatus() ? plyx_default_cover : default_cover;
  return (
    <>
      <Image source={cover} style={styles.cover} resizeMode="cover" />
      <View style={styles.row}>
        <RoundButton icon="outlineArrowLeft" label="Quay lại" onPress={() => Actions.pop()} />
        <RoundButton icon="more2" label="Thao tác" onPress={onPressMenu} />
      </View>
    </>
  );
}

const RoundButton = ({ icon, label, onPress }: { icon: IconName; label: string; onPress?: () => void }) => (
  <Touchable aria-label={label} hitSlop={4} onPress={onPress} style={styles.button}>
    <SvgIcon name={icon} size={20} color={ColorEnum.gray700} />
  </Touchable>
);

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, width: '100%', height: verticalScale(237) },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: statusBarHeight + 8, paddingHorizontal: 16 },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20, backgroundColor: ColorEnum.white },
});
