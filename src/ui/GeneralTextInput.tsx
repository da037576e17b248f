import { isValidElement, useState, type ReactElement } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { Button, createStyles, ExtendedSVG, useTheme } from '@/core/theme';
import { translate } from '@/core/texts';

import { FormField, type FormFieldProps } from './FormField';

interface Action {
  /** A translation key. */
  text: string;
  onPress(): void;
}

interface GeneralTextInputProps extends Omit<
  FormFieldProps,
  'label' | 'value' | 'onChange' | 'onChangeText' | 'end' | 'editable'
> {
  /** A translation key. */
  label: string;
  value: string;
  onChange?(text: string): void;
  /** Hides the text behind a button that shows it. */
  isPassword?: boolean;
  disabled?: boolean;
  actions?: (Action | ReactElement)[];
}

/** A labelled text box with actions at its end. */
export function GeneralTextInput({
  label,
  onChange,
  isPassword = false,
  disabled = false,
  actions = [],
  ...field
}: GeneralTextInputProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const [isHidden, setIsHidden] = useState(isPassword);
  return (
    <FormField
      autoCapitalize="none"
      autoComplete="current-password"
      {...field}
      label={translate(label)}
      editable={!disabled}
      secureTextEntry={isHidden}
      onChangeText={onChange}
      end={
        <View style={styles.actions}>
          {isPassword && (
            <ExtendedSVG
              svgFile={isHidden ? images.shared.notVisiblePassword : images.shared.visiblePassword}
              accessibilityLabel={translate(isHidden ? 'SHOW_PASSWORD' : 'HIDE_PASSWORD')}
              color={palette.others.onSurface}
              width={24}
              height={24}
              onPress={() => setIsHidden(!isHidden)}
            />
          )}
          {actions.map((action, index) =>
            isValidElement(action) ? (
              action
            ) : (
              <Button key={index} variant="text" size="small" onPress={(action as Action).onPress}>
                {translate((action as Action).text)}
              </Button>
            ),
          )}
        </View>
      }
    />
  );
}

const useStyles = createStyles(({ spacing }) => ({
  actions: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
}));
