import { StyleSheet, View } from 'react-native';
import { animations } from '#/services/animations';
import { screenHeight } from '#/services/configs';
import { AnimationPlayer } from '#/UIComponents/AnimationPlayer';
import { AppText } from '#/UIComponents/AppText';
import { useTour } from '#/UIComponents/Tour';
import { TourTooltip } from '#/UIComponents/TourTooltip';

const titles = ['1 ứng dụng, 2 trải nghiệm', 'Cho bạn', 'Kết nối với nhà tuyển dụng'];
const contents = [
  'Bạn có thể chuyển đổi giữa 2 phiên bản tại đây.',
  'Rất nhiều nhà tuyển dụng đang chờ bạn phản hồi và gợi ý kết nối từ Velka.',
  'Vuốt trái/phải để khám phá các cơ hội khác. Nhà tuyển dụng trên Plyx luôn sẵn sàng trả lời bạn!',
];
/** Lower screens have no room for the hand. */
const hasRoom = screenHeight >= 812;

/** What the tour of the members' home says. On its last step a hand shows how the cards are swiped. */
export function HomeTourTooltip() {
  const { step } = useTour();
  return (
    <View>
      <TourTooltip
        titles={titles}
        contents={contents.map(text => (
          <AppText key={text} style={styles.text}>
            {text}
          </AppText>
        ))}
        numberOfSteps={titles.length}
      />
      {hasRoom && step === titles.length && <AnimationPlayer source={animations.lottie.handSwipe} style={styles.hand} />}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 20, fontWeight: '400' },
  hand: { alignSelf: 'center', width: 150, height: 150 },
});
