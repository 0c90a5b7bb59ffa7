import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { PageFooter } from '#/UIComponents/PageFooter';
import { ScreenHeader } from '#/UIComponents/ScreenHeader';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { AccountRequestForm, type AccountRequestFormHandle } from './AccountRequestForm';

export const DeleteAccount = () => (
  <AccountRequest
    type={0}
    title="Xóa tài khoản"
    warning="Hãy đảm bảo rằng bạn đã cân nhắc kỹ càng trước khi gửi yêu cầu xoá tài khoản. Vì sau khi tài khoản bị xoá, dữ liệu của bạn sẽ bị mất và bạn sẽ không thể tìm hoặc khôi phục lại các thông tin cần thiết trước đó."
    hint="Nếu bạn vẫn muốn xoá tài khoản của mình, vui lòng hoàn thiện các thông tin dưới đây"
    reasonHeading="Lý do bạn muốn xóa tài khoản"
    otherWay="Nếu bạn có ý định sẽ tiếp tục sử dụng lại dữ liệu của mình trong tương lai, hãy cân nhắc sử dụng tính năng vô hiệu hoá tài khoản"
    onOtherWay={Actions.InactiveAccount}
  />
);

export const InactiveAccount = () => (
  <AccountRequest
    type={1}
    title="Vô hiệu hóa tài khoản"
    warning={
      'Khi tài khoản bị vô hiệu hoá, bạn sẽ không thể sử dụng bất cứ chức năng nào trên hệ thống và các NTD tiềm năng sẽ không thể liên hệ được với bạn cho đến khi bạn kích hoạt tài khoản trở lại.\nCác dữ liệu của bạn sẽ được hệ thống bảo lưu và sẵn sàng ngay khi tài khoản của bạn được kích hoạt trở lại.'
    }
    hint="Nếu bạn vẫn muốn vô hiệu hoá tài khoản của mình, vui lòng hoàn thiện các thông tin dưới đây:"
    reasonHeading="Lý do bạn muốn vô hiệu hóa tài khoản"
    otherWay="Trong trường hợp bạn hoàn toàn không có nhu cầu tiếp tục sử dụng tài khoản này vì một lý do cá nhân đặc biệt, bạn có thể tham khảo tính năng xoá vĩnh viễn tài khoản"
    onOtherWay={Actions.DeleteAccount}
  />
);

type AccountRequestProps = {
  type: 0 | 1;
  title: string;
  warning: string;
  hint: string;
  reasonHeading: string;
  otherWay: string;
  onOtherWay: () => void;
};

/** Asks the platform to delete or to deactivate the account; people look into it and carry it out later. */
function AccountRequest({ type, title, warning, hint, reasonHeading, otherWay, onOtherWay }: AccountRequestProps) {
  const { top } = useSafeAreaInsets();
  const form = useRef<AccountRequestFormHandle>(null);
  return (
    <View style={styles.screen}>
      <ScreenHeader title={title} style={{ marginTop: top }} />
      <KeyboardScrollView
        contentContainerStyle={styles.content}
        footer={
          <PageFooter>
            <Button title={title} kind="danger" onPress={() => form.current?.submit()} />
          </PageFooter>
        }
      >
        <AccountWarningNotice text={warning} />
        <AppText style={styles.text}>{hint}</AppText>
        <AccountRequestForm ref={form} type={type} reasonHeading={reasonHeading} />
        <AppText style={styles.text}>
          {otherWay}{' '}
          <AppText role="link" onPress={onOtherWay} style={styles.link}>
            tại đây
          </AppText>
          .
        </AppText>
      </KeyboardScrollView>
    </View>
  );
}

const AccountWarningNotice = ({ text }: { text: string }) => (
  <View style={styles.warning}>
    <VectorIcon kind="solid" name="triangle-exclamation" size={16} color={ColorEnum.red50} style={styles.warningIcon} />
    <AppText style={styles.warningText}>{text}</AppText>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  content: { gap: 16, padding: 16, paddingBottom: 24 },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400' },
  link: { fontSize: 14, lineHeight: 22, fontWeight: '600', textDecorationLine: 'underline', color: ColorEnum.main },
  warning: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 8, backgroundColor: ColorEnum.red10 },
  warningIcon: { marginTop: 3 },
  warningText: { flex: 1, fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.red50 },
});
