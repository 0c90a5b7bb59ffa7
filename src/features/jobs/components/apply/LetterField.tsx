import { View } from 'react-native';
import { FormKit } from '#/UIComponents/Form/FormKit';
import type { ApplyForm } from '../../hooks/useApplyForm';

export const LetterField = ({ apply: { letter, isLetterFixed, setLetter } }: { apply: ApplyForm }) => (
  <View style={isLetterFixed && { opacity: 0.6 }}>
    <FormKit.TextArea
      aria-label="Thư giới thiệu"
      placeholder="Viết giới thiệu ngắn gọn về bản thân (điểm mạnh, điểm yếu) và nêu rõ mong muốn, lý do làm việc tại công ty này"
      value={letter}
      editable={!isLetterFixed}
      onChangeText={setLetter}
    />
  </View>
);
