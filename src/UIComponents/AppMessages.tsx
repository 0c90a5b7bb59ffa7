import { StyleSheet } from 'react-native';
import { screenWidth } from '#/services/configs';
import { setSnackBar, setToast } from '#/services/utilities/feedback';
import { BottomSnackBar } from './BottomSnackBar';
import { Toast } from './Toast';

/** The app's one toast and its one snackbar, reached through `showMessage` and `showSnack`. They stand above everything else. */
export function AppMessages() {
  return (
    <>
      <Toast ref={setToast} positionOffset={72} containerStyle={styles.toast} textStyle={styles.text} />
      <BottomSnackBar ref={setSnackBar} />
    </>
  );
}

const styles = StyleSheet.create({
  toast: { maxWidth: screenWidth - 32, borderRadius: 16 },
  text: { fontSize: 16 },
});
