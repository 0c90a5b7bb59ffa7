import { type Ref, useImperativeHandle, useRef } from 'react';
import type { FlatList } from 'react-native';
import { List, type ListProps } from '#/UIComponents/List';

export type QuestionListHandle = { jumpTo: (index: number) => void };

/** The questions of a test, all of which are drawn in the end, so that any of them can be jumped to. */
export function QuestionList<Question>({ ref, ...list }: Omit<ListProps<Question>, 'ref'> & { ref?: Ref<QuestionListHandle> }) {
  const rows = useRef<FlatList<Question>>(null);
  const jumpTo = (index: number) => rows.current?.scrollToIndex({ index, animated: true });
  useImperativeHandle(ref, () => ({ jumpTo }));
  return (
    <List
      ref={rows}
      windowSize={101}
      maxToRenderPerBatch={20}
      onScrollToIndexFailed={({ index, highestMeasuredFrameIndex }) => {
        // The height of a row is known once it has been drawn, and more are drawn near the last known one.
        rows.current?.scrollToIndex({ index: Math.max(highestMeasuredFrameIndex, 0), animated: false });
        setTimeout(() => jumpTo(index), 50);
      }}
      {...list}
    />
  );
}
