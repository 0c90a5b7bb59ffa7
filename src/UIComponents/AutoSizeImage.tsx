import { Asset } from 'expo-asset';
import { Image, type ImageStyle } from 'expo-image';
import { useEffect, useState } from 'react';
import { type ImageRequireSource, Image as PlatformImage, type StyleProp } from 'react-native';
import { encrypted } from '#/services/utilities/links';

/**
 * Keeps the proportions of a picture of which one side is given. It measures once:
 * where the address can change, give the address as the key as well.
 */
export function AutoSizeImage({ uri, localImage, width, height, style }: AutoSizeImageProps) {
  const [source] = useState(() => (uri ? { uri: encrypted(uri) } : localImage));
  const [natural, setNatural] = useState(() => (uri ? undefined : sizeOf(localImage)));
  useEffect(() => {
    if (uri && !natural)
      PlatformImage.getSize(
        encrypted(uri),
        (naturalWidth, naturalHeight) => setNatural({ width: naturalWidth, height: naturalHeight }),
        () => {},
      );
  }, [uri, natural]);
  return <Image source={source} style={[natural && fitted(natural, width, height), style]} accessible={false} accessibilityLabel="" />;
}
type AutoSizeImageProps = {
  uri?: string;
  localImage?: ImageRequireSource;
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
};
type Size = { width: number; height: number };

function sizeOf(image?: ImageRequireSource): Size | undefined {
  if (!image) return;
  const { width, height } = Asset.fromModule(image);
  return width && height ? { width, height } : undefined;
}

function fitted(natural: Size, width?: number, height?: number): Size {
  if (width && height) return { width, height };
  if (width) return { width, height: (natural.height * width) / natural.width };
  if (height) return { width: (natural.width * height) / natural.height, height };
  return natural;
}
