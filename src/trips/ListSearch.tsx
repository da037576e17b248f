import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { SearchBar } from '@/ui/fields/SearchBar';

/** The search field above the rows of a list, as wide as they are. */
export function ListSearch(field: Omit<ComponentProps<typeof SearchBar>, 'placeHolderText'>) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <SearchBar placeHolderText={translate('SEARCH')} {...field} />
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  // The field and the list both keep a distance from the edges.
  row: { marginHorizontal: -spacing(2), marginVertical: -spacing(1) },
}));
