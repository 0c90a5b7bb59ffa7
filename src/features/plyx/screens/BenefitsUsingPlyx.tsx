import { Image, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { dispatch } from '#/services/store/current';
import { uiActions } from '#/services/store/uiState';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { PageFooter } from '#/UIComponents/PageFooter';
import { TitleBackHeader } from '#/UIComponents/TitleBackHeader';
import { useGoingBack } from '#/UIComponents/useGoingBack';
import { VectorIcon } from '#/UIComponents/VectorIcon';

const benefits = [
  {
    icon: 'suitcase',
    title: 'Việc làm đa dạng, chọn lọc kỹ lưỡng',
    lines: ['Nơi tổng hợp các công việc chọn lọc, độc quyền'],
  },
  {
    icon: 'bullseye-arrow',
    title: 'Được nhà tuyển dụng chủ động liên hệ',
    lines: ['Trải nghiệm cảm giác nhà tuyển dụng ứng tuyển bạn'],
  },
  {
    icon: 'sparkles',
    title: 'Trải nghiệm sử dụng khác biệt',
    lines: [' • Hồ sơ ẩn danh', ' • Tạo dựng thương hiệu cá nhân', ' • Hỗ trợ tìm việc với AI', ' • Trao tặng huy hiệu cho Nhà tuyển dụng'],
  },
] as const;

/** What the edition offers. The choice of the mode leads here, and comes up again when the user goes back. */
export function BenefitsUsingPlyx() {
  useGoingBack(() => setTimeout(() => dispatch(uiActions.setShowModalSelectMode({ value: true })), 300));
  return (
    <View style={styles.page}>
      <TitleBackHeader title="Đặc quyền khi sử dụng Plyx" />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Image source={images.plyx.banner_benefits_plyx} style={styles.banner} resizeMode="cover" />
        <AppText style={styles.heading} role="heading">
          Đặc quyền khi là ứng viên Pro
        </AppText>
        {benefits.map(({ icon, title, lines }) => (
          <View key={title} style={styles.row}>
            <View style={styles.round}>
              <VectorIcon kind="regular" name={icon} size={22} color={ColorEnum.main} />
            </View>
            <View style={styles.texts}>
              <AppText style={styles.title}>{title}</AppText>
              {lines.map(line => (
                <AppText key={line} style={styles.text}>
                  {line}
                </AppText>
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
      <PageFooter>
        <Button title="Xem toàn bộ đặc quyền" onPress={openLandingPage} />
      </PageFooter>
    </View>
  );
}

function openLandingPage() {
  const address = configs.plyxLandingPage;
  if (Platform.OS === 'ios') Actions.ViewBlogPost({ link: address });
  else Actions.NewsDetail({ url: address });
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  content: { gap: 20, paddingBottom: 24 },
  banner: { width: '100%', height: 'auto', aspectRatio: 375 / 200 },
  heading: { paddingHorizontal: 16, fontSize: 18, lineHeight: 26, fontWeight: '700' },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  round: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22, backgroundColor: ColorEnum.neutral10 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '700' },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
});
