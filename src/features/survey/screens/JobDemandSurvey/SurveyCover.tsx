import { Image, ImageBackground, type ImageRequireSource, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { configs, screenHeight } from '#/services/configs';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { CloseButton } from '#/UIComponents/CloseButton';
import { Cover } from '#/UIComponents/Cover';

type SurveyCoverProps = {
  open: boolean;
  /** The system's way back */
  onClose: () => void;
  duration?: number;
  mascot: ImageRequireSource;
  title: string;
  texts: string[];
  note?: string;
  main: { title: string; onPress: () => void };
  second?: { title: string; onPress: () => void };
  /** A cross at the top, which does as the second button. */
  closeIcon?: boolean;
};

/** A page of the mascot's over the whole survey. */
export function SurveyCover({ open, onClose, duration, mascot, title, texts, note, main, second, closeIcon }: SurveyCoverProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Cover open={open} onClose={onClose} duration={duration} from="bottom" label={title} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content} bounces={false}>
        <ImageBackground source={images.bg_splash_survey_job_demand} resizeMode="cover" imageStyle={styles.ground} style={styles.top}>
          <Image source={mascot} style={styles.mascot} resizeMode="contain" />
        </ImageBackground>
        <View style={styles.texts}>
          <AppText style={styles.title} role="heading">
            {title}
          </AppText>
          {texts.map(text => (
            <AppText key={text} style={styles.text}>
              {text}
            </AppText>
          ))}
          {note && <AppText style={styles.note}>{note}</AppText>}
        </View>
      </ScrollView>
      <View style={[styles.buttons, { paddingBottom: 16 + bottom }]}>
        <Button title={main.title} onPress={main.onPress} />
        {second && <Button title={second.title} kind="text" onPress={second.onPress} />}
      </View>
      {closeIcon && (
        <View style={[styles.close, { top: top + 12 }]}>
          <CloseButton onPress={onClose} />
        </View>
      )}
    </Cover>
  );
}

const styles = StyleSheet.create({
  // The picture reaches under the status bar.
  page: { paddingTop: 0, paddingBottom: 0 },
  content: { flexGrow: 1 },
  top: { flexGrow: 1, paddingTop: 48, alignItems: 'center', justifyContent: 'flex-end', backgroundColor: ColorEnum.green100 },
  ground: configs.commonStyles.ground,
  mascot: { width: 220, height: Math.min(220, 0.25 * screenHeight) },
  texts: { gap: 12, paddingHorizontal: 24, paddingVertical: 24 },
  title: { textAlign: 'center', fontSize: 20, lineHeight: 28, fontWeight: '700' },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  note: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.main },
  buttons: { gap: 4, paddingHorizontal: 16, paddingTop: 8 },
  close: { position: 'absolute', left: 16 },
});
