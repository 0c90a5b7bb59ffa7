import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Polygon } from 'react-native-svg';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';
import { type IconName, SvgIcon } from '#/UIComponents/Icon';
import { pointAt, written } from '../level_competition/donut';

const radius = 120;
/** Of the drawing, which is 240 by 230; the chart's own centre lies a little lower. */
const center = { x: 120, y: 115 };
const corners = [0, 1, 2, 3, 4];

/** Values in the order of the labels, clockwise from the top. */
export function JobFitnessRadarChart({ analyseData, enoughData }: { analyseData: number[]; enoughData: boolean }) {
  return (
    <View style={styles.area} aria-hidden>
      <Svg viewBox="0 0 240 230" style={styles.frame}>
        <Web />
        {enoughData && <JobFitnessRadarPolygon data={analyseData} center={center} />}
      </Svg>
      {axes.map(({ label, icon, ...place }) => (
        <View key={label} style={[styles.axis, place]}>
          <View style={styles.badge}>
            <SvgIcon name={icon} size={16} color={ColorEnum.white} />
          </View>
          <AppText style={styles.label} maxFontSizeMultiplier={1.1}>
            {label}
          </AppText>
        </View>
      ))}
    </View>
  );
}

type JobFitnessRadarPolygonProps = { data: number[]; center: { x: number; y: number }; radius?: number };

export function JobFitnessRadarPolygon({ data, center, radius: furthest = radius }: JobFitnessRadarPolygonProps) {
  const points = data.map((value, index) => pointAt((value / 100) * furthest, (360 / data.length) * index, lowered(center)));
  return (
    <>
      <Polygon
        points={points.map(written).join(' ')}
        fill={ColorEnum.green400}
        fillOpacity={0.5}
        stroke={ColorEnum.green400}
        strokeWidth={1}
      />
      {points.map((point, index) => (
        <Circle key={axes[index]?.label} cx={point.x} cy={point.y} r={4} fill="#89E673" />
      ))}
    </>
  );
}
const lowered = ({ x, y }: { x: number; y: number }) => ({ x, y: y + 10 });

/** A ring for each fifth, and a line to each corner. */
const Web = () => (
  <>
    {[1, 0.8, 0.6, 0.4, 0.2].map((share, index) => (
      <Polygon
        key={share}
        points={corners.map(corner => written(pointAt(radius * share, corner * 72, lowered(center)))).join(' ')}
        fill={index % 2 ? '#FFFFFF08' : '#FFFFFF14'}
        stroke="#FFFFFF40"
        strokeWidth={1}
      />
    ))}
    {corners.map(corner => {
      const { x, y } = lowered(center);
      const end = pointAt(radius, corner * 72, { x, y });
      return <Line key={corner} x1={x} y1={y} x2={end.x} y2={end.y} stroke="#FFFFFF40" strokeWidth={1} />;
    })}
  </>
);

// Drawn for a width of 375; narrower phones get it smaller.
const fit = (length: number) => length * Math.min(screenWidth / 375, 1);
const middle = screenWidth / 2;
type Axis = { label: string; icon: IconName; top: number; left: number; right?: number };
const axes: Axis[] = [
  { label: 'Vị trí công việc', icon: 'briefcase', top: fit(40), left: 0, right: 0 },
  { label: 'Kỹ năng', icon: 'bulkTask', top: fit(113), left: middle + fit(120) },
  { label: 'Yếu tố khác', icon: 'more', top: fit(342), left: middle + fit(75) },
  { label: 'Định hướng', icon: 'compass', top: fit(342), left: middle - fit(140) },
  { label: 'Kinh nghiệm', icon: 'star', top: fit(113), left: middle - fit(175) },
];

const styles = StyleSheet.create({
  area: { alignSelf: 'center', width: screenWidth, height: fit(436) },
  frame: { position: 'absolute', top: fit(110), left: middle - fit(120), width: fit(240), height: fit(230) },
  axis: { position: 'absolute', alignItems: 'center', gap: 4 },
  badge: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: ColorEnum.green500,
  },
  label: { textAlign: 'center', fontSize: 12, lineHeight: 16, color: ColorEnum.white },
});
