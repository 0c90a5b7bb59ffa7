import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { RoomBelow } from '#/UIComponents/RoomBelow';
import { RoundButton } from '#/UIComponents/RoundButton';
import { MIIntelligenceList } from '../../content/intelligences';
import { signInFor } from '../../signInFor';
import { miTestActions } from '../../state/miTestState';
import { HeadingBlock } from './HeadingBlock';
import { MIFaqItem } from './MIFaqItem';
import { MIIntelligenceCard } from './MIIntelligenceCard';

const questions = [
  {
    question: 'Trắc nghiệm Đa Trí Thông Minh MI là gì?',
    answer: [
      'Trắc nghiệm MI (Multiple Intelligences) đo mức độ phát triển của chín loại trí thông minh ở mỗi người, từ đó cho thấy bạn học và làm việc tốt nhất theo cách nào.',
      'Thuyết đa trí thông minh được nhà tâm lý học Howard Gardner công bố năm 1983. Theo ông, trí thông minh không chỉ là một con số mà gồm nhiều khả năng độc lập với nhau:',
      [
        'Không gian: suy nghĩ bằng hình ảnh',
        'Âm nhạc: cảm nhận giai điệu và nhịp điệu',
        'Logic/Toán: lập luận và làm việc với con số',
        'Ngôn ngữ: diễn đạt bằng lời nói và chữ viết',
        'Vận động: điều khiển cơ thể khéo léo',
        'Thiên nhiên: quan sát và hiểu môi trường',
        'Xã hội: hiểu và cộng tác với người khác',
        'Nội tâm: hiểu rõ bản thân',
        'Triết học: suy ngẫm về những câu hỏi lớn',
      ].map(line => `• ${line}`),
      'Bài trắc nghiệm có 86 câu hỏi và mất khoảng 5 phút.',
    ],
  },
  {
    question: 'Lưu ý trước khi làm trắc nghiệm Đa Trí Thông Minh MI',
    answer: [
      [
        'Làm bài khi tinh thần thoải mái và sức khỏe ổn định.',
        'Trả lời thành thật theo con người hiện tại của bạn, không theo điều bạn mong muốn.',
        'Làm lại sau một thời gian để thấy mình đã thay đổi ra sao.',
      ].map(line => `• ${line}`),
      'Kết quả chỉ để tham khảo khi bạn định hướng nghề nghiệp, không thay cho quyết định của chính bạn.',
    ],
  },
];

/** Introduces the test to those who have no result yet. */
export function MIStart() {
  const dispatch = useAppDispatch();
  const hasAccount = useAppSelector(isSignedIn);
  const [selectedInto, setSelectedInto] = useState<number>();
  const [selectedItem, setSelectedItem] = useState<string>();
  const page = useRef<ScrollView>(null);
  const marker = useRef<View>(null);
  const notePosition = useRef(0);

  const gotoTest = () => {
    if (hasAccount) return Actions.MIInstruction();
    signInFor(() => {
      Actions.pop();
      dispatch(miTestActions.getLastResult());
    });
  };
  const saveLayout = () =>
    marker.current?.measureInWindow((_left, top) => {
      notePosition.current = top;
    });
  const toggleQuestion = (index: number) => {
    setSelectedInto(selectedInto === index ? undefined : index);
    if (index === 1) page.current?.scrollTo({ y: notePosition.current, animated: true });
  };
  return (
    <ScrollView ref={page} contentContainerStyle={styles.page}>
      <HeadingBlock />
      <RoundButton title="Test ngay" onPress={gotoTest} backgroundColor={ColorEnum.main} style={styles.button} />
      <View ref={marker} onLayout={saveLayout} collapsable={false} />
      <View>
        {questions.map(({ question, answer }, index) => (
          <MIFaqItem key={question} question={question} isOpen={selectedInto === index} onPress={() => toggleQuestion(index)}>
            {answer.flat().map(line => (
              <AppText key={line} style={styles.text}>
                {line}
              </AppText>
            ))}
          </MIFaqItem>
        ))}
      </View>
      <AppText style={styles.heading} role="heading">
        9 loại hình trí thông minh
      </AppText>
      {MIIntelligenceList.map(intelligence => (
        <MIIntelligenceCard
          key={intelligence.id}
          intelligence={intelligence}
          isOpen={selectedItem === intelligence.id}
          onPress={() => setSelectedItem(selectedItem === intelligence.id ? undefined : intelligence.id)}
        />
      ))}
      <RoomBelow />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16, paddingBottom: 32 },
  button: { minWidth: 160 },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  heading: { fontSize: 16, lineHeight: 24, fontWeight: '700' },
});
