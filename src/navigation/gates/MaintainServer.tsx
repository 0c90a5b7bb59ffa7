import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { navActions } from '#/services/store/navState';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { GatePage } from './GatePage';

const usualMessage = 'Hệ thống đang bảo trì để mang lại trải nghiệm tốt hơn cho bạn. Vui lòng thử lại sau.';

export function MaintainServer() {
  const message = useAppSelector(state => state.navState.messageMaintainServer);
  const dispatch = useAppDispatch();
  const tryAgain = () => {
    dispatch(navActions.hideMaintainServer());
    dispatch(navActions.showSplash());
  };
  return (
    <GatePage picture={images.mimzo_maintain} text={message || usualMessage}>
      <Touchable onPress={tryAgain} style={styles.button}>
        <VectorIcon kind="light" name="arrows-rotate" size={20} color={ColorEnum.white} />
        <AppText style={styles.label}>Thử lại</AppText>
      </Touchable>
    </GatePage>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    paddingHorizontal: 32,
    borderRadius: 24,
    backgroundColor: ColorEnum.main,
  },
  label: { fontSize: 14, fontWeight: '600', color: ColorEnum.white },
});
