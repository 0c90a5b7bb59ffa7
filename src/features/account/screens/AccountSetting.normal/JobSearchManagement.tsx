import { StyleSheet, View } from 'react-native';
import type { FindingJobCount } from '#/features/user/model';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { moderateScale, verticalScale } from '#/services/scaling';
import { isSignedIn, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { type IconName, SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { useFindingJobCount } from '../../components/useFindingJobCount';

type Tile = {
  icon: IconName;
  title: string;
  count?: keyof FindingJobCount;
  open: () => void;
  /** Its screen shows nothing to a guest. */
  needsAccount?: boolean;
};
const tiles: Tile[] = [
  { icon: 'briefcase', title: 'Việc làm đã ứng tuyển', count: 'applied_jobs', open: Actions.AppliedJobs },
  { icon: 'bookmarkDouble', title: 'Việc làm đã lưu', count: 'saved_jobs', open: Actions.SavedJobs },
  { icon: 'checkCircle', title: 'Việc làm phù hợp', count: 'suitable_jobs', open: Actions.SuitableJobs },
  {
    icon: 'building2',
    title: 'Công ty đang theo dõi',
    count: 'followed_company',
    open: Actions.ListFollowedCompany,
    needsAccount: true,
  },
  { icon: 'eyeFill', title: 'NTD đã xem hồ sơ', count: 'epl_viewed', open: Actions.EmployerViewCV, needsAccount: true },
  { icon: 'setting', title: 'Cài đặt gợi ý việc làm', open: Actions.Account },
  {
    icon: 'notificationBing',
    title: 'Thông báo việc làm',
    count: 'total_job_notification_settings',
    open: Actions.JobNotificationsList,
    needsAccount: true,
  },
];

/** The ways to the user's jobs, with how many there are. */
export function JobSearchManagement() {
  const hasAccount = useAppSelector(isSignedIn);
  const counts = useFindingJobCount();
  return (
    <View style={styles.grid}>
      {tiles.map(({ icon, title, count, open, needsAccount }) => (
        <JobSearchManagementTile
          key={title}
          icon={icon}
          title={title}
          count={count && counts[count]}
          onPress={needsAccount && !hasAccount ? () => utilities.requestLogin() : open}
        />
      ))}
    </View>
  );
}

type TileProps = { icon: IconName; title: string; count?: number; onPress: () => void };

const JobSearchManagementTile = ({ icon, title, count, onPress }: TileProps) => (
  <Touchable onPress={onPress} hitSlop={0} style={styles.tile}>
    <View style={styles.icon}>
      <SvgIcon name={icon} size={moderateScale(20)} color={ColorEnum.main} />
    </View>
    <View style={styles.texts}>
      <AppText style={styles.title}>{title}</AppText>
      {count !== undefined && <AppText style={styles.count}>{count}</AppText>}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(12), paddingHorizontal: moderateScale(16) },
  tile: {
    width: moderateScale(165.5),
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: ColorEnum.neutral20,
    backgroundColor: ColorEnum.white,
  },
  icon: {
    width: verticalScale(36),
    height: verticalScale(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: verticalScale(18),
    backgroundColor: ColorEnum.green100,
  },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  // Titles of one and of two lines keep their first line, and the figures their last.
  title: { flex: 1, alignSelf: 'flex-start', fontSize: 13, lineHeight: 18, minHeight: 36 },
  count: { fontSize: 20, lineHeight: 26, fontWeight: '600' },
});
