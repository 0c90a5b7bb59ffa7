import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { ColorEnum } from '#/services/colors';
import type { Id } from '#/services/dataServices/wire';
import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

/** No, thanks; or a first message. */
export function EmployerActions({ employerID }: { employerID: Id }) {
  const dispatch = useAppDispatch();
  const dismiss = () => {
    dispatch(userSeniorActions.ignoreSuggestEmployer({ employerID }));
    Actions.pop();
  };
  return (
    <View style={styles.row}>
      <Touchable aria-label="Bỏ qua" hitSlop={8} onPress={dismiss} style={styles.button}>
        <SvgIcon name="closeBold" size={24} color={ColorEnum.danger} />
      </Touchable>
      <Touchable aria-label="Nhắn tin" hitSlop={8} onPress={() => Actions.Conversation({ employer_id: employerID })} style={styles.button}>
        <LinearGradient colors={['#00B14F', '#212F3F']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.ground}>
          <SvgIcon name="message3" size={24} color={ColorEnum.white} />
        </LinearGradient>
      </Touchable>
    </View>
  );
}

const size = 56;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 32, paddingTop: 8 },
  button: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
    backgroundColor: ColorEnum.white,
    boxShadow: '0px 2px 10px rgba(0, 0, 0, 0.15)',
  },
  ground: { width: size, height: size, alignItems: 'center', justifyContent: 'center', borderRadius: size / 2 },
});
