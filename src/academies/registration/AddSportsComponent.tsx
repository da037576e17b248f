import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import type { Id } from '@/core/api/endpoints/encode';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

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
  const { palette } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const [text, setText] = useState(title);
  const [wasReset, setWasReset] = useState(resetValue);
  if (wasReset !== resetValue) {
    setWasReset(resetValue);
    if (resetValue) {
      setText(title);
      setIsOpen(false);
    }
  }

  return (
    <View style={styles.container}>
      <Typography variant="subtitle1" color="primaryInk" numberOfLines={1}>
        {title}
      </Typography>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={text === title ? title : `${title}, ${text}`}
        aria-expanded={isOpen}
        disabled={disabled}
        style={styles.field}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Typography
          variant="subtitle2"
          color={disabled ? 'onSurfaceMediumEmphasis' : 'onSurface'}
          numberOfLines={1}
          style={styles.text}
        >
          {text}
        </Typography>
        <ExtendedSVG
          svgFile={isOpen ? images.sports.pickerArrowUp : images.sports.pickerArrowDown}
          color={palette.others.onSurface}
          width={24}
          height={24}
        />
      </TouchableOpacity>
      {isOpen && (
        <SearchBarComponent
          placeHolderText={translate('SEARCH')}
          onSelect={name => {
            setText(name);
            setIsOpen(false);
          }}
          onValueChange={onIdChange}
        />
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  // The same as a picker.
  container: { width: '96%', alignSelf: 'center', gap: spacing(1), marginBottom: spacing(1.5) },
  field: {
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing(2),
    borderRadius: 8,
    backgroundColor: palette.others.surface,
  },
  text: { flexShrink: 1 },
}));
