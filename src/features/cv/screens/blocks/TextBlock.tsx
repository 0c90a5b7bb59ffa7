import { useForm } from 'react-hook-form';
import { View } from 'react-native';
import { Actions } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { isEqual } from '#/services/utilities/isEqual';
import { yupResolver } from '#/UIComponents/Form/yupResolver';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { BlockEditorHeader } from '../../components/blocks/BlockEditorHeader';
import { BlockFooter } from '../../components/blocks/BlockFooter';
import { blockEditorStyles } from '../../components/blocks/blockEditorStyles';
import { RichTextField } from '../../components/blocks/RichTextField';
import { storeBlockTitle, useBlockTitle } from '../../components/blocks/useBlockTitle';
import { useOpenCV } from '../../components/useOpenCV';
import { VALIDATOR_OF_BLOCK } from '../../schemas';
import { useUnfinished } from '../../unfinished';

const textBlocks = {
  skills: { name: 'skills', title: 'Kỹ năng', label: 'Kỹ năng', placeholder: 'Nhập mô tả', button: 'Xem trước' },
  additional_info: { name: 'details', title: 'Thông tin thêm', label: 'Thông tin', placeholder: 'Nhập mô tả', button: 'Xem trước' },
  interests: { name: 'interests', title: 'Sở thích', label: 'Sở thích', placeholder: 'Nhập sở thích', button: 'Xem trước' },
  objective: {
    ...{ name: 'objective', title: 'Mục tiêu nghề nghiệp', label: 'Mục tiêu nghề nghiệp', button: 'Lưu' },
    placeholder: 'Nhập mục tiêu nghề nghiệp của bạn',
    written: 'Cập nhật mục tiêu nghề nghiệp thành công',
  },
};
type TextBlockKey = keyof typeof textBlocks;

const textBlock = (blockName: TextBlockKey) => (props: { defaultTitle?: string }) => <TextBlock {...props} blockName={blockName} />;
export const Skills = textBlock('skills');
export const AdditionInfo = textBlock('additional_info');
export const Interests = textBlock('interests');
export const Target = textBlock('objective');

/** A block that is one formatted text. */
function TextBlock({ blockName, defaultTitle }: { blockName: TextBlockKey; defaultTitle?: string }) {
  const { name, label, placeholder, button, written }: TextBlockTexts = textBlocks[blockName];
  const stored: Values | undefined = useOpenCV().cvoData[blockName];
  const { title, titleInvalid, editable, onChangeTitle } = useBlockTitle(defaultTitle ?? textBlocks[blockName].title, blockName);
  const { control, handleSubmit, getValues } = useForm<Values>({
    defaultValues: stored ?? { [name]: '' },
    resolver: yupResolver(VALIDATOR_OF_BLOCK[blockName]),
  });
  useUnfinished(inFront => {
    const block = { ...getValues(), ...inFront };
    return isEqual(block, stored ?? { [name]: '' }) ? {} : { [blockName]: block };
  });
  const save = handleSubmit(block => {
    if (!title) return;
    utilities.setCVData(blockName, block);
    storeBlockTitle(blockName, title);
    Actions.pop();
  });
  return (
    <View style={blockEditorStyles.screen}>
      <BlockEditorHeader {...{ title, editable, onChangeTitle }} invalid={titleInvalid} onCancel={() => Actions.pop()} />
      <KeyboardScrollView contentContainerStyle={blockEditorStyles.body} footer={<BlockFooter title={button} onPress={save} />}>
        <RichTextField
          {...{ control, name, label, placeholder }}
          required
          action={title}
          onSave={() => written && utilities.showMessage(written, 'success')}
        />
      </KeyboardScrollView>
    </View>
  );
}
type Values = Record<string, string | undefined>;
type TextBlockTexts = { name: string; label: string; placeholder: string; button: string; written?: string };
