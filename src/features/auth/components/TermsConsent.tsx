import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { LabeledCheckbox } from '#/UIComponents/Form/LabeledCheckbox';

/** `deed` is what the user does with it: "đăng nhập". */
export const TermsConsent = ({ deed, isGiven, onPress }: { deed?: string; isGiven: boolean; onPress: () => void }) => (
  <LabeledCheckbox isChecked={isGiven} onPress={onPress}>
    <AppText style={styles.text}>
      {deed ? `Bằng việc ${deed}, tôi` : 'Tôi'} đã đọc và đồng ý với <PageLink path="terms-of-service">Điều khoản dịch vụ</PageLink> và{' '}
      <PageLink path="dieu-khoan-bao-mat">Chính sách bảo mật</PageLink> của Velka.
    </AppText>
  </LabeledCheckbox>
);

const PageLink = ({ path, children }: { path: string; children: ReactNode }) => (
  <AppText role="link" style={styles.link} onPress={() => void utilities.openLink(`https://www.${configs.constant.WEB_DOMAIN}/${path}`)}>
    {children}
  </AppText>
);

const text = { fontSize: 13, lineHeight: 20, fontWeight: '400' } as const;
const styles = StyleSheet.create({
  text: { ...text, marginTop: 3, color: ColorEnum.gray600 },
  link: { ...text, fontWeight: '600', color: ColorEnum.main },
});
