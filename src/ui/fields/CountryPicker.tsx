import { lazyPart } from '../lazyPart';
import { Modal } from '../sheets/Modal';
import type { CountryListProps } from './CountryList';
import { withPhoneLibrary } from './phoneLibrary';

const CountryList = lazyPart(() => withPhoneLibrary(import('./CountryList')));

interface CountryPickerProps extends CountryListProps {
  visible: boolean;
}

/** The countries of the world, or some of them, in a list over the whole screen. */
export const CountryPicker = ({ visible, ...list }: CountryPickerProps) => (
  <Modal animationType="slide" visible={visible} onRequestClose={list.onClose}>
    <CountryList {...list} onMissing={list.onClose} />
  </Modal>
);
