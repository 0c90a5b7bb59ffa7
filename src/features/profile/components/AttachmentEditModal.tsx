import { type Ref, useImperativeHandle, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { trimAndRemoveMultipleSpace } from '#/services/utilities/text';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { CloseButton } from '#/UIComponents/CloseButton';
import { Cover } from '#/UIComponents/Cover';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { FormField } from '#/UIComponents/Form/FormField';
import { FormInput } from '#/UIComponents/Form/FormInput';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import type { ProfileAttachment } from '../model';
import { DescriptionInput } from './editors/DescriptionInput';

type AttachmentEditOptions = {
  attachment: ProfileAttachment;
  /** Gets a copy with the new title and description. */
  onConfirm?: (attachment: ProfileAttachment) => void;
};
export type AttachmentEditHandle = { show: (options: AttachmentEditOptions) => void; hide: () => void };

/** Lets the user name and describe an attachment. */
export function AttachmentEditModal({ ref }: { ref?: Ref<AttachmentEditHandle> }) {
  const [open, setOpen] = useState(false);
  const [draft, setDraft] = useState<ProfileAttachment>();
  const [onConfirm, setOnConfirm] = useState<AttachmentEditOptions['onConfirm']>();
  const hide = () => setOpen(false);
  useImperativeHandle(ref, () => ({
    show: options => {
      setDraft(options.attachment);
      setOnConfirm(() => options.onConfirm);
      setOpen(true);
    },
    hide,
  }));

  const { image_url, title = '', description } = draft ?? {};
  const change = (fields: Partial<ProfileAttachment>) => setDraft(held => held && { ...held, ...fields });
  const confirm = () => {
    if (!draft) return;
    onConfirm?.({
      ...draft,
      title: trimAndRemoveMultipleSpace(title) || 'untitled',
      description: trimAndRemoveMultipleSpace(description),
    });
    hide();
  };
  return (
    <Cover open={open} onClose={hide} from="bottom" label="Chỉnh sửa">
      <View style={styles.head}>
        <View style={styles.side} />
        <AppText role="heading" style={styles.heading}>
          Chỉnh sửa
        </AppText>
        <CloseButton onPress={hide} />
      </View>
      <KeyboardScrollView
        showsVerticalScrollIndicator={false}
        footer={
          <View style={styles.footer}>
            <Button title="Cập nhật" onPress={confirm} />
          </View>
        }
      >
        <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.body}>
          {Boolean(image_url) && <FallbackImage source={{ uri: image_url }} style={styles.picture} />}
          <FormField label="Tiêu đề">
            <FormInput placeholder="Nhập tiêu đề" value={title} onChangeText={text => change({ title: text })} />
          </FormField>
          <FormField label="Mô tả">
            <DescriptionInput placeholder="Nhập mô tả" value={description} onChangeText={text => change({ description: text })} />
          </FormField>
        </Pressable>
      </KeyboardScrollView>
    </Cover>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  side: { width: 32 },
  heading: { flex: 1, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600' },
  body: { gap: 16, padding: 16 },
  picture: { height: 196, borderRadius: 12 },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
