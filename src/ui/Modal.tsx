import { Modal as PhoneModal, type ModalProps } from 'react-native';

import { useIsShown } from '@/platform/useIsShown';

/** The phone's window above all screens, but for those that open meanwhile, such as from a message. */
export function Modal({ visible = true, ...props }: ModalProps) {
  const isShown = useIsShown();
  return <PhoneModal {...props} visible={visible && isShown} />;
}
