import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { SelectBox } from '#/UIComponents/Form/SelectBox';
import { Glyph } from '#/UIComponents/Glyph';
import { NavBar } from '#/UIComponents/NavBar';
import { RoundButton } from '#/UIComponents/RoundButton';
import type { CVOptions, Id } from '../model';

/** Where a new document starts: four questions whose answers choose the templates. The last answers are there again. */
export function TemplateFinder({ title, languageLabel, languageName, onStart }: TemplateFinderProps) {
  const { categories, config } = useAppSelector(state => state.systemState.systemConfigs) ?? {};
  const last = useAppSelector(state => state.cvState.cvOptions);
  const [choices, setChoices] = useState<CVOptions>(last ?? {});
  const choose = (choice: CVOptions) => setChoices(held => ({ ...held, ...choice }));
  const { cvLanguage, cvCategory, cvExp, findJobStatus } = choices;

  const start = () => {
    if (!cvLanguage) return utilities.showMessage(`Vui lòng chọn ${languageName}`);
    if (!cvCategory) return utilities.showMessage('Vui lòng chọn ngành nghề');
    if (!cvExp) return utilities.showMessage('Vui lòng chọn kinh nghiệm');
    if (!findJobStatus) return utilities.showMessage('Vui lòng chọn nhu cầu tìm việc');
    onStart({ cvLanguage, cvCategory, cvExp, findJobStatus });
  };
  return (
    <View style={styles.screen}>
      <NavBar title={title} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <View style={styles.head}>
            <Glyph set="MDIcon" name="auto-fix" size={26} color={ColorEnum.main} />
            <AppText role="heading" style={styles.heading}>
              Điền thông tin để nhận gợi ý phù hợp
            </AppText>
          </View>
          <Question
            label={languageLabel}
            popupTitle="Chọn ngôn ngữ"
            invitation={`Chọn ${languageName}`}
            options={configs.cvLanguages}
            chosen={cvLanguage}
            onChoose={option => choose({ cvLanguage: option })}
          />
          <Question
            label="Ngành nghề"
            invitation="Chọn ngành nghề"
            options={categories ?? []}
            chosen={cvCategory}
            onChoose={option => choose({ cvCategory: option })}
          />
          <Question
            label="Kinh nghiệm"
            invitation="Chọn kinh nghiệm"
            options={Object.entries(config?.exp ?? {}).map(([id, name]) => ({ id, name }))}
            chosen={cvExp}
            onChoose={option => choose({ cvExp: option })}
          />
          <Question
            label="Nhu cầu tìm việc"
            invitation="Chọn trạng thái"
            options={jobSeeking}
            chosen={findJobStatus}
            onChoose={option => choose({ findJobStatus: option })}
          />
          <RoundButton title="Bắt đầu" backgroundColor={ColorEnum.main} onPress={start} style={styles.start} />
        </View>
      </ScrollView>
    </View>
  );
}
type TemplateFinderProps = {
  title: string;
  /** The first question */
  languageLabel: string;
  /** What it asks for, within a sentence */
  languageName: string;
  onStart: (choices: Required<CVOptions>) => void;
};

const jobSeeking = [
  { id: 1, name: 'Đang cần tìm việc' },
  { id: 0, name: 'Không có nhu cầu' },
];

function Question<Choice extends { id: Id; name: string }>({
  label,
  invitation,
  popupTitle = invitation,
  options,
  chosen,
  onChoose,
}: QuestionProps<Choice>) {
  return (
    <View style={styles.question}>
      <AppText style={styles.label}>{label}</AppText>
      <SelectBox title={chosen?.name ?? invitation} popupTitle={popupTitle} data={options} onSelectItem={onChoose} style={styles.field} />
    </View>
  );
}
type QuestionProps<Choice> = {
  label: string;
  invitation: string;
  popupTitle?: string;
  options: readonly Choice[];
  chosen?: Choice;
  onChoose: (option: Choice) => void;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.bgLight },
  content: { padding: 16, paddingBottom: 32 },
  card: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: ColorEnum.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral20,
  },
  heading: { flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '700', color: ColorEnum.main },
  question: { gap: 6 },
  label: { fontSize: 14, lineHeight: 22, fontWeight: '500' },
  field: { borderRadius: 8, borderColor: ColorEnum.neutral20 },
  start: { minWidth: 150, marginTop: 8 },
});
