import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import type { ScreenProps } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { Button } from '#/UIComponents/Button';
import { PageFooter } from '#/UIComponents/PageFooter';
import { useGoingBack } from '#/UIComponents/useGoingBack';
import { SurfaceContext } from '#/UIComponents/usePress';
import { useApplyForm } from '../../hooks/useApplyForm';
import type { Id } from '../../model';
import { refreshJobAfterwards } from '../../refreshJobAfterwards';
import { jobActions } from '../../state/jobState';
import { BatchApplyForm } from './BatchApplyForm';
import { BatchApplyStepHeader } from './BatchApplyStepHeader';
import { SelectAllJobsBar } from './SelectAllJobsBar';
import { SimilarJobList } from './SimilarJobList';

/** After the application to one job: the same to others like it. */
export function BatchApplyJob({ taSource }: ScreenProps<'BatchApplyJob'>) {
  const dispatch = useAppDispatch();
  // The page of another job may open above and fill the store anew.
  const [jobs] = useState(useAppSelector(state => state.jobState.similarJobs));
  const [step, setStep] = useState(1);
  const [selected, setSelected] = useState<Id[]>([]);
  const [isChoosingCV, setChoosingCV] = useState(false);
  useGoingBack(refreshJobAfterwards);

  const apply = useApplyForm(application => dispatch(jobActions.batchApply({ ...application, job_ids: selected, taSource })));
  const toggle = (id: Id) => setSelected(selected.includes(id) ? selected.filter(other => other !== id) : [...selected, id]);
  const toggleAll = () => setSelected(selected.length < jobs.length ? jobs.map(({ id }) => id) : []);

  const goOn = () => {
    if (selected.length === 0) utilities.showMessage('Vui lòng chọn công việc bạn muốn ứng tuyển', 'danger');
    setStep(selected.length > 0 ? 2 : 1);
  };
  const submit = () => {
    if (selected.length === 0) goOn();
    else apply.submit();
  };
  return (
    <View style={styles.page}>
      <BatchApplyStepHeader step={step} />
      {/* The second tap of a double one must not send what the first has brought up. */}
      <SurfaceContext value={`BatchApplyJob ${step}`}>
        {step === 1 ? (
          <>
            <SimilarJobList jobs={jobs} selectedJobIds={selected} toggleSelectedJobIds={toggle} />
            <PageFooter>
              <SelectAllJobsBar count={jobs.length} selectedJobIds={selected} onPressSelectAll={toggleAll} />
              <Button title="Tiếp tục" onPress={goOn} />
            </PageFooter>
          </>
        ) : (
          <BatchApplyForm
            apply={apply}
            numberOfJobs={selected.length}
            isChoosingCV={isChoosingCV}
            onChooseCV={() => setChoosingCV(true)}
            onBack={() => setStep(1)}
            onSubmit={submit}
          />
        )}
      </SurfaceContext>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ColorEnum.white } });
