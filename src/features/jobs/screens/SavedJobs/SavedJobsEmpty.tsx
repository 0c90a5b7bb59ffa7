import { Actions } from '#/services/navigation';
import { EmptyInvitation } from '#/UIComponents/EmptyInvitation';

export const SavedJobsEmpty = () => (
  <EmptyInvitation
    title="Bạn chưa lưu việc làm nào"
    text="Bạn có thể tìm kiếm và lưu việc làm mà bạn thích để xem lại sau"
    action="Danh sách việc làm"
    onPress={() => Actions.SearchScreen()}
    pictureSize={120}
    style={{ paddingTop: 56, paddingHorizontal: 24 }}
  />
);
