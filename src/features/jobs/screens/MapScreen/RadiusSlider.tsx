import Slider from '@react-native-community/slider';
import { ColorEnum } from '#/services/colors';

export type RadiusSliderProps = { radius: number; onSlide: (radius: number) => void; onRelease: (radius: number) => void };

export const RadiusSlider = ({ radius, onSlide, onRelease }: RadiusSliderProps) => (
  <Slider
    // What it draws on phones knows no aria-label.
    accessibilityLabel="Phạm vi"
    style={{ flex: 1, minWidth: 0, height: 40 }}
    minimumValue={1}
    maximumValue={10}
    step={1}
    value={radius}
    minimumTrackTintColor={ColorEnum.main}
    maximumTrackTintColor={ColorEnum.neutral20}
    thumbTintColor={ColorEnum.main}
    onValueChange={onSlide}
    onSlidingComplete={onRelease}
  />
);
