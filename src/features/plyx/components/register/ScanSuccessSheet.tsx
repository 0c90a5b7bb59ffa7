import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Question } from '#/UIComponents/Question';
import { VectorIcon } from '#/UIComponents/VectorIcon';

type ScanSuccessSheetProps = { open: boolean; onClose: () => void; onConfirm: () => void };

/** Asks before what was read from a CV replaces the profile. */
export const ScanSuccessSheet = ({ open, onClose, onConfirm }: ScanSuccessSheetProps) => (
  <Question
    open={open}
    onClose={onClose}
    picture={
      <View style={styles.sign}>
        <VectorIcon kind="solid" name="check" size={32} color={ColorEnum.white} />
      </View>
    }
    title="Quét hồ sơ thành công"
    text="Thông tin hồ sơ của bạn sẽ được thay thế bằng thông tin từ hồ sơ đã quét, ví dụ: kỹ năng, học vấn, kinh nghiệm,... và không thể hoàn tác sau khi bấm Xác nhận"
    action="Xác nhận"
    onAction={onConfirm}
  />
);

const styles = StyleSheet.create({
  sign: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center', borderRadius: 32, backgroundColor: ColorEnum.main },
});
