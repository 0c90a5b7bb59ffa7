import { ColorEnum } from '#/services/colors';
import { dayText } from '#/services/utilities/timeText';
import { AppText } from '#/UIComponents/AppText';

export function UpdatedAt({ date }: { date?: Date }) {
  const day = dayText(date);
  if (!day) return null;
  return <AppText style={{ fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 }}>Cập nhật lần cuối: {day}</AppText>;
}
