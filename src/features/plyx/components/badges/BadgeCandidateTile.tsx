import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { BadgePicture } from './BadgePicture';
import { ProfessionalProfileBadgeCandidateMap, type ProfessionalProfileBadgeTypeEnum } from './badgeKinds';

const middle = {
  tile: 127,
  width: 124.039,
  height: 139.906,
  side: 93.7,
  space: 12,
  name: { fontSize: 14, lineHeight: 20, letterSpacing: 0.15 },
};
/** From the smallest to the largest: the fewer badges there are, the larger they stand. */
const sizes = [
  { tile: 92, width: 90, height: 101.512, side: 68, space: 13, name: { fontSize: 12, lineHeight: 16, letterSpacing: 0.12 } },
  middle,
  middle,
  { tile: 148, width: 144.37, height: 162.172, side: 112.359, space: 14, name: { fontSize: 17, lineHeight: 24, letterSpacing: 0.17 } },
  { tile: 220, width: 216.436, height: 242.497, side: 168, space: 20, name: { fontSize: 24, lineHeight: 32, letterSpacing: -0.24 } },
];

/** `scale`: 1 to 5 */
export function BadgeCandidateTile({ type, scale }: { type: ProfessionalProfileBadgeTypeEnum; scale?: number }) {
  const { tile, name, space, ...picture } = sizes[(scale || 5) - 1];
  return (
    <View style={[styles.tile, { width: tile, gap: space }]}>
      <BadgePicture type={type} {...picture} />
      <AppText style={[styles.name, name]} numberOfLines={2}>
        {ProfessionalProfileBadgeCandidateMap[type].title}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center' },
  name: { textAlign: 'center', fontWeight: '600', color: ColorEnum.white },
});
