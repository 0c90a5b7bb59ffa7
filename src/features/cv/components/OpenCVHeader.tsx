import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { cvActions } from '../state/cvState';
import { CVEditorHeader } from './CVEditorHeader';
import { useCreateCVAction } from './useCreateCVAction';

/** The open CV's name, leaving and saving. `steps` is how far the way out of the editor is. */
export function OpenCVHeader({ isChanged, steps }: { isChanged: boolean; steps: number }) {
  const dispatch = useAppDispatch();
  const title = useAppSelector(state => state.cvState.cvTitle);
  const { saveCV, cancel, confirmExitModal } = useCreateCVAction({ isChanged, steps });
  return (
    <>
      <CVEditorHeader
        title={title}
        placeholder="Tên CV"
        invalid={!title}
        onChangeTitle={cvTitle => dispatch(cvActions.setCVTitle({ cvTitle }))}
        onCancel={cancel}
        onSave={saveCV}
      />
      {confirmExitModal}
    </>
  );
}
