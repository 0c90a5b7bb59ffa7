import { useRef } from 'react';
import { ColorEnum } from '#/services/colors';
import type { ScreenProps } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { trimAndRemoveMultipleSpace } from '#/services/utilities/text';
import { FormField } from '#/UIComponents/Form/FormField';
import { FormOpenModal } from '#/UIComponents/Form/FormOpenModal';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { ItemPage } from '../../components/editors/ItemPage';
import { type LanguageFrameworkHandle, LanguageFrameworkModal } from '../../components/editors/LanguageFrameworkModal';
import { type LanguageLevelHandle, LanguageLevelSheet } from '../../components/editors/LanguageLevelSheet';
import { LanguagePickerModal } from '../../components/editors/LanguagePickerModal';
import { OtherName } from '../../components/editors/OtherName';
import type { PickerHandle } from '../../components/editors/pickers';
import { required, useCheckedForm } from '../../components/editors/useCheckedForm';
import { ProfessionalProfileLanguageEnum } from '../../professionalCodes';
import type { LanguageForm } from '../../professionalModel';
import { ProfileLanguageArrayData, ProfileLevelLanguageArrayData } from '../../professionalTables';
import { userSeniorActions } from '../../state/userSeniorState';

const { OTHER } = ProfessionalProfileLanguageEnum;

/** Adds, changes or deletes a foreign language. */
export function CUDProfileLanguage({ language }: ScreenProps<'CUDProfileLanguage'>) {
  const dispatch = useAppDispatch();
  const picker = useRef<PickerHandle>(null);
  const levels = useRef<LanguageLevelHandle>(null);
  const framework = useRef<LanguageFrameworkHandle>(null);
  const start: LanguageForm = { ...language };
  const { form, errors, change, isRight } = useCheckedForm(start, ({ language_id, other_language }) => ({
    language: language_id ? undefined : 'Ngoại ngữ không được để trống',
    other: language_id === OTHER ? required(other_language, 'Ngoại ngữ khác không được để trống') : undefined,
  }));
  const { id, language_id, other_language, level } = form;
  const chosen = ProfileLanguageArrayData.find(each => each.id === language_id);
  const chosenLevel = ProfileLevelLanguageArrayData.find(each => each.id === level);
  const save = () => {
    if (!isRight()) return;
    const formData = { ...form, other_language: trimAndRemoveMultipleSpace(other_language) || undefined };
    dispatch(userSeniorActions.cuLanguageProfile({ formData }));
  };
  return (
    <>
      <ItemPage
        noun="ngoại ngữ"
        isUpdate={Boolean(id)}
        onSave={save}
        onDelete={() => id && dispatch(userSeniorActions.deleteLanguageProfile({ formData: { id } }))}
      >
        <FormField label="Ngoại ngữ" required error={errors.language}>
          <FormOpenModal
            value={chosen?.name}
            placeholder="Ngoại ngữ của bạn"
            invalid={Boolean(errors.language)}
            onPress={() =>
              picker.current?.show({ selectedItems: chosen && [chosen], onSelect: entry => change({ language_id: entry.id }) })
            }
          />
        </FormField>
        {language_id === OTHER && (
          <OtherName
            placeholder="Nhập ngoại ngữ khác"
            value={other_language}
            error={errors.other}
            onChangeText={text => change({ other_language: text })}
          />
        )}
        <FormField
          label="Trình độ"
          icon={<VectorIcon kind="regular" name="circle-info" size={14} color={ColorEnum.neutral40} />}
          onPress={() => framework.current?.show()}
        >
          <FormOpenModal
            value={chosenLevel?.name}
            placeholder="Chọn trình độ"
            onPress={() => levels.current?.show({ selected: chosenLevel && [chosenLevel], onSelect: entry => change({ level: entry.id }) })}
          />
        </FormField>
      </ItemPage>
      <LanguagePickerModal ref={picker} />
      <LanguageLevelSheet ref={levels} />
      <LanguageFrameworkModal ref={framework} />
    </>
  );
}
