import { fireEvent, render, screen } from '@testing-library/react';

import { PhoneNumberField } from './PhoneNumberField';

test.each([
  ['+20 100 123 4567', '1001234567'],
  ['\u202a+2 0100-123-4567\u202c', '1001234567'],
  ['0100 123 4567', '01001234567'],
  ['+254 700 000 000', '+254700000000'],
])('a number filled in as "%s" follows the calling code as "%s"', (filled, kept) => {
  const change = jest.fn();
  render(<PhoneNumberField label="Phone" callingCode="+20" value="" onChangeText={change} />);
  fireEvent.change(screen.getByLabelText('Phone'), { target: { value: filled } });
  expect(change).toHaveBeenCalledWith(kept);
});
