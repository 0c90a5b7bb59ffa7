import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { ChatScriptAction } from './chatScript';
import { UserMessageItemWrapper } from './MessageFrames';
import type { BubbleProps } from './messageModel';

// What the user says.

function Said({ type, isSending, editable, onPress, children }: BubbleProps & { children: ReactNode }) {
  const edit = () => onPress(type, { action: ChatScriptAction.USER_EDIT });
  return (
    <UserMessageItemWrapper isSending={isSending} onEdit={editable ? edit : undefined}>
      {children}
    </UserMessageItemWrapper>
  );
}
const Line = ({ children }: { children: ReactNode }) => <AppText style={styles.line}>{children}</AppText>;

export const UserTextMessage = (bubble: BubbleProps) => (
  <Said {...bubble}>
    <Line>{bubble.content}</Line>
  </Said>
);

const sentences = new Map([
  ['Chưa có kinh nghiệm', 'Mình sắp đi làm rồi nhé'],
  ['Dưới 1 năm', 'Mình sắp đi làm được 1 năm rồi nhé'],
  ['Trên 5 năm', 'Mình đã đi làm được trên 5 năm rồi nhé'],
]);

export function UserExpYearMessage(bubble: BubbleProps) {
  const label = useAppSelector(state => state.systemState.systemConfigs.config?.exp?.[bubble.exp ?? '']) ?? '';
  return (
    <Said {...bubble}>
      <Line>{sentences.get(label) ?? `Mình đã đi làm được ${label} rồi nhé`}</Line>
    </Said>
  );
}

const mostShown = 3;

export function UserJobTitleMessage(bubble: BubbleProps) {
  const names = [...bubble.jobTitles.map(({ name }) => name), ...bubble.customPositions];
  return (
    <Said {...bubble}>
      <Line>Mình quan tâm đến vị trí:</Line>
      <Chips names={names.slice(0, mostShown)} further={names.length - mostShown} />
    </Said>
  );
}

export const UserAreasMessage = (bubble: BubbleProps) => (
  <Said {...bubble}>
    <Line>Mình quan tâm đến khu vực:</Line>
    <Chips names={bubble.areas.map(({ name }) => name)} />
  </Said>
);

const Chips = ({ names, further = 0 }: { names: string[]; further?: number }) => (
  <View style={styles.chips}>
    {names.map(name => (
      <View key={name} style={styles.chip}>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
      </View>
    ))}
    {further > 0 && (
      <View style={styles.chip}>
        <AppText style={[styles.name, { color: ColorEnum.main }]}>+{further}</AppText>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { fontSize: 14, lineHeight: 22, color: ColorEnum.white },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 8 },
  chip: { maxWidth: '100%', paddingHorizontal: 10, paddingVertical: 4, borderRadius: 100, backgroundColor: ColorEnum.white },
  name: { fontSize: 13, lineHeight: 18 },
});
