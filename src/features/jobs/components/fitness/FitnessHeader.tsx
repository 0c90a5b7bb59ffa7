import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';

/** The overall score; without one the ring stays empty. */
export const FitnessHeader = ({ percent }: { percent?: number }) => (
  <ImageBackground source={images.jobSuitableScore.headerBg} style={styles.band} imageStyle={styles.ground} resizeMode="cover">
    <Image source={images.mimzo_eyes} style={styles.eyes} />
    <AppText style={styles.title} numberOfLines={2}>
      Mức độ phù hợp của bạn với công việc này
    </AppText>
    <View style={styles.ring}>
      <Svg viewBox="0 0 64 64" aria-hidden style={StyleSheet.absoluteFill}>
        <Circle cx={32} cy={32} r={29} fill="#212F3F99" stroke="#FFFFFF40" strokeWidth={5} />
        {percent !== undefined && percent > 0 && (
          <Circle
            cx={32}
            cy={32}
            r={29}
            fill="none"
            stroke={ColorEnum.green40}
            strokeWidth={5}
            strokeLinecap="round"
            strokeDasharray={[(round * Math.min(percent, 100)) / 100, round]}
            transform="rotate(-90 32 32)"
          />
        )}
      </Svg>
      <AppText style={styles.percent} maxFontSizeMultiplier={1.2}>
        {percent ?? '--'}%
      </AppText>
    </View>
  </ImageBackground>
);

const round = 2 * Math.PI * 29;
const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 12, width: '100%', aspectRatio: 4.26, paddingHorizontal: 16 },
  ground: configs.commonStyles.ground,
  eyes: { width: 36, height: 36 },
  title: { flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: ColorEnum.white },
  ring: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
  percent: { fontSize: 17, lineHeight: 22, fontWeight: '700', color: ColorEnum.white },
});
