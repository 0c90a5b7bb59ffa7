import { Image } from 'react-native';
import { emptyImages } from '#/UIComponents/emptyImages';
import { Question, QuestionName } from '#/UIComponents/Question';

type UnfollowDialogProps = {
  open: boolean;
  onClose: () => void;
  /** Stays while the box moves out. */
  companyName?: string;
  onConfirm: () => void;
};

/** Asks on a company's page. */
export const UnfollowCompanyDialog = (props: UnfollowDialogProps) => (
  <Question
    {...questionOf(props)}
    label="Bỏ theo dõi công ty"
    picture={<Image source={emptyImages.empty2} style={{ width: 140, height: 140 }} resizeMode="contain" />}
    cancel="Hủy"
  />
);

/** Asks in the list of followed companies. */
export const UnfollowConfirmSheet = (props: UnfollowDialogProps) => (
  <Question {...questionOf(props)} title="Bỏ theo dõi" textAlign="left" isDangerous />
);

const questionOf = ({ open, onClose, companyName, onConfirm }: UnfollowDialogProps) => ({
  open,
  onClose,
  text: (
    <>
      Khi bỏ theo dõi, bạn sẽ không tiếp tục nhận được thông tin tuyển dụng từ <QuestionName>{companyName}</QuestionName> nữa. Bạn có muốn
      tiếp tục không?
    </>
  ),
  action: 'Bỏ theo dõi',
  onAction: () => {
    onConfirm();
    onClose();
  },
});
