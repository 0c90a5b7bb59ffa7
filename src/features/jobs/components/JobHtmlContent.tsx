import { ColorEnum } from '#/services/colors';
import { HtmlContent } from '#/UIComponents/HtmlContent';
import { cleanJobHtml } from '../jobHtml';

/** What an employer wrote, in the app's own look. */
export const JobHtmlContent = ({ content }: { content?: string | null }) => (
  <HtmlContent html={cleanJobHtml(content)} tagsStyles={tagsStyles} ignoredStyles={ownColor} />
);

const ownColor = ['color' as const];
const tagsStyles = { p: { fontSize: 14, lineHeight: 22, color: ColorEnum.gray600, marginVertical: 0 } };
