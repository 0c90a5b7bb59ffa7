import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LongHtml } from '#/features/jobs/components/LongHtml';
import { ColorEnum } from '#/services/colors';
import { isWebAddress } from '#/services/utilities/links';
import { AppText } from '#/UIComponents/AppText';
import { CompanyMapFrame } from '../../components/CompanyMapFrame';
import type { CompanyRecord } from '../../model';

export const NormalCompanyIntroTab = ({ company }: { company: CompanyRecord }) => (
  <View style={styles.tab}>
    <Section title="Giới thiệu công ty">
      {company.description?.trim() ? (
        <LongHtml content={company.description} highest={175} closable />
      ) : (
        <AppText style={styles.text}>Chưa cập nhật</AppText>
      )}
    </Section>
    <View style={styles.line} />
    <Section title="Địa chỉ công ty">
      <AppText style={styles.text}>{company.address || 'Chưa cập nhật địa chỉ'}</AppText>
    </Section>
    {isWebAddress(company.address_iframe_url) && (
      <>
        <View style={styles.line} />
        <Section title="Xem bản đồ">
          <CompanyMapFrame link={company.address_iframe_url} />
        </Section>
      </>
    )}
  </View>
);

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <AppText style={styles.title} role="heading">
      {title}
    </AppText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  tab: { gap: 20, padding: 16, paddingTop: 20 },
  section: { gap: 8 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { fontSize: 14, lineHeight: 22, color: ColorEnum.gray600 },
  line: { height: 1, backgroundColor: ColorEnum.gray10 },
});
