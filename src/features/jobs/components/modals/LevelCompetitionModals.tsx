import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { LevelCompetitionSurvey } from '#/features/survey/model';
import { otherActions } from '#/features/survey/state/otherState';
import { configs } from '#/services/configs';
import { useAppDispatch } from '#/services/store/hooks';
import { FormError } from '#/UIComponents/Form/FormError';
import { useGetDataJobDetail } from '../../hooks/JobDetailContext';
import { Criteria, FeedbackSheet, SurveyFormInput } from './FeedbackSheet';

export type LevelCompetitionModalHandle = { show: () => void; hide: () => void };
type LevelCompetitionModalProps = { ref: Ref<LevelCompetitionModalHandle> };

/** After a "yes" to the competition analysis. */
export function LevelCompetitionUsefulModal({ ref }: LevelCompetitionModalProps) {
  const [usefulImprovement, setImprovement] = useState('');
  const [hasTried, setTried] = useState(false);
  const { open, hide } = useFeedback(ref, { level: configs.constant.USEFUL_LEVEL, usefulImprovement });
  const send = () => {
    setTried(true);
    if (usefulImprovement) hide();
  };
  return (
    <FeedbackSheet
      open={open}
      onClose={hide}
      closable={false}
      thanks="Mimzo rất vui vì bạn thấy hài lòng!"
      invitation="Chia sẻ thêm điều bạn muốn cải thiện để Mimzo hỗ trợ bạn tốt hơn nữa nhé!"
      onSend={send}
    >
      <SurveyFormInput
        label="Đâu là điều bạn muốn cải thiện nhất để tính năng này trở nên hữu ích với bạn hơn nữa?"
        required
        placeholder="Nhập ý kiến và lý do"
        value={usefulImprovement}
        onChangeText={setImprovement}
        error={hasTried && !usefulImprovement ? 'Vui lòng nhập điều bạn muốn tính năng cải thiện' : undefined}
      />
    </FeedbackSheet>
  );
}

const criteria = [
  'Xếp hạng ứng viên',
  'Trình độ kinh nghiệm',
  'Kỹ năng',
  'Mức lương',
  'Trình độ chuyên môn',
  'Danh sách công ty cũ',
  'Chưa có tiêu chí mà tôi quan tâm',
];

/** After a "no" to the competition analysis. */
export function LevelCompetitionUselessModal({ ref }: LevelCompetitionModalProps) {
  const [uselessScore, setScore] = useState<string[]>([]);
  const [uselessReason, setReason] = useState('');
  const [error, setError] = useState<string>();
  const { open, hide } = useFeedback(ref, { level: configs.constant.USELESS_LEVEL, uselessReason, uselessScore });
  const send = () => {
    if (uselessScore.length > 0) hide();
    else setError('Vui lòng chọn tiêu chí chưa tốt');
  };
  return (
    <FeedbackSheet
      open={open}
      onClose={hide}
      closable={false}
      thanks="Cảm ơn bạn đã chia sẻ!"
      invitation="Vui lòng chia sẻ thêm điều bạn chưa hài lòng để Mimzo AI hỗ trợ bạn tốt hơn nhé!"
      onSend={send}
    >
      <View style={{ gap: 8 }}>
        <Criteria question="Bạn thấy tiêu chí nào chưa tốt?" required criteria={criteria} ticked={uselessScore} onChange={setScore} />
        <FormError message={error} />
      </View>
      <SurveyFormInput
        label="Chia sẻ lý do mà bạn muốn cải tiến tiêu chí bạn chọn ở trên?"
        placeholder="Nhập lý do"
        value={uselessReason}
        onChangeText={setReason}
      />
    </FeedbackSheet>
  );
}

/** However the sheet is closed, what was answered so far is sent, and only once. */
function useFeedback(ref: LevelCompetitionModalProps['ref'], answers: Omit<LevelCompetitionSurvey, 'jobId'>) {
  const { jobDetailInfo } = useGetDataJobDetail();
  const dispatch = useAppDispatch();
  const [open, setOpen] = useState(false);
  const isAnswered = useRef(false);
  const hide = () => {
    setOpen(false);
    // The second tap of a double one still reaches the sheet on its way out.
    if (isAnswered.current || !jobDetailInfo) return;
    isAnswered.current = true;
    dispatch(otherActions.sendRateLevelCompetitionSurvey({ jobId: jobDetailInfo.id, ...answers }));
  };
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), hide }));
  return { open, hide };
}
