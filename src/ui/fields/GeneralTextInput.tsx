import { isValidElement, type ReactElement } from 'react';

import { translate } from '@/core/texts';
import { Button } from '@/core/theme';

import { TextField, type TextFieldProps } from './TextField';

interface Action {
  /** A translation key. */
  text: string;
  onPress(): void;
}

interface GeneralTextInputProps extends Omit<
  TextFieldProps,
  'kind' | 'onChange' | 'onChangeText' | 'end'
> {
  /** A translation key. */
  label: string;
  onChange?(text: string): void;
  /** Hides the text behind a button that shows it. */
  isPassword?: boolean;
  disabled?: boolean;
  /** Buttons at the end of the box, or components of the screen's own. */
  actions?: (Action | ReactElement)[];
}

/** A text field with actions at its end. */
export const GeneralTextInput = ({
  label,
  onChange = () => {},
  isPassword = false,
  disabled = false,
  actions = [],
  ...field
}: GeneralTextInputProps) => (
  <TextField
    autoCapitalize="none"
    autoComplete="current-password"
    {...field}
    kind={isPassword ? 'password' : 'text'}
    label={translate(label)}
    editable={!disabled}
    onChangeText={onChange}
    end={actions.map(action =>
      isValidElement(action) ? (
        action
      ) : (
        <Button key={action.text} variant="text" size="small" onPress={action.onPress}>
          {translate(action.text)}
        </Button>
      ),
    )}
  />
);
