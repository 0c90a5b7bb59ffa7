import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';

/** Ends a row that does not show everything. */
export const ViewMoreButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    hitSlop={0}
    onPress={onPress}
    style={{ minHeight: 120, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 }}
  >
    <MaterialCommunityIcons name="arrow-right-circle" size={44} color={ColorEnum.gray500} />
    <AppText style={{ fontSize: 13, fontWeight: '600', color: ColorEnum.gray500 }}>Xem thêm</AppText>
  </Touchable>
);
