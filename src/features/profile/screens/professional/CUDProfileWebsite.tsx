import type { ScreenProps } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { trimAndRemoveMultipleSpace } from '#/services/utilities/text';
import { FormField } from '#/UIComponents/Form/FormField';
import { FormInput } from '#/UIComponents/Form/FormInput';
import { ItemPage } from '../../components/editors/ItemPage';
import { OtherName } from '../../components/editors/OtherName';
import { TypeChips } from '../../components/editors/TypeChips';
import { required, useCheckedForm } from '../../components/editors/useCheckedForm';
import { ProfessionalProfileWebsiteType } from '../../professionalCodes';
import type { WebsiteForm } from '../../professionalModel';
import { ProfileWebsiteImageMap, ProfileWebsiteMapNameData } from '../../professionalTables';
import { userSeniorActions } from '../../state/userSeniorState';

const { OTHER } = ProfessionalProfileWebsiteType;

/** Adds, changes or deletes a personal website. */
export function CUDProfileWebsite({ website }: ScreenProps<'CUDProfileWebsite'>) {
  const dispatch = useAppDispatch();
  const start: WebsiteForm = { ...website };
  const { form, errors, change, isRight } = useCheckedForm(start, ({ type, other_website, link }) => ({
    type: type ? undefined : 'Trang mạng xã hội không được để trống',
    other: type === OTHER ? required(other_website, 'Trang mạng xã hội khác không được để trống') : undefined,
    link: required(link, 'Đường dẫn không được để trống'),
  }));
  const { id, type, other_website, link } = form;
  const save = () => {
    if (!isRight()) return;
    const texts = { link: trimAndRemoveMultipleSpace(link), other_website: trimAndRemoveMultipleSpace(other_website) || undefined };
    dispatch(userSeniorActions.cuWebsiteProfile({ formData: { ...form, ...texts } }));
  };
  return (
    <ItemPage
      noun="trang web cá nhân"
      addButton="Thêm"
      deleteButton="Xóa trang web"
      isUpdate={Boolean(id)}
      onSave={save}
      onDelete={() => id && dispatch(userSeniorActions.deleteWebsiteProfile({ formData: { id } }))}
    >
      <FormField label="Trang mạng xã hội" required error={errors.type}>
        <TypeChips
          labels={ProfileWebsiteMapNameData}
          pictures={ProfileWebsiteImageMap}
          pictureSize={20}
          value={type}
          onChange={chosen => change({ type: chosen })}
        />
      </FormField>
      {type === OTHER && (
        <OtherName
          placeholder="Nhập trang mạng xã hội khác"
          value={other_website}
          error={errors.other}
          onChangeText={text => change({ other_website: text })}
        />
      )}
      <FormField label="Đường dẫn" required error={errors.link}>
        <FormInput
          placeholder="Nhập đường dẫn trang web cá nhân"
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          value={link ?? ''}
          invalid={Boolean(errors.link)}
          onChangeText={text => change({ link: text })}
        />
      </FormField>
    </ItemPage>
  );
}
