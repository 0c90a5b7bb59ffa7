import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { configs, statusBarHeight } from '#/services/configs';
import { Actions, type ScreenProps } from '#/services/navigation';
import { scale, verticalScale } from '#/services/scaling';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { getDistanceJobPublishTime } from '#/services/utilities/time';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Icon } from '#/UIComponents/IconFont';
import { List } from '#/UIComponents/List';
import { NotFoundView } from '#/UIComponents/NotFoundView';
import { Bone, Skeleton } from '#/UIComponents/Skeleton';
import { Touchable } from '#/UIComponents/Touchable';
import { useAge } from '#/UIComponents/useAge';
import { useOwnContent } from '#/UIComponents/useOwnContent';
import { openPost } from '../openPost';
import { blogActions } from '../state/blogState';

/** All posts of a category. */
export function VelkaBlogPosts({ category }: ScreenProps<'VelkaBlogPosts'>) {
  const dispatch = useAppDispatch();
  const { listAllPost, isLoadingAllPost, isLoadingMoreAllPost, canLoadMoreAllPost } = useAppSelector(state => state.blogState);
  const load = () => {
    if (category) dispatch(blogActions.getAllPostOfCategory({ category: category.id }));
  };
  const enter = useEffectEvent(() => {
    trackingEvent(gaEvents.VIEW_BLOG_LIST);
    load();
  });
  useEffect(() => enter(), []);
  useOwnContent(({ blogState }) => blogState.allPostCategory === category?.id, load);
  const loadMore = () => {
    if (category) dispatch(blogActions.loadMoreAllPostOfCategory({ category: category.id }));
  };
  return (
    <View style={styles.screen}>
      <BlogPostsHeader title={category?.name} />
      <List
        data={listAllPost}
        keyExtractor={({ link }, index) => link ?? String(index)}
        renderItem={({ item: { thumbnail, post_title, post_date, link } }) => (
          <BlogPostRow
            thumbnail={thumbnail}
            title={post_title}
            date={post_date}
            onPress={() => {
              trackingEvent(gaEvents.VIEW_BLOG, { name: category?.name });
              openPost(link);
            }}
          />
        )}
        isLoading={isLoadingAllPost}
        isLoadingMore={isLoadingMoreAllPost}
        onLoadMore={canLoadMoreAllPost ? loadMore : undefined}
        onRefresh={load}
        skeleton={
          <Skeleton>
            <BlogPostRowSkeleton />
            <BlogPostRowSkeleton />
          </Skeleton>
        }
        empty={<NotFoundView onRetry={load} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

export const BlogPostsHeader = ({ title, onLeftButtonPress = () => Actions.pop() }: { title?: string; onLeftButtonPress?: () => void }) => (
  <View style={styles.header}>
    <Touchable aria-label="Quay lại" onPress={onLeftButtonPress}>
      <Icon name="icon-back" size={24} color={ColorEnum.gray700} />
    </Touchable>
    <AppText role="heading" style={styles.heading} numberOfLines={1}>
      {title}
    </AppText>
  </View>
);

type RowProps = { thumbnail?: string; title: string; date?: string; onPress: () => void };

export function BlogPostRow({ thumbnail, title, date, onPress }: RowProps) {
  const age = useAge(date, ageOf);
  return (
    <Touchable role="link" hitSlop={0} onPress={onPress} style={styles.row}>
      <FallbackImage source={{ uri: thumbnail }} style={styles.picture} />
      <View style={styles.texts}>
        <AppText style={styles.title} numberOfLines={3}>
          {title}
        </AppText>
        {age !== '' && (
          <AppText style={styles.date} numberOfLines={2}>
            {age}
          </AppText>
        )}
      </View>
    </Touchable>
  );
}

function ageOf(date?: string) {
  const { value = '', unit = '' } = getDistanceJobPublishTime(date) ?? {};
  return `${value} ${unit}`.trim();
}

export const BlogPostRowSkeleton = () => (
  <View style={styles.row}>
    <Bone width={pictureWidth} height={rowHeight} radius={radius} />
    <View style={styles.texts}>
      <Bone width="70%" height={24} />
      <Bone width="60%" height={16} />
    </View>
  </View>
);

const pictureWidth = scale(125);
const rowHeight = scale(92);
const radius = 12;
const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: statusBarHeight, backgroundColor: ColorEnum.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: verticalScale(56), paddingHorizontal: 16 },
  heading: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  list: { flexGrow: 1, padding: scale(16), paddingBottom: verticalScale(16), backgroundColor: ColorEnum.homeBackground },

  row: {
    ...configs.commonStyles.boxShadow,
    flexDirection: 'row',
    minHeight: rowHeight,
    marginBottom: 16,
    borderRadius: radius,
    backgroundColor: ColorEnum.white,
  },
  picture: { width: pictureWidth, borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
  texts: { flex: 1, justifyContent: 'space-between', gap: 6, paddingHorizontal: 12, paddingVertical: 10 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  date: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
});
