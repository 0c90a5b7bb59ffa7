import { type ReactNode, useEffect, useRef, useState } from 'react';
import { FlatList, Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { changeAlias } from '#/services/utilities/text';
import { AppText } from '#/UIComponents/AppText';
import { Cover } from '#/UIComponents/Cover';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { fieldStyles } from '#/UIComponents/Form/fieldStyles';
import { Input } from '#/UIComponents/Form/Input';
import { useTypingPause } from '#/UIComponents/Form/useTypingPause';
import { Glyph } from '#/UIComponents/Glyph';
import { Touchable } from '#/UIComponents/Touchable';
import type { InstitutionSuggestion, SkillSuggestion } from '../../model';
import { profileSearchActions } from '../../state/profileSearchState';

// The owner shows and hides these pickers. All take the user's own words.

type PickerProps = { show: boolean /** Also follows every choice */; onClose: () => void };

export function SchoolPickerModal({
  onSelectSchool,
  ...picker
}: PickerProps & { onSelectSchool: (school: InstitutionSuggestion) => void }) {
  const dispatch = useAppDispatch();
  const schools = useAppSelector(state => state.profileSearchState.schools);
  const { text, type } = useKeyword(keyword => dispatch(profileSearchActions.searchSchool({ keyword })));
  return (
    <PickerPage
      {...picker}
      label="Chọn trường học"
      from="fade"
      onHidden={() => type('')}
      text={text}
      onType={type}
      rows={text.trim() ? [{ name: text, code: 'UNKNOWN' }, ...schools] : schools}
      drawRow={school => <Institution {...school} details={school.code} glyph="icon-school" />}
      onSelect={onSelectSchool}
    />
  );
}

export function CompanyPickerModal({
  onSelectCompany,
  ...picker
}: PickerProps & { onSelectCompany: (company: InstitutionSuggestion) => void }) {
  const dispatch = useAppDispatch();
  const companies = useAppSelector(state => state.profileSearchState.companies);
  const { text, type } = useKeyword(keyword => dispatch(profileSearchActions.searchCompany({ keyword })));
  return (
    <PickerPage
      {...picker}
      label="Chọn công ty"
      text={text}
      onType={type}
      rows={text.trim() ? [{ name: text, address: 'Chưa cập nhật địa chỉ' }, ...companies] : companies}
      drawRow={company => <Institution {...company} details={company.address} glyph="icon-job" />}
      onSelect={onSelectCompany}
    />
  );
}

export function SkillPickerModal({ onSelectSkill, ...picker }: PickerProps & { onSelectSkill: (skill: SkillSuggestion) => void }) {
  const dispatch = useAppDispatch();
  const skills = useAppSelector(state => state.profileSearchState.skills);
  const { text, type } = useKeyword(keyword => dispatch(profileSearchActions.searchSkill({ keyword })));
  return (
    <PickerPage
      {...picker}
      label="Chọn kỹ năng"
      text={text}
      onType={type}
      rows={text.trim() ? [{ name: text }, ...skills] : skills}
      drawRow={({ name, image, image_url }) => <Institution name={name} logo={image} logo_url={image_url} glyph="icon-skill" />}
      onSelect={onSelectSkill}
    />
  );
}

type SuggestionPickerModalProps = PickerProps & { dataType: 'major' | 'position'; onSelect: (text: string) => void };

/** Plain texts of the configuration. The last row is what was typed, be it nothing. */
export function SuggestionPickerModal({ dataType, ...picker }: SuggestionPickerModalProps) {
  const entries = useAppSelector(state => state.systemState.systemConfigs?.[`profile_${dataType}`]) ?? [];
  const [text, setText] = useState('');
  const keyword = changeAlias(text);
  return (
    <PickerPage
      {...picker}
      label={dataType === 'major' ? 'Chọn chuyên ngành' : 'Chọn vị trí'}
      text={text}
      onType={setText}
      onSubmit={() => {
        picker.onSelect(text);
        picker.onClose();
      }}
      rows={[...entries.filter(entry => changeAlias(entry).includes(keyword)), text]}
      drawRow={entry => <AppText style={styles.text}>{entry}</AppText>}
    />
  );
}

/** What is typed. The search follows when the typing pauses, and never for blanks. */
function useKeyword(search: (keyword: string) => void) {
  const [text, setText] = useState('');
  const pause = useTypingPause(500, search);
  const type = (typed: string) => {
    setText(typed);
    if (typed.trim()) pause.type(typed);
    else pause.cancel();
  };
  return { text, type };
}

function PickerPage<Row>({
  show,
  onClose,
  from = 'bottom',
  label,
  onHidden,
  text,
  onType,
  onSubmit,
  rows,
  drawRow,
  onSelect,
}: PickerPageProps<Row>) {
  const input = useRef<TextInput>(null);
  useEffect(() => {
    if (!show) return;
    const focus = setTimeout(() => input.current?.focus(), 500);
    return () => clearTimeout(focus);
  }, [show]);
  const choose = (row: Row) => {
    Keyboard.dismiss();
    onSelect(row);
    onClose();
  };
  return (
    <Cover open={show} onClose={onClose} onHidden={onHidden} from={from} label={label}>
      <View style={styles.head}>
        <Touchable onPress={onClose} aria-label="Quay lại">
          <Glyph name="icon-back" size={35} color="#333" />
        </Touchable>
        <View style={[fieldStyles.box, fieldStyles.row, styles.search]}>
          <Input
            ref={input}
            placeholder="Nhập vào từ khoá"
            autoCorrect={false}
            returnKeyType="done"
            value={text}
            onChangeText={onType}
            onSubmitEditing={onSubmit}
            style={fieldStyles.inputInRow}
          />
          {text.trim() !== '' && (
            <Touchable onPress={() => onType('')} aria-label="Xóa nội dung tìm kiếm">
              <Glyph name="icon-close" size={20} color={ColorEnum.gray400} />
            </Touchable>
          )}
        </View>
      </View>
      <FlatList
        data={rows}
        keyExtractor={(_, index) => String(index)}
        initialNumToRender={14}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        renderItem={({ item }) => (
          <Touchable hitSlop={0} onPress={() => choose(item)} style={styles.row}>
            {drawRow(item)}
          </Touchable>
        )}
      />
    </Cover>
  );
}
type PickerPageProps<Row> = PickerProps & {
  label: string;
  from?: 'bottom' | 'fade';
  onHidden?: () => void;
  text: string;
  onType: (text: string) => void;
  onSubmit?: () => void;
  rows: Row[];
  drawRow: (row: Row) => ReactNode;
  onSelect: (row: Row) => void;
};

const Institution = ({ name, logo, logo_url, details, glyph }: InstitutionSuggestion & { details?: string; glyph: string }) => (
  <>
    {logo ? (
      <FallbackImage source={{ uri: logo_url }} resizeMode="contain" style={styles.logo} />
    ) : (
      <View style={[styles.logo, styles.badge]}>
        <Glyph aria-hidden name={glyph} size={26} color={ColorEnum.white} />
      </View>
    )}
    <View style={styles.texts}>
      <AppText style={styles.name}>{name}</AppText>
      {details && <AppText style={styles.details}>{details}</AppText>}
    </View>
  </>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: 8, paddingRight: 16, paddingVertical: 8 },
  search: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  text: { flex: 1, fontSize: 14, lineHeight: 22, color: '#333' },
  logo: { width: 50, height: 50 },
  badge: { alignItems: 'center', justifyContent: 'center', borderRadius: 25, backgroundColor: ColorEnum.gray400 },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: '#333' },
  details: { fontSize: 13, lineHeight: 18, color: ColorEnum.gray500 },
});
