import { Modal as PhoneModal, type ModalProps } from 'react-native';

import { NotificationBanner } from '@/core/bars/NotificationBanner';
import { useIsShown } from '@/platform/useIsShown';

import { useClosingBackButton } from '../hooks';
import { isMWeb } from '../platformConstants';

interface WindowProps extends Omit<ModalProps, 'onRequestClose'> {
  /** The back key was pressed, which reaches nothing below the window. */
  onRequestClose?(): void;
}

/** The phone's window above all screens, but for those that open meanwhile, such as from a message. */
export function Modal({ visible = true, onRequestClose, children, ...props }: WindowProps) {
  const isOpen = useIsShown() && visible;
  useClosingBackButton(visible, onRequestClose);
  return (
    // Android hands the key to the window itself; a browser's would take Escape a second time.
    <PhoneModal {...props} visible={isOpen} onRequestClose={isMWeb ? undefined : onRequestClose}>
      {children}
      {/* The app's own lies below this window. */}
      {isOpen && <NotificationBanner />}
    </PhoneModal>
  );
}
