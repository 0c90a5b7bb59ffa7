import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { NotFoundView } from '#/UIComponents/NotFoundView';
import { TitleBackHeader } from '#/UIComponents/TitleBackHeader';

/** Stands in for the screens that are still to be built. */
export function NotBuiltYet() {
  const { name } = useRoute();
  return (
    <View style={styles.screen}>
      <TitleBackHeader title={name} />
      <View style={styles.content}>
        <NotFoundView text="Tính năng đang được xây dựng" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  content: { flex: 1, justifyContent: 'center' },
});
