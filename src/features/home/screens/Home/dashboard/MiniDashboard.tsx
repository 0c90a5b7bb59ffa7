import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { Resting } from '#/UIComponents/Resting';
import { CompleteProfileTodoList } from './CompleteProfileTodoList';
import { ImpressionChart } from './ImpressionChart';
import { MiniDashboardTabBar } from './MiniDashboardTabBar';
import { SLIDE_EMPTY_HEIGHT, SuggestedEmployerCarousel } from './SuggestedEmployerCarousel';
import { MiniDashboardTabEnum } from './tabs';

const { RECOMMEND, TODO, PERFORMANCE } = MiniDashboardTabEnum;

export type MiniDashboardHandle = { changeTab: (tab: number) => void };
type MiniDashboardProps = { containerStyle?: StyleProp<ViewStyle>; ref?: Ref<MiniDashboardHandle> };

/** Who would like to meet the user, what the profile lacks, and how often employers see it. */
export function MiniDashboard({ containerStyle, ref }: MiniDashboardProps) {
  const dispatch = useAppDispatch();
  const completion = useAppSelector(state => state.userSeniorState.completeProfile);
  const countRecommend = useAppSelector(
    state => state.userSeniorState.suggestEmployers.filter(({ is_requested }) => is_requested === true).length,
  );
  const [chosen, setChosen] = useState(RECOMMEND);
  const [heights, setHeights] = useState<{ [Tab in MiniDashboardTabEnum]?: number }>({});
  const hideTodo = !completion || completion.percentage === 100;
  const countTodo = Object.values(completion?.complete_profile_flags ?? {}).filter(isDone => isDone === false).length;
  if (hideTodo && chosen === TODO) setChosen(RECOMMEND);
  const tab = hideTodo && chosen === TODO ? RECOMMEND : chosen;

  useEffect(() => {
    dispatch(userSeniorActions.getSuggestEmployers());
  }, [dispatch]);
  useImperativeHandle(ref, () => ({
    changeTab: wanted => {
      if (wanted === RECOMMEND || wanted === PERFORMANCE || (wanted === TODO && !hideTodo)) setChosen(wanted);
    },
  }));

  const body = (of: MiniDashboardTabEnum, content: ReactNode) => (
    <Resting
      isResting={of !== tab}
      style={[styles.body, of !== tab && styles.hidden]}
      onLayout={({ nativeEvent: { layout } }) => setHeights(known => ({ ...known, [of]: layout.height }))}
    >
      {content}
    </Resting>
  );
  return (
    <View style={[styles.column, containerStyle]}>
      <MiniDashboardTabBar
        currentTab={tab}
        onChangeTab={setChosen}
        hideTodo={hideTodo}
        countTodo={countTodo}
        countRecommend={countRecommend}
      />
      {/* All of them load at once; a change of the tab only shows another one. */}
      <View style={{ height: heights[tab] || SLIDE_EMPTY_HEIGHT }}>
        {body(RECOMMEND, <SuggestedEmployerCarousel isCurrent={tab === RECOMMEND} />)}
        {body(TODO, <CompleteProfileTodoList containerStyle={styles.side} />)}
        {body(PERFORMANCE, <ImpressionChart />)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16 },
  body: { position: 'absolute', top: 0, right: 0, left: 0 },
  hidden: { opacity: 0, pointerEvents: 'none' },
  side: { marginHorizontal: 16 },
});
