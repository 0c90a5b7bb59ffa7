import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useGetPlyxStatus } from '#/services/store/hooks';

/** The phone's clock and signs: light over the dark top of a page, dark over the white that follows once it is scrolled so far. */
export function CoverStatusBar({ offset, until }: { offset: SharedValue<number>; until: number }) {
  const isInFront = useIsFocused();
  const [isPast, setPast] = useState(false);
  useAnimatedReaction(
    () => offset.get() > until,
    (now, before) => {
      if (now !== before) scheduleOnRN(setPast, now);
    },
  );
  return isInFront && <StatusBar style={isPast ? 'dark' : 'light'} />;
}

/** For the pages whose picture at the top is dark for members only. */
export const MemberStatusBar = ({ offset }: { offset: SharedValue<number> }) =>
  useGetPlyxStatus() && <CoverStatusBar offset={offset} until={90} />;
