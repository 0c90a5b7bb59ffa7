import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';
import { SelectBox } from '#/UIComponents/Form/SelectBox';
import { ColorDots } from '../../components/ColorDots';
import { clActions } from '../../state/clState';

type CustomCLModalProps = { show: boolean; onUpdate: () => void; onClose: () => void };

/** What the letter looks like. Every choice counts at once; another language needs "Cập nhật". */
export function CustomCLModal({ show, onUpdate, onClose }: CustomCLModalProps) {
  const dispatch = useAppDispatch();
  const { font, fontsize, spacing, color, clStructure, selectedCL, clActionType } = useAppSelector(state => state.clState);
  const [language, setLanguage] = useState<string>();
  const fonts = (clStructure.template?.fonts ?? []).map(({ value, title }) => ({ id: value, name: title }));
  const colors = clStructure.template?.colors ?? [];
  return (
    <Dialog open={show} onClose={onClose} label="Tuỳ chỉnh thiết kế" contentStyle={styles.card}>
      {clActionType === configs.cvActionType.CREATE && (
        <Choice
          caption="Ngôn ngữ Cover Letter"
          invitation="Chọn ngôn ngữ CV"
          options={configs.cvLanguages.filter(({ id }) => selectedCL[id] === 1)}
          chosen={language}
          onChoose={lang => {
            setLanguage(lang);
            dispatch(clActions.setCLLanguage({ lang }));
          }}
        />
      )}
      <Choice
        caption="Font chữ"
        invitation="Chọn font chữ"
        options={fonts}
        chosen={font || 'default'}
        onChoose={font => dispatch(clActions.setCLFont({ font }))}
      />
      <Choice
        caption="Cỡ chữ"
        invitation="Chọn cỡ chữ"
        options={configs.cvFontSize}
        chosen={fontsize || 'normal'}
        onChoose={fontSize => dispatch(clActions.setCLFontSize({ fontSize }))}
      />
      <Choice
        caption="Giãn dòng"
        invitation="Chọn giãn dòng"
        options={configs.cvSpacing}
        chosen={spacing}
        onChoose={spacing => dispatch(clActions.setCLSpacing({ spacing }))}
      />
      {colors.length > 0 && (
        <View style={styles.choice}>
          <AppText style={styles.caption}>Màu sắc</AppText>
          <ColorDots
            colors={colors}
            selected={colors.indexOf(color ?? '')}
            onSelect={index => dispatch(clActions.setCLColor({ color: colors[index] }))}
          />
        </View>
      )}
      <Button title="Cập nhật" onPress={onUpdate} />
    </Dialog>
  );
}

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
  field: { borderRadius: 8, borderColor: ColorEnum.neutral20 },
});
