import { type ReactNode, type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { Button } from '#/UIComponents/Button';
import { KeyboardScrollView, type KeyboardScrollViewHandle } from '#/UIComponents/KeyboardScrollView';
import { TitleBackHeader } from '#/UIComponents/TitleBackHeader';
import type { ProfileSection } from '../../model';
import { profileActions } from '../../state/profileState';
import { type DeleteConfirmHandle, DeleteConfirmSheet } from '../DeleteConfirmSheet';
import type { AnyItem } from './itemForm';

type EditedItem = {
  section: ProfileSection;
  /** The item that is changed; none to add one */
  item?: AnyItem;
  /** Its position, where it has no id */
  at?: number;
  /** Key of the form's route */
  form: string;
  /** What a success says; otherwise the server's own words */
  messages?: { added: string; changed: string; deleted: string };
};

/** Saves and deletes the one item that a form is about. The form closes once that has succeeded. */
export function useItemChange({ section, item, at, form, messages }: EditedItem) {
  const dispatch = useAppDispatch();
  const length = useAppSelector(state => state.profileState.profileOnlineInfo.profile?.[section]?.length);
  const [opened] = useState(item && { item, at, of: length });
  return {
    isUpdate: opened !== undefined,
    save: (changed: AnyItem) =>
      dispatch(
        profileActions.saveItem({
          ...{ section, item: changed, opened, form },
          isFirst: section === 'skills',
          message: opened ? messages?.changed : messages?.added,
        }),
      ),
    remove: () => dispatch(profileActions.saveItem({ section, opened, form, message: messages?.deleted })),
  };
}

/** The page of every editor: one item's fields, the button that saves it and, for an old one, the button that deletes it. */
export function ItemPage({ ref, noun, question, isUpdate, onSave, onDelete, children }: ItemPageProps) {
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<DeleteConfirmHandle>(null);
  return (
    <View style={styles.page}>
      <TitleBackHeader title={`${isUpdate ? 'Cập nhật' : 'Thêm'} ${noun}`} />
      <KeyboardScrollView
        ref={ref}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.body}
        footer={
          <View style={[styles.footer, { paddingBottom: 12 + bottom }]}>
            <Button title={isUpdate ? 'Cập nhật' : 'Thêm mới'} onPress={onSave} />
          </View>
        }
      >
        {children}
        {isUpdate && (
          <View style={styles.end}>
            <Button
              title={`Xóa ${noun}`}
              onPress={() => sheet.current?.show({ onConfirm: onDelete })}
              style={styles.delete}
              textStyle={styles.deleteText}
            />
          </View>
        )}
      </KeyboardScrollView>
      <DeleteConfirmSheet
        ref={sheet}
        title={`Xóa ${noun}`}
        text={`Bạn có chắc chắn muốn xóa ${question ?? `thông tin ${noun}`} này không?`}
      />
    </View>
  );
}
type ItemPageProps = {
  ref?: Ref<KeyboardScrollViewHandle>;
  /** What the item is called in titles */
  noun: string;
  /** What the question before a deletion calls it */
  question?: string;
  isUpdate: boolean;
  onSave: () => void;
  onDelete: () => void;
  children: ReactNode;
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  body: { padding: 16, gap: 16 },
  footer: {
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: ColorEnum.neutral10,
    backgroundColor: ColorEnum.white,
  },
  end: { paddingTop: 16, borderTopWidth: 1, borderTopColor: ColorEnum.neutral20 },
  delete: { backgroundColor: ColorEnum.red10, borderColor: ColorEnum.red10 },
  deleteText: { color: ColorEnum.red50 },
});
