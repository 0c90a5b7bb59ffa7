import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

/** Looks like a search field and leads to the search, or to the map. */
export function PlyxSearchBox({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(userSeniorActions.getSuggestKeyword());
  }, [dispatch]);
  const search = () => {
    trackingEvent(gaEvents.CLICK_SEARCH_JOB_HOME);
    Actions.KeywordSearchScreen();
  };
  const openMap = () => {
    trackingEvent(gaEvents.VIEW_NEARBY_JOB);
    Actions.MapScreen();
  };
  return (
    <View style={[styles.row, containerStyle]}>
      <Touchable aria-label="Tìm kiếm việc làm" hitSlop={2} onPress={search} style={[styles.box, styles.search]}>
        <SvgIcon name="search" size={20} color={ColorEnum.gray400} />
        <AppText style={styles.placeholder} numberOfLines={1}>
          Tìm kiếm việc làm
        </AppText>
      </Touchable>
      <Touchable aria-label="Việc làm quanh bạn" hitSlop={2} onPress={openMap} style={[styles.box, styles.map]}>
        <SvgIcon name="map" size={20} color={ColorEnum.main} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  box: { height: 40, flexDirection: 'row', alignItems: 'center', borderRadius: 8, backgroundColor: ColorEnum.white },
  search: { flex: 1, gap: 8, paddingHorizontal: 12 },
  placeholder: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  map: { width: 40, justifyContent: 'center' },
});
