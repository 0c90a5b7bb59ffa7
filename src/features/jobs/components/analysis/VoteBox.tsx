import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

const answers = [
  { title: 'Không', icon: 'dislike', isUseful: false },
  { title: 'Có', icon: 'like', isUseful: true },
] as const;

/** Asks once whether an analysis was of use. */
export function VoteBox({ question, onVote }: { question: string; onVote: (isUseful: boolean) => void }) {
  const [vote, setVote] = useState<boolean>();
  const choose = (isUseful: boolean) => {
    setVote(isUseful);
    onVote(isUseful);
  };
  return (
    <View style={styles.box}>
      <AppText style={styles.question}>{question}</AppText>
      <View style={styles.answers}>
        {answers.map(({ title, icon, isUseful }) => (
          <Touchable
            key={title}
            hitSlop={4}
            disabled={vote !== undefined}
            aria-selected={vote === isUseful}
            onPress={() => choose(isUseful)}
            style={[styles.answer, vote === isUseful && styles.chosen]}
          >
            <SvgIcon name={icon} size={20} color={vote === isUseful ? ColorEnum.main : ColorEnum.gray500} />
            <AppText style={styles.title}>{title}</AppText>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: ColorEnum.neutral100 },
  question: { textAlign: 'center', fontSize: 14, lineHeight: 20, fontWeight: '600' },
  answers: { flexDirection: 'row', gap: 12 },
  answer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: ColorEnum.neutral20,
    backgroundColor: ColorEnum.white,
  },
  chosen: { borderColor: ColorEnum.main, backgroundColor: ColorEnum.accentPrimary10 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
});
