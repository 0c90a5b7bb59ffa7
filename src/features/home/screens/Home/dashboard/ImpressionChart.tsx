import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, Line, LinearGradient, Path, Stop, Text } from 'react-native-svg';
import type { ImpressionPerformance } from '#/features/profile/professionalModel';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { useHasFailed } from '#/UIComponents/useHasFailed';
import { type Point, placePoints } from './chartPoints';

/** How often the searches of employers showed the profile, day by day. */
export function ImpressionChart() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(state => state.userSeniorState.isLoadingImpressionPerformance);
  const performance = useAppSelector(state => state.userSeniorState.impressionPerformance);
  const hasFailed = useHasFailed(performance, isLoading);
  useEffect(() => {
    dispatch(userSeniorActions.getImpressionPerformance());
  }, [dispatch]);
  if (isLoading)
    return (
      <View style={[styles.card, styles.loading]} aria-busy>
        <ActivityIndicator size="small" color={ColorEnum.main} />
      </View>
    );
  if (hasFailed && !performance)
    return (
      <View style={[styles.card, styles.loading]}>
        <AppText style={styles.failure}>Không tải được dữ liệu. Vui lòng thử lại.</AppText>
        <Button title="Thử lại" kind="outline" size="small" onPress={() => dispatch(userSeniorActions.getImpressionPerformance())} />
      </View>
    );
  return <Chart performance={performance} />;
}

function Chart({ performance }: { performance: ImpressionPerformance | null }) {
  const [chosen, setChosen] = useState(-1);
  const delta = performance?.impression_delta || 0;
  const { points, grid } = placePoints(performance?.statistic, { width, height, right: 40 });
  const point = points[chosen];
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <AppText style={styles.title} role="heading">
          Số lần hồ sơ xuất hiện
        </AppText>
        <SvgIcon name={delta < 0 ? 'arrowTrendDown' : 'arrowTrendUp'} size={20} color={delta < 0 ? ColorEnum.danger : ColorEnum.main} />
        <AppText style={styles.delta}>{Math.abs(delta)}%</AppText>
      </View>
      <AppText style={styles.text}>Số lượt hồ sơ của bạn xuất hiện khi nhà tuyển dụng tìm kiếm</AppText>
      <View style={styles.chart}>
        <Drawing points={points} grid={grid} />
        {points.map(
          ({ x, y, label, value }, index) =>
            index !== bareDot && (
              <Touchable
                key={label}
                aria-label={`${label}: ${value}`}
                hitSlop={0}
                onPress={() => setChosen(index)}
                style={[styles.dot, { left: x - reach, top: y - reach }]}
              />
            ),
        )}
      </View>
      {point && (
        <Touchable aria-label="Ẩn chi tiết" activeOpacity={1} hitSlop={0} onPress={() => setChosen(-1)} style={StyleSheet.absoluteFill} />
      )}
      {point && <Tooltip {...point} />}
    </View>
  );
}

const Drawing = ({ points, grid }: ReturnType<typeof placePoints>) => (
  <Svg width={width} height={height}>
    <Defs>
      <LinearGradient id="impressions" x1={0} y1={0} x2={0} y2={1}>
        <Stop offset={0} stopColor={ColorEnum.main} stopOpacity={0.2} />
        <Stop offset={0.8} stopColor={ColorEnum.main} stopOpacity={0} />
      </LinearGradient>
    </Defs>
    {grid.map(({ y, value }) => (
      <Line key={value} x1={axis} x2={width} y1={y} y2={y} stroke={ColorEnum.neutral20} strokeDasharray={2} />
    ))}
    {grid.map(({ y, value }) => (
      <Text key={value} x={axis - 12} y={y + 3} textAnchor="end" {...ink}>
        {value}
      </Text>
    ))}
    <Path d={`${curve(points)}V${grid[0].y}H${points[0].x}Z`} fill="url(#impressions)" />
    <Path d={curve(points)} fill="none" stroke={ColorEnum.main} strokeWidth={2} />
    {points.map(({ x, y, label }, index) => index !== bareDot && <Circle key={label} cx={x} cy={y} r={3} fill={ColorEnum.main} />)}
    {points.map(
      ({ x, label }, index) =>
        index % labelEvery(points) === 0 && (
          <Text key={label} x={x} y={height - 4} textAnchor="middle" {...ink}>
            {label}
          </Text>
        ),
    )}
  </Svg>
);

/** On narrow phones the days would run into each other. */
const labelEvery = ([first, second]: Point[]) => (second ? Math.ceil(labelWidth / (second.x - first.x)) : 1);

/** Leaves and reaches every point level, so that it never swings below the axis. */
const curve = (points: Point[]) =>
  points.reduce((path, { x, y }, index) => {
    const before = points[index - 1];
    if (!before) return `M${x} ${y}`;
    const middle = (before.x + x) / 2;
    return `${path}C${middle} ${before.y} ${middle} ${y} ${x} ${y}`;
  }, '');

const Tooltip = ({ x, y, label, value }: Point) => (
  <View style={[styles.tooltip, { left: padding + x + 8, bottom: padding + height - y - 27 }]}>
    <AppText style={styles.tip}>{label}</AppText>
    <View style={styles.tipValue}>
      <View style={styles.mark} />
      <AppText style={styles.tip}>{value}</AppText>
    </View>
  </View>
);

const padding = 16;
const width = screenWidth - 64;
const height = 164;
/** The space of the numbers at the left */
const axis = 32;
/** The eighth point has none. */
const bareDot = 7;
/** How far around a dot a finger finds it. */
const reach = 16;
const labelWidth = 32;
const ink = { fontSize: 10, fontFamily: 'Inter-Regular', fill: ColorEnum.gray500 };

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, padding, borderRadius: 16, backgroundColor: ColorEnum.white },
  loading: { height: 269, alignItems: 'center', justifyContent: 'center', gap: 16 },
  failure: { textAlign: 'center', fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  delta: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  text: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
  chart: { height, marginTop: 16 },
  dot: { position: 'absolute', width: 2 * reach, height: 2 * reach },
  tooltip: {
    pointerEvents: 'none',
    position: 'absolute',
    width: 54,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 8,
    backgroundColor: ColorEnum.gray700,
  },
  tip: { fontSize: 12, lineHeight: 16, fontWeight: '600', color: ColorEnum.white },
  tipValue: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  mark: { width: 6, height: 6, borderRadius: 3, backgroundColor: ColorEnum.main },
});
