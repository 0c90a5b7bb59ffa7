import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';
import { Carousel } from '#/UIComponents/Carousel';
import { useGetDataJobDetail } from '../../hooks/JobDetailContext';
import { ListBox } from './ListBox';

const most = 20;
const onPage = 5;
/** The screen less the margins, the edge of the box and its padding. */
const width = screenWidth - 58;

/** Where the other applicants come from, five at a time. */
export function BoxListRecentCompany() {
  const { levelCompetitionJob: record } = useGetDataJobDetail();
  const progress = useSharedValue(0);
  const names = (record?.error ? [] : (record?.applicant_former_companies ?? [])).slice(0, most).map(({ name }) => name);
  if (names.length === 0) return <ListBox heading="Tìm hiểu công ty làm việc gần nhất của các ứng viên">{null}</ListBox>;
  const pages = Array.from({ length: Math.ceil(names.length / onPage) }, (_, page) => names.slice(page * onPage, (page + 1) * onPage));
  return (
    <ListBox heading="Danh sách công ty làm việc gần nhất của các ứng viên">
      <Carousel
        data={pages}
        width={width}
        height={270}
        autoPlay={pages.length > 1}
        autoPlayInterval={5000}
        scrollAnimationDuration={300}
        progress={progress}
        renderItem={({ item, index }) => <Page names={item} first={index * onPage + 1} />}
      />
      <View style={styles.dots}>
        {pages.map((_, page) => (
          <Dot key={page} page={page} progress={progress} />
        ))}
      </View>
    </ListBox>
  );
}

const Page = ({ names, first }: { names: string[]; first: number }) => (
  <View style={styles.page}>
    {names.map((name, index) => (
      // Several applicants may come from one company.
      <View key={index} style={styles.company}>
        <AppText style={styles.number}>{first + index}.</AppText>
        <AppText style={styles.name} numberOfLines={1}>
          {name}
        </AppText>
      </View>
    ))}
  </View>
);

/** Long and green while its page rests in view. */
function Dot({ page, progress }: { page: number; progress: SharedValue<number> }) {
  const look = useAnimatedStyle(() => {
    const isActive = Math.abs(progress.get() - page) < 0.01;
    return {
      width: withTiming(isActive ? 10 : 4, { duration: 200 }),
      backgroundColor: withTiming(isActive ? ColorEnum.lightGreen : '#FFFFFF4D', { duration: 100 }),
    };
  });
  return <Animated.View style={[styles.dot, look]} />;
}

const styles = StyleSheet.create({
  page: { gap: 10 },
  company: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 46,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: ColorEnum.darkGreen100,
  },
  number: { minWidth: 22, fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.lightGreen },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: ColorEnum.white },
  dots: { flexDirection: 'row', alignSelf: 'center', gap: 2 },
  dot: { height: 4, borderRadius: 2 },
});
