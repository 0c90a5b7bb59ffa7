import { configs } from '#/services/configs';
import { useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { StyleDialog } from '../../components/StyleDialog';

type CVCustomizeModalProps = { show: boolean; onUpdate: () => void; onClose: () => void };

export function CVCustomizeModal(props: CVCustomizeModalProps) {
  const cv = useAppSelector(state => state.cvState);
  const template = cv.cvStructure.template;
  const isNew = cv.cvActionType === configs.cvActionType.CREATE;
  return (
    <StyleDialog
      {...props}
      label="Tuỳ chỉnh"
      style={cv}
      template={template}
      languages={isNew ? { caption: 'Ngôn ngữ CV', offered: template?.available_languages ?? [] } : undefined}
      onLanguage={utilities.setCVLanguage}
      onFont={utilities.setCVFont}
      onFontSize={utilities.setCVFontsize}
      onSpacing={utilities.setCVSpacing}
      onColor={utilities.setCVColor}
    />
  );
}
