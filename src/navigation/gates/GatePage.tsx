import type { ReactNode } from 'react';
import { Image, type ImageRequireSource, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';

/** What keeps the user out of the app, and the one way on. */
export function GatePage({ picture, title, text, children }: GatePageProps) {
  return (
    <SafeAreaView style={styles.page}>
      <Image source={images.logo} style={styles.logo} resizeMode="contain" />
      <Image source={picture} style={styles.picture} resizeMode="contain" />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.texts} bounces={false}>
        {title && (
          <AppText style={styles.title} role="heading" level={1}>
            {title}
          </AppText>
        )}
        <AppText style={styles.text}>{text}</AppText>
      </ScrollView>
      {children}
    </SafeAreaView>
  );
}
type GatePageProps = { picture: ImageRequireSource; title?: string; text: string; children: ReactNode };

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24, backgroundColor: ColorEnum.white },
  logo: { width: 140, height: 40 },
  // Where letters are large, first the picture gives way and then the texts scroll: the button stays.
  picture: { width: '100%', maxWidth: 300, flexShrink: 1000 },
  scroll: { flexGrow: 0, flexShrink: 1, maxWidth: 340 },
  texts: { gap: 8 },
  title: { textAlign: 'center', fontSize: 20, lineHeight: 28, fontWeight: '700' },
  text: { textAlign: 'center', fontSize: 15, lineHeight: 22, color: ColorEnum.gray600 },
});
