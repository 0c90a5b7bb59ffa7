import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { RoundButton } from '#/UIComponents/RoundButton';

const looks = {
  main: { backgroundColor: configs.mainColor, textColor: ColorEnum.white },
  danger: { backgroundColor: configs.colors.flat.alizarin, textColor: ColorEnum.white },
  quiet: { backgroundColor: ColorEnum.neutral20, textColor: ColorEnum.gray700 },
};

/** One of the pills at a box's foot, which share its width. */
export const BoxButton = ({ title, kind = 'main', onPress }: { title?: string; kind?: keyof typeof looks; onPress: () => void }) => (
  <RoundButton title={title} onPress={onPress} {...looks[kind]} style={{ flex: 1 }} />
);
