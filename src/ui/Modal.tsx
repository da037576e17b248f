import { useEffect } from 'react';
import { Modal as PhoneModal, type ModalProps } from 'react-native';

import { NotificationBanner } from '@/core/bars/NotificationBanner';
import { onBackKey } from '@/platform/backKey';
import { useIsShown } from '@/platform/useIsShown';

import { useNewest } from './hooks';
import { isMWeb } from './platformConstants';

interface WindowProps extends Omit<ModalProps, 'onRequestClose'> {
  /** The back key was pressed, which reaches nothing below the window. */
  onRequestClose?(): void;
}

/** The phone's window above all screens, but for those that open meanwhile, such as from a message. */
export function Modal({ visible = true, onRequestClose, children, ...props }: WindowProps) {
  const isOpen = useIsShown() && visible;
  const goBack = useNewest(() => {
    onRequestClose?.();
    return true;
  });
  // Android hands the key to its window by itself.
  useEffect(() => (isOpen && isMWeb ? onBackKey(goBack) : undefined), [isOpen, goBack]);
  return (
    <PhoneModal {...props} visible={isOpen} onRequestClose={isMWeb ? undefined : onRequestClose}>
      {children}
      {/* The app's own lies below this window. */}
      {isOpen && <NotificationBanner />}
    </PhoneModal>
  );
}
