import { Image, type ImageContentFit, type ImageProps, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View } from 'react-native';
import { images } from '#/services/images';
import { encrypted } from '#/services/utilities/links';

/** A cached picture from the net, with a placeholder over it while it loads and after it failed. */
export function FallbackImage({ source, style, ...others }: FallbackImageProps) {
  // A new address starts again.
  return (
    <View style={[style, styles.box]}>
      <Remote key={source?.uri} uri={source?.uri} {...others} />
    </View>
  );
}

function Remote({
  uri,
  fallbackPic = images.placeholder,
  fallbackResizeMode = 'cover',
  fallbackStyle,
  resizeMode = 'cover',
  ...others
}: Omit<FallbackImageProps, 'source' | 'style'> & { uri?: string | null }) {
  const [isLoaded, setLoaded] = useState(false);
  return (
    <>
      {uri ? (
        <Image
          accessibilityLabel=""
          {...others}
          source={encrypted(uri)}
          contentFit={fits[resizeMode]}
          style={StyleSheet.absoluteFill}
          onLoad={() => setLoaded(true)}
        />
      ) : null}
      {!isLoaded && (
        <Image
          accessibilityLabel=""
          {...others}
          source={fallbackPic}
          contentFit={fits[fallbackResizeMode]}
          style={fallbackStyle ? [fallbackStyle, styles.fallback] : StyleSheet.absoluteFill}
        />
      )}
    </>
  );
}

const fits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } satisfies Record<string, ImageContentFit>;
type ResizeMode = keyof typeof fits;
type FallbackImageProps = Omit<ImageProps, 'source' | 'style' | 'contentFit' | 'resizeMode'> & {
  source?: { uri?: string | null };
  style?: StyleProp<ImageStyle>;
  resizeMode?: ResizeMode;
  fallbackPic?: ImageProps['source'];
  fallbackResizeMode?: ResizeMode;
  fallbackStyle?: StyleProp<ImageStyle>;
};

FallbackImage.priority = { low: 'low', normal: 'normal', high: 'high' } as const;
FallbackImage.resizeMode = { cover: 'cover', contain: 'contain', stretch: 'stretch', center: 'center' } as const;

const styles = StyleSheet.create({
  // A browser drops the press on a picture that is exchanged under the finger.
  box: { overflow: 'hidden', pointerEvents: 'none' },
  fallback: { width: '100%' },
});
