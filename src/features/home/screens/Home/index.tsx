import { useEffect } from 'react';
import { PushManager } from '#/features/notification/components/PushManager';
import { BundleUpdatePromptModal } from '#/features/onboarding/updates/BundleUpdatePromptModal';
import type { ScreenProps } from '#/services/navigation';
import { useIncomingLinks } from '#/services/navigation/incomingLinks';
import { isSignedIn, useAppDispatch, useAppSelector, useGetPlyxStatus } from '#/services/store/hooks';
import { variantOf } from '../../components/refresh';
import { SuggestJobsModal } from '../../components/SuggestJobsModal';
import { GraduateHome, JuniorHome, SeniorHome } from '../../components/variants';
import { blogActions } from '../../state/blogState';
import { PlyxHome } from './PlyxHome';
import { useVisit } from './useVisit';

const variants = { junior: JuniorHome, senior: SeniorHome, graduate: GraduateHome };

/** The first tab: the page that fits the user, and what the app does whenever it comes to rest there. */
export function Home({ dashboardTab }: ScreenProps<'Home'>) {
  const hasAccount = useAppSelector(isSignedIn);
  const isPlyx = useGetPlyxStatus() && hasAccount;
  const Page = variants[useAppSelector(variantOf)];
  const canShowModal = useVisit();
  useBlogCategories(hasAccount);
  useIncomingLinks();
  return (
    <>
      {/* A sign-out empties the store: the sections start anew and load again. */}
      {isPlyx ? <PlyxHome dashboardTab={dashboardTab} /> : <Page key={hasAccount ? 'user' : 'guest'} />}
      <PushManager />
      <BundleUpdatePromptModal canShowModal={canShowModal} />
      <SuggestJobsModal />
    </>
  );
}

/** The sections look their posts up by kind of category. */
function useBlogCategories(hasAccount: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(blogActions.getListCategoriesFromBlog());
  }, [dispatch, hasAccount]);
}
