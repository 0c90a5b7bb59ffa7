import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { isSignedIn, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { NavBar } from '#/UIComponents/NavBar';
import { RoundButton } from '#/UIComponents/RoundButton';
import { signInFor } from '../signInFor';

/** What gross and net salary are, and the way to the calculator. */
export function CalculateTaxIntro() {
  const { bottom } = useSafeAreaInsets();
  const hasAccount = useAppSelector(isSignedIn);
  const calculate = () => (hasAccount ? Actions.CalculateTax() : signInFor(() => Actions.replace('CalculateTax')));
  return (
    <View style={styles.page}>
      <NavBar title="Tính lương Gross - Net" />
      <ScrollView contentContainerStyle={styles.article}>
        <Heading>Lương Gross là gì?</Heading>
        <Paragraph>
          <Bold>Lương Gross</Bold> là tổng thu nhập của người lao động trước khi trừ các khoản bảo hiểm bắt buộc và thuế thu nhập cá nhân.
          Lương Gross gồm lương cơ bản cùng các khoản phụ cấp, hoa hồng và trợ cấp, nên thường cao hơn số tiền bạn thực nhận mỗi tháng.
        </Paragraph>
        <Heading>Lương Net là gì?</Heading>
        <Paragraph>
          <Bold>Lương Net</Bold> là số tiền người lao động thực nhận mỗi tháng, sau khi công ty đã trừ bảo hiểm xã hội, bảo hiểm y tế, bảo
          hiểm thất nghiệp và thuế thu nhập cá nhân.
        </Paragraph>
        <Heading>{'Quan hệ giữa lương Gross và Net: '}</Heading>
        <View style={styles.box}>
          <AppText style={styles.relation}>LƯƠNG NET = LƯƠNG GROSS - (BHXH + BHYT + BHTN + THUẾ TNCN)</AppText>
        </View>
        <Heading style={styles.spaced}>Lương Gross hay lương Net có lợi hơn cho người lao động?</Heading>
        <Paragraph>
          Khi thỏa thuận lương Net, bạn biết ngay số tiền mình nhận về, còn công ty lo phần bảo hiểm và thuế. Khi thỏa thuận lương Gross,
          bạn tự tính được từng khoản đã đóng và còn lại bao nhiêu.
        </Paragraph>
        <Paragraph>
          Nếu công ty đóng bảo hiểm trên mức lương chính thức thì hai cách thỏa thuận đem lại cho bạn cùng một thu nhập.
        </Paragraph>
        <Example>
          Lương Gross <Amount>15,000,000 VNĐ</Amount> tương đương lương Net <Amount>13,303,750 VNĐ</Amount> khi bảo hiểm được đóng trên mức
          lương chính thức. Dù thỏa thuận theo cách nào, bạn cũng nhận được như nhau.
        </Example>
        <Paragraph>
          Tuy vậy, lương Gross minh bạch hơn với người lao động. Với lương Net, bạn khó biết công ty đóng bảo hiểm trên mức nào, trong khi
          mức đó quyết định tiền thai sản, trợ cấp thất nghiệp và lương hưu của bạn sau này.
        </Paragraph>
        <Example>
          Lương Net <Amount>13,500,000 VNĐ</Amount> tương ứng lương Gross <Amount>15,230,815 VNĐ</Amount> nếu bảo hiểm được đóng trên mức
          lương chính thức, nhưng chỉ còn <Amount>14,156,579 VNĐ</Amount> nếu bảo hiểm được đóng trên mức <Amount>5,000,000 VNĐ</Amount>.
        </Example>
        <Paragraph>
          Vì thế, bạn nên thỏa thuận theo lương Gross. Nếu công ty chỉ đưa ra lương Net, hãy hỏi rõ bảo hiểm được đóng trên mức lương nào.
        </Paragraph>
      </ScrollView>
      <View style={[styles.bar, { height: 55 + bottom, paddingBottom: bottom }]}>
        <RoundButton title="Tính lương ngay" onPress={calculate} backgroundColor={ColorEnum.main} style={styles.button} />
      </View>
    </View>
  );
}

const Heading = ({ children, style }: { children: string; style?: object }) => (
  <AppText style={[styles.heading, style]} role="heading">
    {children}
  </AppText>
);
const Paragraph = ({ children }: { children: ReactNode }) => <AppText style={styles.text}>{children}</AppText>;
const Bold = ({ children }: { children: string }) => <AppText style={styles.bold}>{children}</AppText>;
const Amount = ({ children }: { children: string }) => <AppText style={styles.amount}>{children}</AppText>;

const Example = ({ children }: { children: ReactNode }) => (
  <View style={styles.box}>
    <AppText style={styles.text}>
      <Bold>Ví dụ: </Bold>
      {children}
      <AppText style={styles.note}>{'\nTheo quy định mới nhất (Từ 01/07/2022)'}</AppText>
    </AppText>
  </View>
);

const text = { fontSize: 14, lineHeight: 22 } as const;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  article: { gap: 12, padding: 16, paddingBottom: 50 },
  heading: { fontSize: 16, lineHeight: 24, fontWeight: '700' },
  spaced: { marginTop: 12 },
  text: { ...text, fontWeight: '400', color: ColorEnum.gray600 },
  bold: { ...text, fontWeight: '700' },
  amount: { ...text, fontWeight: '600', color: ColorEnum.red500 },
  note: { ...text, fontSize: 13, fontWeight: '400', fontStyle: 'italic', color: ColorEnum.gray500 },
  box: {
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: ColorEnum.main,
    backgroundColor: ColorEnum.green100,
  },
  relation: { ...text, textAlign: 'center', fontWeight: '600' },
  bar: { justifyContent: 'center', borderTopWidth: 1, borderTopColor: ColorEnum.neutral20, backgroundColor: ColorEnum.white },
  button: { width: '90%', ...configs.commonStyles.boxShadow },
});
