import { observer } from 'mobx-react-lite';
import { FlatList, TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { createStyles, useTheme } from '@/core/theme';
import { RefreshControl } from '@/platform/RefreshControl';
import { SearchBar } from '@/ui/fields/SearchBar';
import { useScreenReturn } from '@/ui/hooks';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import { WithLoadingState } from '@/ui/pages/WithLoadingState';

import { ColumnsSvgComponent, RowsSvgComponent } from '../drawings';
import { SportRervationStore } from '../SportRervationStore';
import { SportCard, SportCardView } from './SportCard';

export enum SportViewUI {
  ROWS,
  COLUMNS,
}

interface SportsActionProps {
  onSearchChanged(text: string): void;
  onViewChanged(view: SportViewUI): void;
  cardsView: SportViewUI;
}

/** Searches the academies, and lays them out in rows or columns. */
export function SportsAction({ onSearchChanged, onViewChanged, cardsView }: SportsActionProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const layouts = [
    {
      view: SportViewUI.COLUMNS,
      label: translate('NEW_SRS_COLUMNS'),
      Drawing: ColumnsSvgComponent,
    },
    { view: SportViewUI.ROWS, label: translate('NEW_SRS_ROWS'), Drawing: RowsSvgComponent },
  ];
  return (
    <View style={styles.actions}>
      <SearchBar
        placeHolderText={translate('SEARCH_ACADEMIES')}
        inputContainerStyle={styles.search}
        searchIconContainerStyle={styles.searchIcon}
        onChangeText={onSearchChanged}
      />
      {layouts.map(({ view, label, Drawing }) => (
        <TouchableOpacity
          key={view}
          accessibilityRole="radio"
          accessibilityLabel={label}
          aria-checked={view === cardsView}
          hitSlop={6}
          onPress={() => onViewChanged(view)}
        >
          <Drawing fill={view === cardsView ? palette.primary.value : palette.others.onSurface} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

export const AcademiesList = observer(function AcademiesList({
  cardsView,
}: {
  cardsView: SportViewUI;
}) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { width } = useWindowDimensions();
  const { filteredAcademies, academiesState, getAcademiesList, refreshAcademies } =
    SportRervationStore.catalogue;
  const inColumns = cardsView === SportViewUI.COLUMNS;
  useScreenReturn(refreshAcademies);
  return (
    <WithLoadingState loadingState={academiesState} showChildrenOnError>
      <FlatList
        // The number of columns is fixed for a list's life.
        key={cardsView}
        data={filteredAcademies}
        numColumns={inColumns ? 2 : 1}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ academyId }) => String(academyId)}
        renderItem={({ item }) => (
          <View style={inColumns && { width: (width - MARGINS - GAP) / 2 }}>
            <SportCard
              data={item}
              view={inColumns ? SportCardView.ICON : SportCardView.BACKGROUND}
            />
          </View>
        )}
        ListEmptyComponent={
          academiesState === LoadingState.ERROR ? <LoadFailed onRetry={getAcademiesList} /> : null
        }
        columnWrapperStyle={inColumns ? styles.columns : undefined}
        contentContainerStyle={styles.list}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            refreshing={academiesState === LoadingState.LOADING}
            onRefresh={getAcademiesList}
            tintColor={palette.primary.value}
            colors={[palette.primary.value]}
          />
        }
      />
    </WithLoadingState>
  );
});

const GAP = 20;
const MARGINS = 32;

const useStyles = createStyles(({ palette, spacing }) => ({
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
  },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: palette.others.onSurface,
  },
  searchIcon: { width: spacing(3) },
  list: { flexGrow: 1, gap: GAP, padding: spacing(2), paddingBottom: 200 },
  columns: { gap: GAP },
}));
