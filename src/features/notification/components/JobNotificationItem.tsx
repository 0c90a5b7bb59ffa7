import { StyleSheet, View } from 'react-native';
import { JobInfoTag } from '#/features/jobs/components/JobTags';
import { jobActions } from '#/features/jobs/state/jobState';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { dayText } from '#/services/utilities/timeText';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { optionsOfAlert } from '../alertOptions';
import type { JobNotificationSetting } from '../model';

/** One job alert: a press opens it for changes. */
export function JobNotificationItem({ alert, onDelete }: { alert: JobNotificationSetting; onDelete: () => void }) {
  const dispatch = useAppDispatch();
  const options = optionsOfAlert(
    alert,
    useAppSelector(state => state.systemState.systemConfigs),
  );
  const { city, district, experience, salary, category, jobType } = options;
  const area = city && district?.parent === city.id ? `${city.short_name} - ${district.short_name}` : city?.short_name;
  const tags = [area, experience?.name, salary?.name, category?.name, jobType?.name].filter(text => text !== undefined);
  const created = dayText(alert.created_at);

  const edit = () => Actions.RegisterJobNotification({ type: configs.constant.TYPE_UPDATE, filter: alert });
  const showJobs = () => {
    const { city_id, district_id, category_id, salary, exp, advanced_type } = alert;
    const filterOptions = { city: city_id, category: category_id, salary, exp, jobType: advanced_type, district: district_id };
    dispatch(jobActions.setFilterCriteria({ filterOptions }));
    Actions.SearchScreen({ keyword: alert.keyword });
  };
  return (
    <View style={styles.card}>
      <Touchable hitSlop={0} onPress={edit} style={styles.main}>
        <AppText style={styles.keyword} numberOfLines={2}>
          {alert.keyword}
        </AppText>
        {created && <AppText style={styles.created}>Đã tạo {created}</AppText>}
        {tags.length > 0 && (
          <View style={styles.tags}>
            {tags.map(text => (
              <JobInfoTag key={text} title={text} />
            ))}
          </View>
        )}
      </Touchable>
      <Touchable hitSlop={0} onPress={showJobs} style={styles.jobs}>
        <AppText style={styles.link}>Xem việc làm liên quan đến từ khóa này</AppText>
        <VectorIcon kind="regular" name="arrow-right" size={16} color={ColorEnum.main} />
      </Touchable>
      <Touchable aria-label={`Xóa thông báo ${alert.keyword}`} onPress={onDelete} style={styles.trash}>
        <SvgIcon name="outlineTrash" size={20} color={ColorEnum.danger} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, backgroundColor: ColorEnum.white, ...configs.commonStyles.boxShadow },
  main: { gap: 8, padding: 16 },
  keyword: { paddingRight: 36, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  created: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  jobs: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 10,
    marginHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorEnum.gray100,
  },
  link: { flexShrink: 1, fontSize: 13, lineHeight: 18, fontWeight: '600', color: ColorEnum.main },
  trash: { position: 'absolute', top: 18, right: 16 },
});
