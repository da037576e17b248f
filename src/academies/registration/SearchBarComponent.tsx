import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { TextInput, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import type { Id } from '@/core/ids';
import { createStyles, ExtendedSVG, getTypographyVariant, useTheme } from '@/core/theme';
import { INPUT_START } from '@/platform/direction';
import PickerItem from '@/ui/fields/PickerItem';

import { srsStore } from '../SRSstore';

interface SearchBarProps {
  placeHolderText: string;
  onSelect(name: string): void;
  onValueChange(id: Id): void;
}

/** The branch's sports whose names contain what is typed. */
export const SearchBarComponent = observer(function SearchBarComponent({
  placeHolderText,
  onSelect,
  onValueChange,
}: SearchBarProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const [wanted, setWanted] = useState('');
  const found = srsStore.choices.sportsList.filter(({ name }) =>
    name.toUpperCase().includes(wanted.toUpperCase()),
  );
  return (
    <View style={styles.panel}>
      <View style={styles.search}>
        <TextInput
          allowFontScaling={false}
          accessibilityLabel={placeHolderText}
          inputMode="search"
          autoCorrect={false}
          selectTextOnFocus
          placeholder={placeHolderText}
          placeholderTextColor={palette.others.placeholder}
          value={wanted}
          style={styles.input}
          onChangeText={setWanted}
        />
        <ExtendedSVG
          svgFile={academiesImages.sports.searchIcon}
          color={palette.others.onSurfaceMediumEmphasis}
          width={24}
          height={24}
        />
      </View>
      <View accessibilityRole="menu">
        {found.map(({ id, name }) => (
          <PickerItem
            key={id}
            label={name}
            onPress={() => {
              onSelect(name);
              onValueChange(id);
            }}
          />
        ))}
      </View>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  panel: {
    paddingBottom: spacing(1),
    borderRadius: 8,
    backgroundColor: palette.others.surface,
  },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: spacing(2),
    borderBottomWidth: 1,
    borderBottomColor: palette.others.outline,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: 50,
    fontFamily: getTypographyVariant('body1').fontFamily,
    fontSize: 16,
    textAlign: INPUT_START,
    color: palette.others.onSurface,
    outlineWidth: 0,
  },
}));
