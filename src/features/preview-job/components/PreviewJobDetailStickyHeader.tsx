import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { JobTitleBar } from '#/features/jobs/components/JobTitleBar';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { useGetDataPreviewJobDetail } from '../hooks/PreviewJobDetailContext';

type PreviewJobDetailStickyHeaderProps = {
  offset: SharedValue<number>;
  headerHeight: SharedValue<number>;
  ownHeight: SharedValue<number>;
  onPressMenu: () => void;
};

/** Comes in front once the job's own header has gone, without a redraw. */
export function PreviewJobDetailStickyHeader({ offset, headerHeight, ownHeight, onPressMenu }: PreviewJobDetailStickyHeaderProps) {
  const { jobDetailInfo } = useGetDataPreviewJobDetail();
  const place = useAnimatedStyle(() => {
    const isShown = offset.get() >= headerHeight.get() - ownHeight.get();
    // Out of reach rather than behind the page: for a new order of views, phones take the page out of the window while it scrolls.
    return { opacity: isShown ? 1 : 0, transform: [{ translateY: isShown ? 0 : -ownHeight.get() }] };
  });
  return (
    <Animated.View style={[styles.header, place]} onLayout={({ nativeEvent }) => ownHeight.set(nativeEvent.layout.height)}>
      <JobTitleBar title={jobDetailInfo?.title} onPressMenu={onPressMenu} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    paddingTop: statusBarHeight,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
    backgroundColor: ColorEnum.white,
  },
});
