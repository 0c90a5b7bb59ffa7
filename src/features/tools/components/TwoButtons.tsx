import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { PageFooter } from '#/UIComponents/PageFooter';
import { RoundButton } from '#/UIComponents/RoundButton';

type Press = { title: string; onPress: () => void; isLoading?: boolean };

/** The foot of a tool: a way back or aside in white, and the main one. */
export const TwoButtons = ({ second, main, ink = ColorEnum.main }: { second: Press; main: Press; ink?: string }) => (
  <PageFooter style={styles.footer}>
    <RoundButton
      {...second}
      backgroundColor={ColorEnum.white}
      textColor={ink}
      style={[styles.button, styles.outlined, { borderColor: ink }]}
    />
    <RoundButton {...main} backgroundColor={ColorEnum.main} style={styles.button} />
  </PageFooter>
);

const styles = StyleSheet.create({ footer: { flexDirection: 'row', gap: 12 }, button: { flex: 1 }, outlined: { borderWidth: 1 } });
