import { type Ref, useImperativeHandle, useState } from 'react';
import { Image } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { Question, QuestionName } from '#/UIComponents/Question';

export type JobNotificationDeleteModalHandle = { show: (keyword: string, onConfirm: () => void) => void; close: () => void };

/** Asks before an alert goes. */
export function JobNotificationDeleteModal({ ref }: { ref?: Ref<JobNotificationDeleteModalHandle> }) {
  const [asked, setAsked] = useState<{ keyword: string; onConfirm: () => void }>();
  const close = () => setAsked(undefined);
  useImperativeHandle(ref, () => ({ show: (keyword, onConfirm) => setAsked({ keyword, onConfirm }), close }));
  const confirm = () => {
    asked?.onConfirm();
    close();
  };
  return (
    <Question
      open={asked !== undefined}
      onClose={close}
      closeButton={false}
      label="Xóa thông báo việc làm"
      picture={<Image source={images.confirm} style={{ width: 140, height: 140 }} resizeMode="contain" />}
      text={
        <>
          Bạn có chắc muốn xóa thông báo việc làm <QuestionName>"{asked?.keyword}"</QuestionName> không?
        </>
      }
      cancel="Hủy"
      action="Xóa"
      onAction={confirm}
      actionColors={{ fill: ColorEnum.danger, ink: ColorEnum.white }}
    />
  );
}
