import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';

export const UpdatedAt = ({ date }: { date?: Date }) =>
  isValid(date) && date ? (
    <AppText style={{ fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 }}>
      Cập nhật lần cuối: {format(date, 'dd/MM/yyyy')}
    </AppText>
  ) : null;
