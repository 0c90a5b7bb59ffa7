import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { images } from '#/services/images';
import { moderateScale } from '#/services/scaling';
import { announce } from '#/UIComponents/announce';
import { Carousel, type CarouselHandle } from '#/UIComponents/Carousel';
import { SvgIcon } from '#/UIComponents/Icon';
import { Step } from '#/UIComponents/Step';
import { Touchable } from '#/UIComponents/Touchable';
import { CarouselItem, type ScamSign } from './CarouselItem';

const { pic_1, pic_2, pic_3, pic_4, pic_5, pic_6 } = images.antiScam;
const antiScamSigns: ScamSign[] = [
  { text: 'Nội dung mô tả công việc sơ sài, không đồng nhất với công việc thực tế', picture: pic_1 },
  { text: 'Hứa hẹn "việc nhẹ lương cao", không cần bỏ nhiều công sức dễ dàng lấy tiền "khủng"', picture: pic_2 },
  { text: 'Yêu cầu tải app, nạp tiền, làm nhiệm vụ', picture: pic_3 },
  { text: 'Yêu cầu nộp phí phỏng vấn, phí giữ chỗ...', picture: pic_4 },
  { text: 'Yêu cầu ký kết giấy tờ không rõ ràng hoặc nộp giấy tờ gốc', picture: pic_5 },
  { text: 'Địa điểm phỏng vấn bất bình thường', picture: pic_6 },
];

/** Shows one sign after the other and comes to rest on the last. */
export function SignsCarousel() {
  const carousel = useRef<CarouselHandle>(null);
  const progress = useSharedValue(0);
  const turn = (by: number) => {
    const index = Math.min(Math.max(Math.round(progress.get()) + by, 0), antiScamSigns.length - 1);
    carousel.current?.scrollTo(index);
    announce(antiScamSigns[index].text);
  };
  return (
    <View style={styles.area}>
      <Carousel
        ref={carousel}
        data={antiScamSigns}
        renderItem={({ item, index }) => <CarouselItem progress={progress} index={index} item={item} />}
        width={screenWidth - 64}
        height={251}
        autoPlay
        progress={progress}
      />
      <View style={styles.dots}>
        {antiScamSigns.map(({ text }, index) => (
          <View key={text} style={styles.dot}>
            <Step progress={progress} index={index} size={8} />
          </View>
        ))}
      </View>
      <Touchable aria-label="Dấu hiệu trước" onPress={() => turn(-1)} style={[styles.button, { left: 0 }]}>
        <SvgIcon name="outlineArrowLeft" size={20} color={ColorEnum.main} />
      </Touchable>
      <Touchable aria-label="Dấu hiệu tiếp theo" onPress={() => turn(1)} style={[styles.button, { right: 0 }]}>
        <SvgIcon name="outlineArrowRight" size={20} color={ColorEnum.main} />
      </Touchable>
    </View>
  );
}

const dot = moderateScale(8);
const styles = StyleSheet.create({
  area: { height: 290, paddingTop: 20 },
  dots: { alignSelf: 'center', flexDirection: 'row', justifyContent: 'space-between', width: 68 },
  dot: { width: dot, height: dot, borderRadius: dot / 2, backgroundColor: ColorEnum.gray100 },
  button: {
    position: 'absolute',
    top: 129,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: ColorEnum.main,
    backgroundColor: ColorEnum.white,
  },
});
