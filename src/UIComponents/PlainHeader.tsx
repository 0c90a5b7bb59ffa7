import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { moderateScale } from '#/services/scaling';
import { AppText } from './AppText';
import { SvgIcon } from './Icon';
import { Touchable } from './Touchable';

/** A back arrow in a large touch box and the title beside it. */
export function PlainHeader({ title }: { title?: string }) {
  return (
    <View style={styles.bar}>
      <Touchable onPress={() => Actions.pop()} aria-label="Quay lại" hitSlop={0} style={styles.back}>
        <SvgIcon name="arrowLeft" color={ColorEnum.gray700} />
      </Touchable>
      <AppText style={styles.title} role="heading" level={1}>
        {title}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 16,
    backgroundColor: ColorEnum.white,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.gray10,
  },
  back: { width: moderateScale(48), height: moderateScale(48), alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, paddingVertical: 6, fontSize: 16, fontWeight: '600' },
});
