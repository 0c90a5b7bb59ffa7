import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { VoteBox } from '../analysis/VoteBox';
import {
  type LevelCompetitionModalHandle,
  LevelCompetitionUsefulModal,
  LevelCompetitionUselessModal,
} from '../modals/LevelCompetitionModals';

export function LevelCompetitionVote() {
  const useful = useRef<LevelCompetitionModalHandle>(null);
  const useless = useRef<LevelCompetitionModalHandle>(null);
  const vote = (isUseful: boolean) => {
    trackingEvent(isUseful ? gaEvents.LEVEL_COMPETITION_USEFUL : gaEvents.LEVEL_COMPETITION_USELESS);
    (isUseful ? useful : useless).current?.show();
  };
  return (
    <View style={styles.place}>
      <VoteBox question="Tính năng này có hữu ích với bạn không?" onVote={vote} />
      <AppText style={styles.note}>
        Lưu ý: Tiện ích này sử dụng dữ liệu lớn và trí tuệ nhân tạo để cung cấp thông tin cạnh tranh với các ứng viên khác. Đây chỉ là một
        nguồn tham khảo và không đảm bảo kết quả tuyển dụng. Thông tin về mức độ cạnh tranh được phân tích theo hồ sơ, CV bạn gửi cho NTD và
        có thể thay đổi theo thời gian.
      </AppText>
      <LevelCompetitionUsefulModal ref={useful} />
      <LevelCompetitionUselessModal ref={useless} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { gap: 12, marginHorizontal: 16 },
  note: { fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
});
