import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';
import { SelectBox } from '#/UIComponents/Form/SelectBox';
import type { CVLanguageEnum, CVStructure, CVStyle } from '../model';
import { ColorDots } from './ColorDots';

/** What a CV or letter looks like. Every choice counts at once; another language needs "Cập nhật". */
export function StyleDialog({ show, onClose, onUpdate, label, style, template, languages, ...choose }: StyleDialogProps) {
  const [language, setLanguage] = useState<string>();
  const fonts = (template?.fonts ?? []).map(({ value, title }) => ({ id: value, name: title }));
  const colors = template?.colors ?? [];
  return (
    <Dialog open={show} onClose={onClose} label={label} contentStyle={styles.card}>
      {languages && (
        <Choice
          caption={languages.caption}
          invitation="Chọn ngôn ngữ CV"
          options={configs.cvLanguages.filter(({ id }) => languages.offered.includes(id))}
          // One that could not be loaded is not the chosen one.
          chosen={language === style.lang ? language : undefined}
          onChoose={lang => {
            setLanguage(lang);
            choose.onLanguage(lang);
          }}
        />
      )}
      <Choice caption="Font chữ" invitation="Chọn font chữ" options={fonts} chosen={style.font || 'default'} onChoose={choose.onFont} />
      <Choice
        caption="Cỡ chữ"
        invitation="Chọn cỡ chữ"
        options={configs.cvFontSize}
        chosen={style.fontsize || 'normal'}
        onChoose={choose.onFontSize}
      />
      <Choice
        caption="Giãn dòng"
        invitation="Chọn giãn dòng"
        options={configs.cvSpacing}
        chosen={style.spacing}
        onChoose={choose.onSpacing}
      />
      {colors.length > 0 && (
        <View style={styles.choice}>
          <AppText style={styles.caption}>Màu sắc</AppText>
          <ColorDots
            colors={colors}
            selected={colors.indexOf(style.color ?? '')}
            onSelect={index => choose.onColor(colors[index])}
            style={styles.colors}
          />
        </View>
      )}
      <Button title="Cập nhật" onPress={onUpdate} />
    </Dialog>
  );
}
type StyleDialogProps = {
  show: boolean;
  onClose: () => void;
  onUpdate: () => void;
  label: string;
  style: CVStyle;
  template?: CVStructure['template'];
  /** Missing where the language is settled. */
  languages?: { caption: string; offered: readonly CVLanguageEnum[] };
  onLanguage: (language: CVLanguageEnum) => void;
  onFont: (font: string) => void;
  onFontSize: (fontSize: string) => void;
  onSpacing: (spacing: string) => void;
  onColor: (color: string) => void;
};

function Choice<Value extends string>({ caption, invitation, options, chosen, onChoose }: ChoiceProps<Value>) {
  return (
    <View style={styles.choice}>
      <AppText style={styles.caption}>{caption}</AppText>
      <SelectBox
        title={options.find(({ id }) => id === chosen)?.name ?? invitation}
        popupTitle={invitation}
        data={options}
        onSelectItem={({ id }) => onChoose(id)}
        style={styles.field}
      />
    </View>
  );
}
type ChoiceProps<Value> = {
  caption: string;
  invitation: string;
  options: readonly { id: Value; name: string }[];
  chosen?: string;
  onChoose: (value: Value) => void;
};

const styles = StyleSheet.create({
  card: { gap: 16 },
  choice: { gap: 6 },
  caption: { fontSize: 14, lineHeight: 22, fontWeight: '500', color: ColorEnum.gray700 },
  colors: { justifyContent: 'center' },
  field: { borderRadius: 8, borderColor: ColorEnum.neutral20 },
});
