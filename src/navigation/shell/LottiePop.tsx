import { StyleSheet, View } from 'react-native';
import { Actions, type ModalProps } from '#/services/navigation';
import { AnimationPlayer } from '#/UIComponents/AnimationPlayer';

/** Plays an animation once over the screen below and hands that screen `popRefresh`. */
export function LottiePop({ source, style, progress, popRefresh = {} }: ModalProps<'LottiePop'>) {
  return (
    <View style={styles.layer}>
      <AnimationPlayer source={source} start={progress} loop={false} onFinish={() => Actions.pop(popRefresh)} style={style} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, alignItems: 'center', justifyContent: 'center' },
});
