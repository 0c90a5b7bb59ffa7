import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import type { ScreenProps } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { isWebAddress } from '#/services/utilities/links';
import { escapeHtml } from '#/services/utilities/text';
import { AppText } from '#/UIComponents/AppText';
import { List } from '#/UIComponents/List';
import { PlainHeader } from '#/UIComponents/PlainHeader';
import { WebPage } from '#/UIComponents/WebPage';
import { EventDetail } from '../components/events/EventDetail';
import { UpcomingEventItem, UpcomingEventSkeleton } from '../components/events/UpcomingEventItem';
import { upcomingEvents } from '../eventTimes';
import type { AppEvent } from '../model';
import { eventListActions } from '../state/eventListState';

/** Plays an event, and lists what comes next. */
export function LiveStream({ event }: ScreenProps<'LiveStream'>) {
  const dispatch = useAppDispatch();
  const { eventList, isLoadingEventList } = useAppSelector(state => state.eventListState);
  const upcoming = upcomingEvents(eventList, event);
  // The effect runs anew with each new function.
  useFocusEffect(useCallback(() => void dispatch(eventListActions.getListEvent()), [dispatch, event]));
  return (
    <View style={configs.commonStyles.screenContainer}>
      <PlainHeader title="Xem Livestream sự kiện" />
      <List
        data={upcoming}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <UpcomingEventItem event={item} />}
        ItemSeparatorComponent={Line}
        ListHeaderComponent={
          <View style={styles.head}>
            {event && (
              <>
                <AppText role="heading" style={styles.title}>
                  {event.title}
                </AppText>
                <EventDetail icon="outlineClock" text={event.time_start} />
                <Video link={event.link_live_stream} />
              </>
            )}
            {upcoming.length > 0 && (
              <AppText role="heading" style={styles.heading}>
                Sự kiện sắp diễn ra
              </AppText>
            )}
          </View>
        }
        isLoading={isLoadingEventList}
        skeleton={<UpcomingEventSkeleton />}
        empty={<View />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const Line = () => <View style={styles.line} />;

function Video({ link }: { link: AppEvent['link_live_stream'] }) {
  const isSafe = isWebAddress(link);
  useEffect(() => {
    if (!isSafe) utilities.showMessage('Không mở được url');
  }, [isSafe]);
  return (
    <View style={styles.place}>
      <View style={styles.video}>{isSafe && <WebPage html={pageWith(link)} style={styles.page} />}</View>
    </View>
  );
}

const pageWith = (link: string) => `<!DOCTYPE html>
<html>
  <head><meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no"></head>
  <body style="margin: 0; height: 100vh">
    <div style="position: relative; width: 100%; height: 100%">
      <iframe src="${escapeHtml(link)}" sandbox="allow-scripts allow-same-origin allow-presentation" width="100%" height="100%" frameborder="0" scrolling="auto" allow="autoplay; fullscreen" allowfullscreen
        style="position: absolute; top: 0; left: 0; width: 100%; height: 100%; overflow: hidden"></iframe>
    </div>
  </body>
</html>`;

const inset = 16;
const styles = StyleSheet.create({
  list: { paddingHorizontal: inset, paddingBottom: 50 },
  head: { gap: 8, paddingTop: 16 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '600' },
  place: { marginTop: 8, marginHorizontal: -inset },
  // With the margin above on itself, phones would make it narrower.
  video: { aspectRatio: 3 / 4, backgroundColor: ColorEnum.gray50 },
  // Some phones fail to draw a fully opaque page inside a list.
  page: { opacity: 0.99 },
  heading: { marginTop: 16, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  line: { height: 1, backgroundColor: ColorEnum.gray50 },
});
