import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useAppDispatch } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { MouseDrag } from '#/UIComponents/MouseDrag';
import { SwipeRow, type SwipeRowHandle } from '#/UIComponents/SwipeRow';
import { Touchable } from '#/UIComponents/Touchable';
import { jobActions } from '../state/jobState';
import type { JobCardProps } from './cardParts';
import { JobCard } from './JobCard';

type SwipeableJobRowProps = JobCardProps & {
  /** The row of its list that was pulled last: one at a time stays open. */
  pulled: RefObject<SwipeRowHandle | null>;
  /** True while the card is being pulled: the page should stand still. */
  onChangeGestureState?: (isSwiping: boolean) => void;
};

/** A suggested job. Pulled to the left, its card uncovers the way to be rid of it. */
export function SwipeableJobRow({ pulled, onChangeGestureState, onPress, ...card }: SwipeableJobRowProps) {
  const dispatch = useAppDispatch();
  const row = useRef<SwipeRowHandle>(null);
  const isSwiping = useRef(false);
  const swipe = (isActive: boolean) => {
    if (pulled.current !== row.current) pulled.current?.closeRow();
    pulled.current = row.current;
    isSwiping.current = isActive;
    onChangeGestureState?.(isActive);
  };
  // A row that goes while it is pulled lets the page move again.
  const letGo = useEffectEvent(() => {
    if (isSwiping.current) onChangeGestureState?.(false);
  });
  useEffect(() => () => letGo(), []);
  return (
    <SwipeRow
      ref={row}
      rightOpenValue={-removeWidth}
      disableRightSwipe
      onChangeGestureState={swipe}
      hidden={
        <View style={styles.behind}>
          <Touchable
            aria-label={`Loại bỏ: ${card.job.title}`}
            hitSlop={0}
            onPress={() => dispatch(jobActions.unsuggestJob({ jobId: card.job.id }))}
            style={styles.remove}
          >
            <SvgIcon name="trash" size={24} color={ColorEnum.danger} />
            <AppText style={styles.removeText}>Loại bỏ</AppText>
          </Touchable>
        </View>
      }
    >
      <MouseDrag>
        <JobCard
          {...card}
          onPress={() => {
            row.current?.closeRow();
            onPress?.();
          }}
        />
      </MouseDrag>
    </SwipeRow>
  );
}

const removeWidth = 90;
const styles = StyleSheet.create({
  behind: { flex: 1, alignItems: 'flex-end', borderRadius: 12, backgroundColor: ColorEnum.gray50 },
  remove: { flex: 1, width: removeWidth, alignItems: 'center', justifyContent: 'center', gap: 4 },
  removeText: { fontSize: 13, lineHeight: 18, fontWeight: '600', color: ColorEnum.danger },
});
