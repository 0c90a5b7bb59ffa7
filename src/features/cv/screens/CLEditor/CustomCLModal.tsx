import { configs } from '#/services/configs';
import { useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { StyleDialog } from '../../components/StyleDialog';
import { CVLanguageEnum } from '../../model';

type CustomCLModalProps = { show: boolean; onUpdate: () => void; onClose: () => void };

export function CustomCLModal(props: CustomCLModalProps) {
  const letter = useAppSelector(state => state.clState);
  const offered = Object.values(CVLanguageEnum).filter(language => letter.selectedCL[language] === 1);
  return (
    <StyleDialog
      {...props}
      label="Tuỳ chỉnh thiết kế"
      style={letter}
      template={letter.clStructure.template}
      languages={letter.clActionType === configs.cvActionType.CREATE ? { caption: 'Ngôn ngữ Cover Letter', offered } : undefined}
      onLanguage={utilities.setCLLanguage}
      onFont={utilities.setCLFont}
      onFontSize={utilities.setCLFontsize}
      onSpacing={utilities.setCLSpacing}
      onColor={utilities.setCLColor}
    />
  );
}
