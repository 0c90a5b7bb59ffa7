import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { InViewport } from '#/UIComponents/Viewport';
import { eventListActions } from '../../state/eventListState';
import { GroupHeader } from '../GroupHeader';
import { useFirstSight } from '../useFirstSight';
import { EventCard, EventCardSkeleton } from './EventCard';

type Props = {
  /** In place of the usual one. */
  header?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The next event, and the way to all of them. */
export function EventsSection({ header, style }: Props) {
  const dispatch = useAppDispatch();
  const { eventList, isLoadingEventList } = useAppSelector(state => state.eventListState);
  const { wasSeen, enter } = useFirstSight(() => dispatch(eventListActions.getListEvent()));
  const isReady = wasSeen && !isLoadingEventList;
  const event = eventList.at(0);
  if (isReady && !event) return null;
  return (
    <InViewport share={0} onEnter={enter} style={style}>
      {header ?? <GroupHeader title="Sự kiện" showMoreButton showMoreButtonPressed={() => Actions.EventList()} />}
      <View style={styles.card}>{isReady && event ? <EventCard key={event.id} event={event} /> : <EventCardSkeleton />}</View>
    </InViewport>
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: 16, paddingVertical: 2 } });
