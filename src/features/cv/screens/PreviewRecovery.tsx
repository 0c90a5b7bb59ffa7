import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import { useRequests } from '#/services/http/lateness';
import { answerTo, isExplained } from '#/services/http/replies';
import { Actions, type ScreenProps } from '#/services/navigation';
import { close } from '#/services/navigation/leaving';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { BackHeader } from '#/UIComponents/BackHeader';
import { Button } from '#/UIComponents/Button';
import { LoadingView } from '#/UIComponents/LoadingView';
import { discardDraft } from '../autosave';
import { CVPage } from '../components/CVPage';
import { getRecoveryCVData } from '../drafts';
import type { RecoveryCVData } from '../model';
import { cvActions } from '../state/cvState';

/** Shows what was never saved, before the user decides about it. */
export function PreviewRecovery({ needReplaceRoute, route }: ScreenProps<'PreviewRecovery'>) {
  const dispatch = useAppDispatch();
  const opened = useAppSelector(state => state.cvState.cv_id);
  const [cv_id] = useState(needReplaceRoute ? null : opened);
  const { bottom } = useSafeAreaInsets();
  const [shown, setShown] = useState<{ draft: RecoveryCVData; url: string }>();

  const begin = useRequests({ latest: true });
  const giveUp = useEffectEvent((message?: string) => {
    if (message) utilities.showMessage(message);
    close(route.key);
  });
  useEffect(() => {
    const isLate = begin();
    const load = async () => {
      const draft = await getRecoveryCVData({ cv_id }).catch(() => null);
      if (isLate()) return;
      if (!draft) return giveUp('Không tìm thấy dữ liệu CV');
      const { color: color_scheme, font, fontsize, lang, spacing } = draft.cvStyle;
      const look = { cv_template_name: draft.template.name, color_scheme, font, fontsize, lang, spacing };
      const reply = await answerTo(() => dataServices.CV.getPreview({ data: draft.cvoData, ...look }));
      if (isLate()) return;
      const url = reply.ok && reply.body?.preview_url;
      if (url) setShown({ draft, url });
      else giveUp(isExplained(reply.status) ? undefined : 'Đã có lỗi sảy ra, vui lòng thử lại sau');
    };
    void load();
  }, [begin, cv_id]);

  if (!shown)
    return (
      <View style={styles.screen}>
        <BackHeader style={styles.header} />
        <View style={styles.page}>
          <LoadingView />
        </View>
      </View>
    );
  const { draft, url } = shown;
  const discard = () => {
    void discardDraft(cv_id);
    Actions.pop();
  };
  const restore = () => {
    if (cv_id) {
      dispatch(cvActions.recoverCV({ cv_id }));
      Actions.PreviewCV();
    } else {
      const { template, cvStyle } = draft;
      dispatch(cvActions.createCVByTemplate({ template, lang: cvStyle.lang, recoveryMode: true, needReplaceRoute }));
    }
  };
  return (
    <View style={styles.screen}>
      <BackHeader title={draft.cvoData.global?.cv_title || 'CV chưa lưu'} style={styles.header} />
      <View style={styles.page}>
        <CVPage url={url} />
      </View>
      <View style={[styles.footer, { paddingBottom: 16 + bottom }]}>
        <Button title="Huỷ" kind="secondary" onPress={discard} style={styles.button} />
        <Button title="Khôi phục" onPress={restore} style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.bgLight },
  header: { paddingTop: statusBarHeight + 6 },
  page: { flex: 1, padding: 16 },
  footer: { flexDirection: 'row', gap: 12, paddingTop: 12, paddingHorizontal: 16, backgroundColor: ColorEnum.white },
  button: { flex: 1 },
});
