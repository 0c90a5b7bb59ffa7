import { Image, StyleSheet, View } from 'react-native';
import { images } from '#/services/images';
import { ProfessionalProfileBadgeCandidateMap, type ProfessionalProfileBadgeTypeEnum } from './badgeKinds';

type BadgePictureProps = { type: ProfessionalProfileBadgeTypeEnum; width: number; height: number; side: number };

/** A badge in its frame. */
export const BadgePicture = ({ type, width, height, side }: BadgePictureProps) => (
  <View style={[styles.frame, { width, height }]}>
    <Image source={images.plyx.badge_candidate.badge_polygon} style={[styles.polygon, { width, height }]} resizeMode="stretch" />
    <Image source={ProfessionalProfileBadgeCandidateMap[type].image} style={{ width: side, height: side }} resizeMode="contain" />
  </View>
);

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  polygon: { position: 'absolute' },
});
