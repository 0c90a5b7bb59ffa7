import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs, statusBarHeight } from '#/services/configs';
import { HtmlContent } from '#/UIComponents/HtmlContent';
import { PageFooter } from '#/UIComponents/PageFooter';
import { RoundButton } from '#/UIComponents/RoundButton';
import { ScreenHeader } from '#/UIComponents/ScreenHeader';
import { TabView } from '#/UIComponents/TabView';
import { mbtiIntroTexts } from '../../content/mbtiIntroTexts';
import { useOwnType } from '../../useOwnType';
import { FadingTabBar } from './FadingTabBar';
import { MBTITypeList } from './MBTITypeList';

/** What the personality test is about, and its 16 types. */
export function MBTIFirst() {
  const { openOwnType } = useOwnType();
  return (
    <View style={configs.commonStyles.screenContainer}>
      <ScreenHeader title="Trắc nghiệm MBTI" />
      <TabView TabBar={FadingTabBar} tabs={tabs} />
      <PageFooter style={styles.footer}>
        <RoundButton title="Khám phá tính cách của bạn ngay" onPress={openOwnType} backgroundColor={ColorEnum.main} style={styles.button} />
      </PageFooter>
    </View>
  );
}

const Page = ({ children }: { children: ReactNode }) => <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>;
const Html = ({ html }: { html: string }) => (
  <Page>
    <HtmlContent html={html.replace(/\s{2,}/g, ' ')} />
  </Page>
);

const tabs = [
  { title: 'MBTI là gì', element: <Html html={mbtiIntroTexts.whatIsMBTI} /> },
  {
    title: '16 loại tính cách MBTI',
    element: (
      <Page>
        <MBTITypeList />
      </Page>
    ),
  },
  { title: 'Lưu ý', element: <Html html={mbtiIntroTexts.mbtiNote} /> },
];

const styles = StyleSheet.create({
  // The footer lies over the end of the pages.
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  button: { width: '100%', minHeight: 40 },
  page: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 80 + statusBarHeight },
});
