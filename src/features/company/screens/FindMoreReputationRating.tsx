import { Image, type ImageRequireSource, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { verticalScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import { RoomBelow } from '#/UIComponents/RoomBelow';
import { ScreenHeader } from '#/UIComponents/ScreenHeader';

const { vnr500_bg, profit500_bg, fast500_bg, v1000_bg } = images.company_rating;
const sources = [
  {
    imageSource: vnr500_bg,
    title: 'TOP 500 doanh nghiệp lớn nhất Việt Nam',
    content:
      'Bảng xếp hạng 500 doanh nghiệp có quy mô lớn nhất cả nước, được xây dựng theo mô hình của danh sách 500 doanh nghiệp lớn nhất thế giới. Kết quả dựa trên nghiên cứu độc lập theo chuẩn mực quốc tế của đơn vị nghiên cứu lập bảng xếp hạng.',
  },
  {
    imageSource: profit500_bg,
    title: 'TOP 500 doanh nghiệp lợi nhuận tốt nhất Việt Nam',
    content:
      'Bảng xếp hạng 500 doanh nghiệp có khả năng sinh lời tốt nhất Việt Nam. Kết quả dựa trên nghiên cứu độc lập theo chuẩn mực quốc tế, do cùng đơn vị nghiên cứu thực hiện.',
  },
  {
    imageSource: fast500_bg,
    title: 'TOP 500 doanh nghiệp tăng trưởng nhanh nhất Việt Nam',
    content:
      'Bảng xếp hạng 500 doanh nghiệp có tốc độ tăng trưởng nhanh nhất Việt Nam. Kết quả dựa trên nghiên cứu độc lập theo chuẩn mực quốc tế, do cùng đơn vị nghiên cứu thực hiện.',
  },
  {
    imageSource: v1000_bg,
    title: '1000 doanh nghiệp nộp thuế TNDN lớn nhất Việt Nam',
    content:
      'Danh sách 1000 doanh nghiệp nộp thuế thu nhập doanh nghiệp nhiều nhất trong năm, xếp theo số thuế đã nộp từ cao xuống thấp, do cơ quan thuế quốc gia công bố.',
  },
];

/** Where the ranking badges of companies come from. */
export const FindMoreReputationRating = () => (
  <View style={configs.commonStyles.screenContainer}>
    <ScreenHeader title="Thông tin Top Công ty hàng đầu" />
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <AppText style={styles.lead}>Danh sách Top Công ty hàng đầu được Velka tổng hợp từ các bảng xếp hạng uy tín dưới đây:</AppText>
      {sources.map((source, index) => (
        <RankingSourceItem key={source.title} {...source} style={index > 0 && styles.next} />
      ))}
      <RoomBelow />
    </ScrollView>
  </View>
);

type RankingSourceItemProps = { imageSource: ImageRequireSource; title: string; content: string; style?: StyleProp<ViewStyle> };

const RankingSourceItem = ({ imageSource, title, content, style }: RankingSourceItemProps) => (
  <View style={style}>
    <Image source={imageSource} style={styles.picture} resizeMode="contain" />
    <AppText style={styles.title} role="heading">
      {title}
    </AppText>
    <AppText style={styles.text}>{content}</AppText>
  </View>
);

const styles = StyleSheet.create({
  content: { padding: 16 },
  lead: { marginBottom: 24, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  next: { marginTop: 16, paddingTop: 16, borderTopWidth: 1, borderTopColor: ColorEnum.gray50 },
  picture: { width: '100%', height: verticalScale(228) },
  title: { marginTop: 16, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { marginTop: 4, fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
});
