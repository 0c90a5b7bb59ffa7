import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';
import { emptyImages } from '#/UIComponents/emptyImages';

type UnfollowDialogProps = {
  open: boolean;
  onClose: () => void;
  /** Stays while the box moves out. */
  companyName?: string;
  onConfirm: () => void;
};

/** Asks on a company's page. */
export const UnfollowCompanyDialog = (props: UnfollowDialogProps) => (
  <Dialog open={props.open} onClose={props.onClose} closeButton label="Bỏ theo dõi công ty">
    <Image source={emptyImages.empty2} style={styles.picture} resizeMode="contain" />
    <Question name={props.companyName} isCentred />
    <Choice {...props} cancel="Hủy" />
  </Dialog>
);

/** Asks in the list of followed companies. */
export const UnfollowConfirmSheet = (props: UnfollowDialogProps) => (
  <Dialog open={props.open} onClose={props.onClose} closeButton label="Bỏ theo dõi">
    <AppText style={styles.title} role="heading">
      Bỏ theo dõi
    </AppText>
    <Question name={props.companyName} />
    <Choice {...props} cancel="Huỷ" isWarning />
  </Dialog>
);

const Question = ({ name, isCentred }: { name?: string; isCentred?: boolean }) => (
  <AppText style={[styles.text, isCentred && styles.centred]}>
    Khi bỏ theo dõi, bạn sẽ không tiếp tục nhận được thông tin tuyển dụng từ <AppText style={styles.name}>{name}</AppText> nữa. Bạn có muốn
    tiếp tục không?
  </AppText>
);

function Choice({ cancel, isWarning, onClose, onConfirm }: UnfollowDialogProps & { cancel: string; isWarning?: boolean }) {
  const confirm = () => {
    onConfirm();
    onClose();
  };
  return (
    <View style={styles.buttons}>
      <Button title={cancel} kind="secondary" size="medium" onPress={onClose} style={styles.button} />
      <Button
        title="Bỏ theo dõi"
        size="medium"
        onPress={confirm}
        style={[styles.button, isWarning && styles.warning]}
        textStyle={isWarning && styles.warningText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 140, height: 140, marginTop: 8, marginBottom: 12 },
  title: { height: 32, marginBottom: 16, textAlign: 'center', fontSize: 16, lineHeight: 32, fontWeight: '600' },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray500 },
  centred: { textAlign: 'center' },
  name: { fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.gray700 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { flex: 1 },
  warning: { borderColor: ColorEnum.semanticRed10, backgroundColor: ColorEnum.semanticRed10 },
  warningText: { color: ColorEnum.semanticRed50 },
});
