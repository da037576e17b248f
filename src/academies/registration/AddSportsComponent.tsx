import { useState } from 'react';
import { View } from 'react-native';

import type { Id } from '@/core/ids';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { PickerField } from '@/ui/fields/PickerField';

import { SearchBarComponent } from './SearchBarComponent';

interface AddSportsProps {
  title: string;
  disabled?: boolean;
  /** Turning it on takes the choice back. */
  resetValue?: boolean;
  onIdChange(sportGroupId: Id): void;
}

/** The sport, which is searched for: a branch may teach dozens. */
export function AddSportsComponent({
  title,
  disabled = false,
  resetValue = false,
  onIdChange,
}: AddSportsProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const [choice, setChoice] = useState<string>();
  const [wasReset, setWasReset] = useState(resetValue);
  if (wasReset !== resetValue) {
    setWasReset(resetValue);
    if (resetValue) {
      setChoice(undefined);
      setIsOpen(false);
    }
  }

  return (
    <View style={styles.container}>
      <Typography variant="subtitle1" color="primaryInk" numberOfLines={1}>
        {title}
      </Typography>
      <PickerField
        title={title}
        choice={choice}
        isOpen={isOpen}
        disabled={disabled}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <SearchBarComponent
          placeHolderText={translate('SEARCH')}
          onSelect={name => {
            setChoice(name);
            setIsOpen(false);
          }}
          onValueChange={onIdChange}
        />
      )}
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  // The same as a picker.
  container: { width: '96%', alignSelf: 'center', gap: spacing(1), marginBottom: spacing(1.5) },
}));
