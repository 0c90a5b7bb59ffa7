import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { Box } from '#/UIComponents/Box';
import { BoxButton } from './BoxButton';
import { BoxButtons, BoxMessage, BoxPicture, BoxTitle } from './boxParts';

export function UpdateNewVersion() {
  const update = () => {
    Actions.pop();
    void utilities.openLink(`https://${configs.constant.WEB_DOMAIN}/app-download`);
  };
  return (
    <Box>
      <BoxTitle>Thông báo cập nhật</BoxTitle>
      <BoxPicture source={images.mimzoRate} framed />
      <BoxMessage message="Đã có phiên bản ứng dụng mới với nhiều tính năng và trải nghiệm tốt hơn, cập nhật ngay nào ^^!" />
      <BoxButtons>
        <BoxButton title="Để sau" kind="quiet" onPress={Actions.pop} />
        <BoxButton title="Cập nhật" onPress={update} />
      </BoxButtons>
    </Box>
  );
}
