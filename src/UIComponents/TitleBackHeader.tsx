import { statusBarHeight } from '#/services/configs';
import { BackHeader, type BackHeaderProps } from './BackHeader';

/** `BackHeader` with the status bar's space on top and nothing on the right. */
export function TitleBackHeader({ title, style }: Pick<BackHeaderProps, 'title' | 'style'>) {
  return <BackHeader title={title} style={[{ minHeight: 56 + statusBarHeight, paddingTop: statusBarHeight }, style]} />;
}
