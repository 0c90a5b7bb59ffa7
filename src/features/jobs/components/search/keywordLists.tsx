import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { userActions } from '#/features/user/state/userState';
import { ColorEnum } from '#/services/colors';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { useKeptFilters } from '../../hooks/useJobSearch';
import { autoFilterOf, filtersOf, keptFilters, type SearchFilterState } from '../../search';
import { globalActions } from '../../state/globalState';
import { jobActions } from '../../state/jobState';

// What the keyword entry offers under its box.

type KeywordListProps = { onSelect: (keyword: string) => void };

/** Keywords that fit the typed text, with or without accents. */
export function KeywordSuggestionList({ keyword, onSelect }: KeywordListProps & { keyword: string }) {
  const { recommended_keywords, related_keywords } = useAppSelector(state => state.systemState.systemConfigs);
  // Each text gets one draw, however often the list is drawn.
  const { suggested, related } = useMemo(() => {
    const typed = utilities.changeAlias(keyword);
    const fits = (text: unknown) => typeof text === 'string' && utilities.changeAlias(text).includes(typed);
    const draw = (keywords: string[]) => utilities.sortByKeyword(utilities.shuffleArray(keywords).slice(0, 5), '', keyword);
    const relations = Object.entries(related_keywords ?? {});
    return {
      suggested: draw((recommended_keywords ?? []).filter(fits)),
      related: draw(relations.filter(([key, words]) => fits(words) || fits(key)).map(([key]) => key)),
    };
  }, [keyword, recommended_keywords, related_keywords]);
  return (
    <>
      <Keywords title="Gợi ý tìm kiếm" keywords={suggested} onSelect={onSelect} />
      <Keywords title="Từ khóa liên quan" keywords={related} onSelect={onSelect} />
    </>
  );
}

export function PopularKeywordList({ onSelect }: KeywordListProps) {
  const dispatch = useAppDispatch();
  const drawn = useAppSelector(state => state.globalState.popular_keywords);
  useEffect(() => {
    dispatch(globalActions.randomPopularKeywords());
  }, [dispatch]);
  return <Keywords title="Từ khóa phổ biến" keywords={drawn?.data ?? []} onSelect={onSelect} />;
}

const shortList = 5;

/** What the user searched for lately, each with the number of new jobs for it. */
export function RecentSearchList({ filters, onSelect }: KeywordListProps & { filters?: SearchFilterState }) {
  const dispatch = useAppDispatch();
  const recent = useAppSelector(state => state.userState.recentSearchs);
  const newJobs = useAppSelector(state => state.jobState.countNewJobs);
  const kept = useKeptFilters();
  const [isExpanded, setExpanded] = useState(false);

  const { autoFilter = false, userLevel, ...criteria } = filters ?? kept;
  const wanted = filtersOf(keptFilters(criteria));
  const request = { keywords: recent, ...wanted, ...autoFilterOf(autoFilter, userLevel) };
  const wish = JSON.stringify(request);
  const isInFront = useIsFocused();
  const countJobs = useEffectEvent(() => void dispatch(jobActions.countNewJobs(request)));
  // Behind the results nobody reads the numbers, and a failure would speak over a good list.
  useEffect(() => {
    if (isInFront) countJobs();
  }, [isInFront, wish]);

  const count = Object.values(wanted).filter(Boolean).length;
  const removeAll = () =>
    utilities.showConfirm('Xác nhận', 'Bạn có chắc chắn muốn xóa lịch sử tìm kiếm gần đây không?', 'Xóa', 'Hủy', () =>
      dispatch(userActions.clearRecentSearch()),
    );
  const remove = (keyword: string) =>
    utilities.showConfirm('Xác nhận', 'Bạn có chắc muốn xóa từ khóa này khỏi danh sách tìm kiếm gần đây không?', 'Xóa', 'Hủy', () =>
      dispatch(userActions.removeSearchKeyword({ keyword })),
    );
  return (
    <View>
      <View style={styles.head}>
        <Title>Tìm kiếm gần đây</Title>
        <Touchable onPress={removeAll}>
          <AppText style={styles.removeAll}>Xoá tất cả</AppText>
        </Touchable>
      </View>
      {(isExpanded ? recent : recent.slice(0, shortList)).map(keyword => (
        <RecentSearch
          key={keyword}
          keyword={keyword}
          criteria={count}
          newJobs={Object.hasOwn(newJobs, keyword) ? newJobs[keyword] : 0}
          onPress={() => onSelect(keyword)}
          onRemove={() => remove(keyword)}
        />
      ))}
      {!isExpanded && recent.length > shortList && (
        <Touchable onPress={() => setExpanded(true)} style={styles.more}>
          <AppText style={styles.moreText}>Xem thêm</AppText>
          <SvgIcon name="arrowDown" size={16} color={ColorEnum.main} />
        </Touchable>
      )}
    </View>
  );
}

const RecentSearch = ({ keyword, criteria, newJobs, onPress, onRemove }: RecentSearchProps) => (
  <View style={styles.row}>
    <Touchable hitSlop={0} onPress={onPress} style={styles.recent}>
      <SvgIcon name="search" size={20} color={ColorEnum.gray400} />
      <View style={styles.fill}>
        <View style={styles.line}>
          <AppText numberOfLines={1} style={[styles.keyword, styles.shrink]}>
            {keyword}
          </AppText>
          {criteria > 0 && <View style={styles.dot} />}
          {criteria > 0 && <AppText style={styles.criteria}>{criteria} tiêu chí</AppText>}
        </View>
        {newJobs !== 0 && <AppText style={styles.newJobs}>{newJobs} việc làm</AppText>}
      </View>
    </Touchable>
    <Touchable aria-label={`Xóa ${keyword}`} onPress={onRemove}>
      <SvgIcon name="close" size={20} color={ColorEnum.gray400} />
    </Touchable>
  </View>
);
type RecentSearchProps = { keyword: string; criteria: number; newJobs: number; onPress: () => void; onRemove: () => void };

function Keywords({ title, keywords, onSelect }: KeywordListProps & { title: string; keywords: string[] }) {
  if (!keywords.length) return null;
  return (
    <View style={styles.block}>
      <Title>{title}</Title>
      {/* The server may name a keyword twice. */}
      {[...new Set(keywords)].map(keyword => (
        <Touchable key={keyword} hitSlop={0} onPress={() => onSelect(keyword)} style={styles.row}>
          <SvgIcon name="search" size={20} color={ColorEnum.gray400} />
          <AppText numberOfLines={1} style={[styles.keyword, styles.fill]}>
            {keyword}
          </AppText>
        </Touchable>
      ))}
    </View>
  );
}

const Title = ({ children }: { children: ReactNode }) => (
  <AppText role="heading" style={styles.title}>
    {children}
  </AppText>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  block: { marginBottom: 8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { paddingVertical: 8, fontSize: 15, lineHeight: 22, fontWeight: '600' },
  removeAll: { fontSize: 13, lineHeight: 18, color: ColorEnum.danger },

  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  keyword: { fontSize: 15, lineHeight: 22, fontWeight: '400' },
  recent: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: ColorEnum.gray300 },
  criteria: { flexShrink: 0, fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  newJobs: { fontSize: 12, lineHeight: 16, color: ColorEnum.main },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4, paddingVertical: 12 },
  moreText: { fontSize: 14, lineHeight: 20, color: ColorEnum.main },
});
