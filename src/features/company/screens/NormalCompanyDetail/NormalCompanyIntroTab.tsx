import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { JobHtmlContent } from '#/features/jobs/components/JobHtmlContent';
import { ColorEnum } from '#/services/colors';
import { isWebAddress } from '#/services/utilities/links';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { CompanyMapFrame } from '../../components/CompanyMapFrame';
import type { CompanyRecord } from '../../model';

export const NormalCompanyIntroTab = ({ company }: { company: CompanyRecord }) => (
  <View style={styles.tab}>
    <Section title="Giới thiệu công ty">
      {company.description?.trim() ? <Description html={company.description} /> : <AppText style={styles.text}>Chưa cập nhật</AppText>}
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

const highest = 175;

/** A long one is cut short until the user asks for all of it. */
function Description({ html }: { html?: string }) {
  const [isOverflowing, setOverflowing] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  const isCut = isOverflowing && !isExpanded;
  return (
    <>
      <View style={isCut && styles.cut}>
        <View onLayout={({ nativeEvent }) => nativeEvent.layout.height > highest && setOverflowing(true)}>
          <JobHtmlContent content={html} />
        </View>
        {isCut && <LinearGradient colors={['#FFFFFF00', ColorEnum.white]} style={styles.fade} pointerEvents="none" />}
      </View>
      {isOverflowing && (
        <Touchable onPress={() => setExpanded(!isExpanded)} style={styles.more}>
          <AppText style={styles.moreText}>{isExpanded ? 'Rút gọn' : 'Xem thêm'}</AppText>
          <VectorIcon kind="regular" name={isExpanded ? 'chevron-up' : 'chevron-down'} size={14} color={ColorEnum.main} />
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tab: { gap: 20, padding: 16, paddingTop: 20 },
  section: { gap: 8 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { fontSize: 14, lineHeight: 22, color: ColorEnum.gray600 },
  line: { height: 1, backgroundColor: ColorEnum.gray10 },
  cut: { height: highest, overflow: 'hidden' },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 42 },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 6, paddingVertical: 4 },
  moreText: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
});
