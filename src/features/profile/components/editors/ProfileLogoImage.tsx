import { Image, type ImageProps, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { encrypted } from '#/services/utilities/links';

/** A logo from the net in a white box, or the placeholder where there is none. */
export function ProfileLogoImage({ source, placeHolderSource, width, height, padding = 0, style, imageStyle }: ProfileLogoImageProps) {
  const address = source?.uri && encrypted(source.uri);
  const [failed, setFailed] = useState<string>();
  const isShown = Boolean(address) && failed !== address;
  const size = isShown ? { width: width - padding, height: height - padding } : { width, height };
  return (
    <View style={[styles.box, { width, height }, style]}>
      {(isShown || placeHolderSource) && (
        <Image
          source={isShown ? address : placeHolderSource}
          contentFit="contain"
          onError={() => setFailed(address ?? undefined)}
          style={[size, imageStyle]}
        />
      )}
    </View>
  );
}
type ProfileLogoImageProps = {
  source?: { uri?: string | null };
  placeHolderSource?: ImageProps['source'];
  width: number;
  height: number;
  /** Taken once from the width and once from the height */
  padding?: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', pointerEvents: 'none', backgroundColor: ColorEnum.white },
});
