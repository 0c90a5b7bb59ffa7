import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRecoveryCVData, removeRecoveryCVData } from '#/features/cv/drafts';
import type { RecoveryCVData } from '#/features/cv/model';
import { cvActions } from '#/features/cv/state/cvState';
import { ColorEnum } from '#/services/colors';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { timeText } from '#/services/utilities/timeText';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

/** Offers the new CV that the user has left without saving it. */
export function UnsavedCVDraftBanner() {
  const dispatch = useAppDispatch();
  const [draft, setDraft] = useDraft();
  if (!draft) return null;
  const { template, cvoData, cvStyle, createdAt } = draft;
  const discard = () => {
    setDraft(null);
    void removeRecoveryCVData();
    utilities.showMessage('Đã huỷ bản nháp');
  };
  return (
    <View style={styles.box}>
      <AppText style={styles.caption}>Bạn có CV chưa được lưu</AppText>
      <Touchable hitSlop={0} onPress={() => dispatch(cvActions.previewAutoSaveCreateCV())} style={styles.row}>
        <FallbackImage source={{ uri: template.thumbs.vi?.large }} contentPosition="top" style={styles.picture} />
        <View style={styles.fill}>
          <AppText style={styles.title} numberOfLines={1}>
            {cvoData.global?.cv_title || 'CV chưa lưu'}
          </AppText>
          <AppText style={styles.date}>{timeText(createdAt)}</AppText>
        </View>
        <VectorIcon kind="regular" name="chevron-right" color={ColorEnum.gray500} />
      </Touchable>
      <View style={styles.buttons}>
        <Button title="Huỷ bỏ" kind="secondary" size="medium" onPress={discard} style={styles.fill} textStyle={styles.red} />
        <Button
          title="Khôi phục"
          size="medium"
          onPress={() => dispatch(cvActions.createCVByTemplate({ template, lang: cvStyle.lang, recoveryMode: true }))}
          style={styles.fill}
        />
      </View>
    </View>
  );
}

/** Read anew whenever the user comes back to the screen. */
function useDraft() {
  const userId = useAppSelector(state => state.userState.info?.profile?.user_id);
  const [draft, setDraft] = useState<RecoveryCVData | null>(null);
  // The hook runs again for every new function.
  const read = useCallback(() => {
    let isGone = false;
    if (userId) void getRecoveryCVData().then(found => isGone || setDraft(found));
    return () => {
      isGone = true;
    };
  }, [userId]);
  useFocusEffect(read);
  return [draft, setDraft] as const;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  box: { gap: 12, padding: 12, borderRadius: 12, backgroundColor: ColorEnum.orange100 },
  caption: { fontSize: 14, lineHeight: 22, fontWeight: '600' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 8, borderRadius: 8, backgroundColor: ColorEnum.white },
  picture: { width: 64, height: 64, borderRadius: 4, backgroundColor: ColorEnum.neutral10 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  date: { fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  buttons: { flexDirection: 'row', gap: 12 },
  red: { color: ColorEnum.red50 },
});
