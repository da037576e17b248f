import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { answerOf, isUnanswered } from '@/core/failure';

import { useNewest } from '../hooks';
import { VerificationStatus } from './VerificationStatus';

/**
 * For `CodeConfirmationField`: asks whether a code is right, and goes on after the right one. When
 * something else has come to the front meanwhile, it does so as soon as the screen shows again.
 */
export function useCodeCheck(isRight: (code: string) => Promise<boolean>, goOn: () => void) {
  const [status, setStatus] = useState(VerificationStatus.NONE);
  const isChecking = useRef(false);
  const isFocused = useIsFocused();
  const next = useNewest(goOn);
  useEffect(() => {
    if (isFocused && status === VerificationStatus.SUCCESS) next();
  }, [isFocused, status, next]);

  const check = async (code: string) => {
    if (isChecking.current || status === VerificationStatus.SUCCESS) return;
    isChecking.current = true;
    setStatus(VerificationStatus.NONE);
    try {
      setStatus((await isRight(code)) ? VerificationStatus.SUCCESS : VerificationStatus.FAILURE);
    } catch (failure) {
      // Without an answer nobody knows whether the code is right.
      const isRefused = answerOf(failure) && !isUnanswered(failure);
      setStatus(isRefused ? VerificationStatus.FAILURE : VerificationStatus.NONE);
    } finally {
      isChecking.current = false;
    }
  };
  return { status, check };
}
