import type { Dispatch } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<Dispatch>();

/** Plyx mode: the account is a Plyx account and its user has chosen the Plyx edition. */
export const isPlyxMode = (state: RootState) => state.userSeniorState.isPlyx && state.userSeniorState.proMode;
export const useGetPlyxStatus = () => useAppSelector(isPlyxMode);

export const isSignedIn = (state: RootState) => Boolean(state.authState.accessToken);
