import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Button } from '#/UIComponents/Button';
import { KeyboardScrollView, type KeyboardScrollViewHandle } from '#/UIComponents/KeyboardScrollView';
import { PageFooter } from '#/UIComponents/PageFooter';
import { TitleBackHeader } from '#/UIComponents/TitleBackHeader';

/** The page of every form of the profile: its fields scroll, the button that saves them stays. */
export function FormPage({ title, button = 'Cập nhật', onSave, children }: FormPageProps) {
  const page = useRef<KeyboardScrollViewHandle>(null);
  const save = () => {
    onSave();
    page.current?.showFault();
  };
  return (
    <View style={styles.page}>
      <TitleBackHeader title={title} />
      <KeyboardScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.body}
        footer={
          <PageFooter>
            <Button title={button} onPress={save} />
          </PageFooter>
        }
      >
        {children}
      </KeyboardScrollView>
    </View>
  );
}
type FormPageProps = { title: string; button?: string; onSave: () => void; children: ReactNode };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  body: { padding: 16, paddingBottom: 32, gap: 16 },
});
