import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { createLoadingSelector } from '../loading/loadingSlice';
import {
  resetCanadaClientCertificationSuccess,
  resetMarginElibilityDeclarationSuccess,
  setCanadaClientCertificationError,
  setMarginElibilityDeclarationError,
  submitCanadaClientCertification,
  submitMarginEligibilityDeclaration,
} from '../userAccount/actions';
import {
  canadaClientCertificationSelector,
  marginEligibilityDeclarationSelector,
} from '../userAccount/selectors';

interface Submission<Data> {
  submit: (data: Data) => UnknownAction;
  clearError: () => UnknownAction;
  resetSuccess: () => UnknownAction;
}

/** The last submission can be sent again; what came of it is forgotten with the screen. */
function useSubmitWithRetry<Data>({ submit, clearError, resetSuccess }: Submission<Data>) {
  const dispatch = useDispatch();
  const last = useRef<{ data: Data }>(undefined);

  useEffect(
    () => () => {
      dispatch(clearError());
      dispatch(resetSuccess());
    },
    [dispatch, clearError, resetSuccess],
  );

  const submitData = useCallback(
    (data: Data) => {
      last.current = { data };
      dispatch(submit(data));
    },
    [dispatch, submit],
  );
  const retry = useCallback(() => {
    if (last.current) submitData(last.current.data);
  }, [submitData]);
  return { submit: submitData, retry };
}

const MARGIN_ELIGIBILITY = {
  submit: submitMarginEligibilityDeclaration,
  clearError: () => setMarginElibilityDeclarationError(),
  resetSuccess: resetMarginElibilityDeclarationSuccess,
};

export function useSubmitMarginEligibilityDeclaration() {
  const { isLoading, success, error } = useSelector(marginEligibilityDeclarationSelector);
  return { ...useSubmitWithRetry(MARGIN_ELIGIBILITY), isLoading, success, error };
}

const CANADA_CERTIFICATION = {
  submit: submitCanadaClientCertification,
  clearError: () => setCanadaClientCertificationError(),
  resetSuccess: resetCanadaClientCertificationSuccess,
};

const isSubmittingCertificationSelector = createLoadingSelector(
  submitCanadaClientCertification.type,
);

export function useSubmitCanadaClientCertification() {
  const { success, error } = useSelector(canadaClientCertificationSelector);
  const isLoading = useSelector(isSubmittingCertificationSelector);
  return { ...useSubmitWithRetry(CANADA_CERTIFICATION), isLoading, success, error };
}
