import { Modal as PhoneModal, type ModalProps } from 'react-native';

import { NotificationBanner } from '@/core/bars/NotificationBanner';
import { useIsShown } from '@/platform/useIsShown';

/** The phone's window above all screens, but for those that open meanwhile, such as from a message. */
export function Modal({ visible = true, children, ...props }: ModalProps) {
  const isShown = useIsShown();
  return (
    <PhoneModal {...props} visible={visible && isShown}>
      {children}
      {/* The app's own lies below this window. */}
      <NotificationBanner />
    </PhoneModal>
  );
}
