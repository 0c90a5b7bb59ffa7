import { Actions, type ScreenProps } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AllFilterPage } from '../components/search/AllFilterPage';
import { heldFilters, keptFilters } from '../search';
import { attractiveJobListActions, featuredJobListActions } from '../state/curatedJobListState';
import { jobActions } from '../state/jobState';

/** Hands the filters back to the search screen that opened it. */
export function AllFilterSearch({ filters = {} }: ScreenProps<'AllFilterSearch'>) {
  const dispatch = useAppDispatch();
  return (
    <AllFilterPage
      filters={filters}
      onApply={chosen => {
        dispatch(jobActions.setFilterCriteria({ filterOptions: keptFilters(chosen) }));
        Actions.pop({ filters: chosen });
      }}
    />
  );
}

export function FeaturedJobAllFilterScreen() {
  const dispatch = useAppDispatch();
  const filters = useAppSelector(state => state.featuredJobListState.filters);
  return (
    <AllFilterPage
      filters={heldFilters(filters)}
      onApply={chosen => {
        dispatch(featuredJobListActions.setFilterFeaturedJobs({ filterOptions: keptFilters(chosen) }));
        Actions.pop();
      }}
    />
  );
}

export function AttractiveJobAllFilterScreen() {
  const dispatch = useAppDispatch();
  const filters = useAppSelector(state => state.attractiveJobListState.filters);
  return (
    <AllFilterPage
      filters={heldFilters(filters)}
      onApply={chosen => {
        dispatch(attractiveJobListActions.setFilterAttractiveJobs({ filterOptions: keptFilters(chosen) }));
        Actions.pop();
      }}
    />
  );
}
