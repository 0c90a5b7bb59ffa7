import { View } from 'react-native';
import { ColorEnum } from '#/services/colors';

/** In the lower right of an employer's picture. */
export const OnlineDot = ({ size }: { size: number }) => (
  <View
    aria-label="Đang hoạt động"
    style={{
      position: 'absolute',
      right: 0,
      bottom: 0,
      width: size,
      height: size,
      borderWidth: 2,
      borderRadius: size / 2,
      borderColor: ColorEnum.white,
      backgroundColor: ColorEnum.main,
    }}
  />
);
