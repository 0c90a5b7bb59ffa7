import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';

export const ViewCVButton = ({ title, onPress }: { title?: string; onPress: () => void }) => (
  <Touchable aria-label={title && `Xem CV: ${title}`} onPress={onPress}>
    <AppText style={{ fontSize: 13, lineHeight: 20, fontWeight: '600', color: ColorEnum.main }}>Xem CV</AppText>
  </Touchable>
);
