import { StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { reset } from '#/services/navigation';
import { Button } from '#/UIComponents/Button';

/** The ways in for somebody who knows the app. */
export function GuestButtons({ onSignIn }: { onSignIn: () => void }) {
  const enterAsGuest = () => {
    trackingEvent(gaEvents.USE_AS_GUEST);
    reset('bottomTabs');
  };
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <Button title="Đăng nhập" onPress={onSignIn} style={styles.half} />
        <Button
          title="Đăng ký"
          kind="outline"
          onPress={() => reset('Register')}
          style={[styles.half, styles.clear]}
          textStyle={styles.light}
        />
      </View>
      <Button title="Trải nghiệm không cần đăng nhập" kind="text" size="medium" onPress={enterAsGuest} textStyle={styles.light} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 4 },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  clear: { backgroundColor: ColorEnum.transparent, borderColor: ColorEnum.green40 },
  // The main colour itself is hard to read on the dark picture.
  light: { color: ColorEnum.green40 },
});
