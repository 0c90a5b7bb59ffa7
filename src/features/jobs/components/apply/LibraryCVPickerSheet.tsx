import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { verticalScale } from '#/services/scaling';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { RadioMark } from '#/UIComponents/Form/ChoiceRow';
import { Sheet } from '#/UIComponents/Sheet';
import { Touchable } from '#/UIComponents/Touchable';
import { useCloseThen } from '#/UIComponents/useCloseThen';
import { fromOnlineCV, fromProfile, fromUploadedCV, type LibraryCV } from '../../cvSources';
import type { Id } from '../../model';
import { viewCV } from '../../viewCV';
import { UpdatedAt } from './UpdatedAt';
import { ViewCVButton } from './ViewCVButton';

type LibraryCVPickerSheetProps = { open: boolean; onClose: () => void; selectedId?: Id; onSelect: (cv: LibraryCV) => void };
type Entry = { cv: LibraryCV; url?: string };

/** All that the user can apply with, by kind. */
export function LibraryCVPickerSheet({ open, onClose, selectedId, onSelect }: LibraryCVPickerSheetProps) {
  const online = useAppSelector(state => state.userState.listCVs);
  const uploaded = useAppSelector(state => state.userState.listUploadCVs);
  const profile = useAppSelector(state => state.profileState.profileOnlineInfo.profile);
  const closeThen = useCloseThen(onClose);
  const groups: { title: string; entries: Entry[] }[] = [
    { title: 'CV Online', entries: online.filter(cv => cv.cv_id).map(cv => ({ cv: fromOnlineCV(cv), url: cv.preview_url })) },
    { title: 'CV đã tải lên', entries: uploaded.map(cv => ({ cv: fromUploadedCV(cv), url: cv.view_url })) },
    { title: 'Velka Profile', entries: profile?.cv_id ? [{ cv: fromProfile(profile), url: profile.preview_url }] : [] },
  ];
  return (
    <Sheet open={open} onClose={onClose} title="CV từ thư viện của tôi" height={verticalScale(541)} contentStyle={styles.groups}>
      {groups.map(
        ({ title, entries }) =>
          entries.length > 0 && (
            <View key={title}>
              <AppText style={styles.groupTitle}>{title.toUpperCase()}</AppText>
              {entries.map(({ cv, url }) => (
                <LibraryCVPickerRow
                  key={cv.id}
                  cv={cv}
                  isSelected={cv.id === selectedId}
                  onPress={() => {
                    onSelect(cv);
                    onClose();
                  }}
                  onView={() => url && closeThen(300, () => viewCV(url, cv.title))}
                />
              ))}
            </View>
          ),
      )}
    </Sheet>
  );
}

type LibraryCVPickerRowProps = { cv: LibraryCV; isSelected: boolean; onPress: () => void; onView: () => void };

const LibraryCVPickerRow = ({ cv, isSelected, onPress, onView }: LibraryCVPickerRowProps) => (
  <View style={styles.row}>
    <Touchable role="radio" aria-checked={isSelected} hitSlop={0} onPress={onPress} style={styles.choice}>
      <RadioMark active={isSelected} />
      <View style={styles.fill}>
        <AppText style={styles.title} numberOfLines={1}>
          {cv.title}
        </AppText>
        <UpdatedAt date={cv.updated_at} />
      </View>
    </Touchable>
    <ViewCVButton title={cv.title} onPress={onView} />
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  groups: { gap: 20 },
  groupTitle: { fontSize: 12, lineHeight: 16, fontWeight: '600', letterSpacing: 0.4, color: ColorEnum.gray500 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, borderBottomWidth: 1, borderBottomColor: ColorEnum.neutral10 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
});
