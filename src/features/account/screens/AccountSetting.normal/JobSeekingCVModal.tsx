import { ActivityIndicator, ImageBackground, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { useAppSelector } from '#/services/store/hooks';
import { dayText } from '#/services/utilities/timeText';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { CloseButton } from '#/UIComponents/CloseButton';
import { ErrorView } from '#/UIComponents/ErrorView';
import { TickMark } from '#/UIComponents/Form/ChoiceRow';
import { FormError } from '#/UIComponents/Form/FormError';
import { Sheet } from '#/UIComponents/Sheet';
import { Touchable } from '#/UIComponents/Touchable';
import { type CVChoice, noCV } from './useCVChoice';

/** The user says which CVs employers may see, and with that turns job seeking on. */
export function JobSeekingCVModal({ choice }: { choice: CVChoice }) {
  const isMissing = choice.isTouched && choice.isEmpty;
  return (
    <Sheet
      open={choice.isOpen}
      onClose={choice.hide}
      label="Vui lòng lựa chọn các CV bạn muốn bật tìm việc"
      height={702}
      scroll={false}
      contentStyle={styles.content}
      header={
        <ImageBackground source={images.modal_find_job.bg_header} resizeMode="cover" style={styles.head} imageStyle={styles.picture}>
          <AppText role="heading" style={styles.title}>
            {'Vui lòng lựa chọn các CV\nbạn muốn bật tìm việc'}
          </AppText>
          <CloseButton onPress={choice.hide} />
        </ImageBackground>
      }
      footer={
        <Button
          title="Bật tìm việc ngay"
          disabled={choice.isLoading || (choice.isEmpty && !choice.isIncomplete)}
          onPress={choice.confirm}
          style={Platform.OS === 'ios' && styles.iosButton}
        />
      }
    >
      <View style={[styles.box, isMissing && styles.invalid]}>
        {choice.isLoading ? <ActivityIndicator size="large" color={ColorEnum.main} style={styles.fill} /> : <CVLists choice={choice} />}
      </View>
      <FormError message={isMissing ? 'Vui lòng chọn CV bạn muốn bật tìm việc' : undefined} />
      <AppText style={styles.note}>Khi bật tìm việc, bạn đồng thời cũng cho phép NTD tìm kiếm và xem các CV đã chọn của mình</AppText>
    </Sheet>
  );
}

function CVLists({ choice: { chosen, toggleCV, toggleUpload, isIncomplete, retry } }: { choice: CVChoice }) {
  const online = useAppSelector(state => state.userState.listCVs);
  const uploaded = useAppSelector(state => state.userState.listUploadCVs);
  if (!online.length && !uploaded.length)
    return isIncomplete ? <ErrorView onRetry={retry} style={styles.fill} /> : <AppText style={[styles.note, styles.none]}>{noCV}</AppText>;
  return (
    <ScrollView contentContainerStyle={styles.lists}>
      {online.length > 0 && <AppText style={[styles.kind, styles.capitals]}>CV Online</AppText>}
      {online.map(cv => (
        <JobSeekingCVItem key={cv.cv_id} cv={cv} isChosen={chosen.cvIds.includes(cv.cv_id)} onPress={() => toggleCV(cv.cv_id)} />
      ))}
      {online.length > 0 && uploaded.length > 0 && <View style={styles.line} />}
      {uploaded.length > 0 && <AppText style={styles.kind}>CV Upload</AppText>}
      {uploaded.map(cv => (
        <JobSeekingCVItem key={cv.id} cv={cv} isChosen={chosen.cvUploadIds.includes(cv.id)} onPress={() => toggleUpload(cv.id)} />
      ))}
    </ScrollView>
  );
}

type JobSeekingCVItemProps = { cv: { title: string; updated_at?: string }; isChosen: boolean; onPress: () => void };

function JobSeekingCVItem({ cv: { title, updated_at }, isChosen, onPress }: JobSeekingCVItemProps) {
  const changed = dayText(updated_at);
  return (
    <Touchable role="checkbox" aria-checked={isChosen} hitSlop={0} onPress={onPress} style={styles.item}>
      <TickMark active={isChosen} />
      <View style={styles.texts}>
        <AppText style={styles.name}>{title}</AppText>
        {changed && <AppText style={styles.date}>Cập nhật ngày: {changed}</AppText>}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, minHeight: 88, padding: 16 },
  picture: configs.commonStyles.ground,
  title: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  content: { gap: 12 },
  box: { flex: 1, borderWidth: 1, borderRadius: 12, borderColor: ColorEnum.neutral20, overflow: 'hidden' },
  invalid: { borderColor: ColorEnum.red50 },
  fill: { flex: 1 },
  none: { padding: 24, textAlign: 'center' },
  lists: { padding: 16, paddingVertical: 12 },
  kind: { paddingVertical: 4, fontSize: 13, lineHeight: 20, fontWeight: '600', color: ColorEnum.gray500 },
  capitals: { textTransform: 'uppercase' },
  line: { height: 1, marginVertical: 12, backgroundColor: ColorEnum.neutral20 },
  item: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, minHeight: 48, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
  date: { fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  note: { fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  iosButton: { marginBottom: 20 },
});
