import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Actions, type ScreenProps } from '#/services/navigation';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { ClassicForm, DescriptionField, LabelledField } from '../../components/classic/ClassicForm';
import { BorderedTextInput } from '../../components/classic/fields';

/** The words that go with a picture or a link. They return to the form below, which saves them with its item. */
export function EditAttachment({ attachment, index }: ScreenProps<'EditAttachment'>) {
  const { height } = useWindowDimensions();
  const [title, setTitle] = useState(attachment?.title ?? '');
  const [description, setDescription] = useState(attachment?.description ?? '');
  const saveAttachment = () => Actions.pop(attachment && { attachment: { ...attachment, title, description }, index });
  return (
    <ClassicForm title="Chỉnh sửa" cancel="Quay lại" button="Lưu" onSave={saveAttachment}>
      <FallbackImage source={{ uri: attachment?.image_url }} style={[styles.picture, { height: 0.35 * height }]} />
      <LabelledField label="Tiêu đề">
        <BorderedTextInput placeholder="Tiêu đề của ảnh" value={title} onChangeText={setTitle} />
      </LabelledField>
      <DescriptionField
        label="Mô tả"
        placeholder="Mô tả chi tiết nội dung để nhà tuyển dụng hiểu rõ bạn hơn"
        value={description}
        onChangeText={setDescription}
      />
    </ClassicForm>
  );
}

const styles = StyleSheet.create({
  picture: { marginHorizontal: -16, marginTop: -16 },
});
