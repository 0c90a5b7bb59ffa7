import { ScrollView, StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { sideways } from '#/UIComponents/sideways';
import { Touchable } from '#/UIComponents/Touchable';
import type { Course } from '../model';
import { JobBlock } from './JobBlocks';

const cardWidth = 240;

/** Drawn from edge to edge. */
export const CoursesForYou = ({ courses }: { courses?: Course[] | null }) => (
  <JobBlock title="Khóa học dành cho bạn">
    <ScrollView
      {...sideways}
      decelerationRate="fast"
      snapToInterval={cardWidth}
      snapToAlignment="start"
      style={styles.row}
      contentContainerStyle={styles.cards}
    >
      {courses?.map(({ thumbnail, name, link }) => (
        <Touchable
          key={link + name}
          role="link"
          hitSlop={0}
          onPress={() => void utilities.openLink(link, 'Không mở được url tới khóa học')}
          style={styles.card}
        >
          <FallbackImage source={{ uri: thumbnail }} style={styles.picture} />
          <AppText style={styles.name} numberOfLines={2}>
            {name}
          </AppText>
        </Touchable>
      ))}
    </ScrollView>
  </JobBlock>
);

const styles = StyleSheet.create({
  row: { marginHorizontal: -16 },
  cards: { gap: 16, paddingHorizontal: 16 },
  card: {
    width: cardWidth,
    borderWidth: 1,
    borderColor: ColorEnum.gray50,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: ColorEnum.white,
  },
  picture: { width: '100%', height: 120 },
  name: { padding: 12, fontSize: 14, lineHeight: 20 },
});
