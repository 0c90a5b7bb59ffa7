import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { Button } from '#/UIComponents/Button';
import type { ProfileSection } from '../../model';
import { profileActions } from '../../state/profileState';
import { type DeleteConfirmHandle, DeleteConfirmSheet } from '../DeleteConfirmSheet';
import { FormPage } from './FormPage';
import type { AnyItem } from './itemForm';

type EditedItem = {
  section: ProfileSection;
  /** The item that is changed; none to add one */
  item?: AnyItem;
  /** Its position, where it has no id */
  at?: number;
  /** Key of the form's route */
  form: string;
  /** New items go last, skills excepted, unless this is set. */
  isFirst?: boolean;
  /** What a success says; otherwise the server's own words */
  messages?: { added: string; changed: string; deleted: string };
};

/** Saves and deletes the one item that a form is about. The form closes once that has succeeded. */
export function useItemChange({ section, item, at, form, isFirst = section === 'skills', messages }: EditedItem) {
  const dispatch = useAppDispatch();
  const length = useAppSelector(state => state.profileState.profileOnlineInfo.profile?.[section]?.length);
  const [opened] = useState(item && { item, at, of: length });
  return {
    isUpdate: opened !== undefined,
    save: (changed: AnyItem) =>
      dispatch(
        profileActions.saveItem({
          ...{ section, item: changed, opened, form },
          isFirst,
          message: opened ? messages?.changed : messages?.added,
        }),
      ),
    remove: () => dispatch(profileActions.saveItem({ section, opened, form, message: messages?.deleted })),
  };
}

/** The page of every editor: one item's fields, the button that saves it and, for an old one, the button that deletes it. */
export function ItemPage({ noun, question = `thông tin ${noun}`, isUpdate, onSave, onDelete, children, ...page }: ItemPageProps) {
  const { addTitle = `Thêm ${noun}`, addButton = 'Thêm mới', deleteButton = `Xóa ${noun}` } = page;
  const sheet = useRef<DeleteConfirmHandle>(null);
  return (
    <>
      <FormPage title={isUpdate ? `Cập nhật ${noun}` : addTitle} button={isUpdate ? 'Cập nhật' : addButton} onSave={onSave}>
        {children}
        {isUpdate && (
          <View style={styles.end}>
            <Button
              title={deleteButton}
              onPress={() => sheet.current?.show({ onConfirm: onDelete })}
              style={styles.delete}
              textStyle={styles.deleteText}
            />
          </View>
        )}
      </FormPage>
      <DeleteConfirmSheet ref={sheet} title={`Xóa ${noun}`} text={`Bạn có chắc chắn muốn xóa ${question} này không?`} />
    </>
  );
}
type ItemPageProps = {
  /** What the item is called in titles */
  noun: string;
  /** What the question before a deletion calls it */
  question?: string;
  addTitle?: string;
  addButton?: string;
  deleteButton?: string;
  isUpdate: boolean;
  onSave: () => void;
  onDelete: () => void;
  children: ReactNode;
};

const styles = StyleSheet.create({
  end: { paddingTop: 16, borderTopWidth: 1, borderTopColor: ColorEnum.neutral20 },
  delete: { backgroundColor: ColorEnum.red10, borderColor: ColorEnum.red10 },
  deleteText: { color: ColorEnum.red50 },
});
