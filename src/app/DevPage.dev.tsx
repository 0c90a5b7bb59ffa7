import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { connectSocket } from '#/features/linkra/channel';
import { settings } from '#/platform/settings';
import { ColorEnum } from '#/services/colors';
import { dataServices } from '#/services/dataServices';
import { Actions, closeLoading, openLoading } from '#/services/navigation';
import { handleNotification } from '#/services/navigation/handleNotification';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { iconSections, pictureSections } from './gallery/art';
import { formSections } from './gallery/forms';
import { kitSections } from './gallery/kit';
import { store } from './store';

type Section = { title: string; element: ReactNode };
const pages: Record<string, Section[]> = { kit: kitSections, forms: formSections, pictures: pictureSections, icons: iconSections };

const openChat = () => connectSocket('list', () => '');

const insides = { openChat, store, Actions, openLoading, closeLoading, utilities, dataServices, handleNotification };
declare global {
  /** What a journey may call where no screen has a button for it yet. */
  var __APP__: typeof insides;
}
globalThis.__APP__ = insides;

/** The gallery of everything that screens are made of: `?dev=kit`, `forms`, `pictures` or `icons` in the page's address. */
export function DevPage() {
  const asked = new URLSearchParams(globalThis.location?.search).get('dev') ?? settings.DEV_PAGE;
  const [page, setPage] = useState(typeof asked === 'string' ? asked : undefined);
  if (!page) return null;
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        {Object.keys(pages).map(name => (
          <Button key={name} title={name} size="small" kind={name === page ? 'primary' : 'secondary'} onPress={() => setPage(name)} />
        ))}
        <Button title="×" size="small" kind="text" onPress={() => setPage(undefined)} />
      </View>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {(pages[page] ?? []).map(({ title, element }) => (
          <View key={title} style={styles.section}>
            <AppText style={styles.title}>{title}</AppText>
            {element}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: ColorEnum.white },
  bar: { flexDirection: 'row', gap: 6, padding: 8, borderBottomWidth: 1, borderColor: ColorEnum.gray50 },
  content: { padding: 16, gap: 28 },
  section: { gap: 12 },
  title: { fontSize: 18, fontWeight: '700' },
});
