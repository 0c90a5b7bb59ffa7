import { useEffect, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { Button } from '#/UIComponents/Button';
import { phaseOf } from '../../eventTimes';
import type { AppEvent } from '../../model';
import { openRegistration } from '../../openRegistration';
import { eventListActions } from '../../state/eventListState';

/**
 * What a user can do about an event. Buttons do not change under the finger as time goes by, only with the event's own times and while
 * the app is away: the stream that a reminder tells of may have begun.
 */
export const EventActions = ({ event }: { event: AppEvent }) => <Row key={`${event.start} ${event.end}`} event={event} />;

function Row({ event }: { event: AppEvent }) {
  const [{ isLive, isOnAir }, setPhase] = useState(() => phaseOf(event));
  useEffect(() => {
    const watching = AppState.addEventListener('change', next => {
      if (next === 'active') setPhase(phaseOf(event));
    });
    return () => watching.remove();
  }, [event]);
  if (!isLive)
    return (
      <View style={styles.row}>
        <InterestButton event={event} />
        <RegisterButton event={event} />
      </View>
    );
  return (
    <Button
      title="Xem livestream"
      size="medium"
      disabled={!isOnAir || !event.link_live_stream}
      onPress={() => Actions.LiveStream({ event })}
    />
  );
}

function InterestButton({ event: { id: eventId, is_cared } }: { event: AppEvent }) {
  const dispatch = useAppDispatch();
  const toggle = () => {
    trackingEvent(is_cared ? gaEvents.EVENT_UNINTEREST : gaEvents.EVENT_INTEREST);
    dispatch(is_cared ? eventListActions.uncareEvent({ eventId }) : eventListActions.careEvent({ eventId }));
  };
  if (is_cared)
    return <Button {...half} title="Đang quan tâm" onPress={toggle} style={[styles.half, styles.quiet]} textStyle={styles.ink} />;
  return <Button {...half} title="Quan tâm" icon="star" onPress={toggle} />;
}

function RegisterButton({ event: { id, can_register, registered_at } }: { event: AppEvent }) {
  const register = () => {
    trackingEvent(gaEvents.EVENT_REGISTER);
    openRegistration(id);
  };
  return (
    <Button
      {...half}
      title={registered_at ? 'Đã đăng ký' : 'Đăng ký'}
      disabled={!can_register || Boolean(registered_at)}
      onPress={register}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  half: { flex: 1, paddingHorizontal: 8 },
  quiet: { borderColor: ColorEnum.gray200 },
  ink: { color: ColorEnum.gray700 },
});
const half = { kind: 'outline', size: 'medium', style: styles.half } as const;
