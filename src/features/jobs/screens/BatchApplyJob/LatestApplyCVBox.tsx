import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

/** The last CV goes again unless the user asks for another. */
export function LatestApplyCVBox({ onPressEdit }: { onPressEdit: () => void }) {
  const latest = useAppSelector(state => state.userState.latestApply);
  if (!latest) return null;
  return (
    <View style={styles.box}>
      <View style={styles.fill}>
        <AppText style={styles.heading}>CV ứng tuyển gần nhất</AppText>
        <AppText style={styles.title} numberOfLines={1}>
          {latest.cv_title}
        </AppText>
      </View>
      <Touchable onPress={onPressEdit} style={styles.edit}>
        <VectorIcon kind="regular" name="pen" size={14} color={ColorEnum.main} />
        <AppText style={styles.editText}>Thay đổi</AppText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: ColorEnum.main,
    backgroundColor: ColorEnum.accentPrimary10,
  },
  heading: { fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  title: { fontSize: 14, lineHeight: 22, fontWeight: '600' },
  edit: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  editText: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
});
