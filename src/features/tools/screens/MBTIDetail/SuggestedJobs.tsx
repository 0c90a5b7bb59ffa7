import { Image, StyleSheet, View } from 'react-native';
import { jobActions } from '#/features/jobs/state/jobState';
import { userActions } from '#/features/user/state/userState';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import type { MBTIType } from '../../content/mbtiTypes';

/** Four jobs that suit the type, each of which leads to a search. */
export function SuggestedJobs({ jobs }: Pick<MBTIType, 'jobs'>) {
  const dispatch = useAppDispatch();
  const search = (keyword: string) => {
    dispatch(jobActions.userTypeKeyword({ keyword }));
    dispatch(userActions.addSearchKeyword({ keyword }));
    Actions.SearchScreen({ keyword });
  };
  return (
    <View style={styles.block}>
      <View style={styles.circle}>
        <Image source={images.jobIcon} style={styles.icon} resizeMode="contain" />
      </View>
      <View style={styles.lines}>
        {[jobs.slice(0, 2), jobs.slice(2)].map(line => (
          <View key={line[0].title} style={styles.line}>
            <View style={styles.bracket} />
            {line.map(({ title }) => (
              <View key={title} style={styles.job}>
                <AppText style={styles.title} maxFontSizeMultiplier={mostEnlarged}>
                  {title}
                </AppText>
                <Touchable aria-label={`Xem công việc ${title}`} role="link" hitSlop={8} onPress={() => search(title)}>
                  <AppText style={styles.link} maxFontSizeMultiplier={mostEnlarged}>
                    Xem công việc
                  </AppText>
                </Touchable>
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

// The block stands still above the texts about the type, and would take all their room.
const mostEnlarged = 1.2;

const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, backgroundColor: ColorEnum.green100 },
  circle: {
    width: 105,
    height: 105,
    borderRadius: 53,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorEnum.white,
  },
  icon: { width: 64, height: 64 },
  lines: { flex: 1, gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 50, paddingVertical: 6 },
  bracket: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: 110,
    maxWidth: '60%',
    borderWidth: 1,
    borderRightWidth: 0,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    borderColor: ColorEnum.main,
  },
  job: { flex: 1, gap: 2, paddingLeft: 10 },
  title: { fontSize: 13, lineHeight: 18, fontWeight: '700' },
  link: { fontSize: 12, lineHeight: 16, color: ColorEnum.main, textDecorationLine: 'underline' },
});
