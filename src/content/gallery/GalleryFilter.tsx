import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Button, createStyles, MODES, useTheme } from '@/core/theme';
import { branchStore } from '@/facilities/stores/BranchStore';
import Header from '@/ui/Header';

import { ModalPickerComponent } from './ModalPickerComponent';

export interface Choices {
  branchId?: number;
  academyId?: number;
  category?: number;
}

export const galleryCategories = [
  { label: 'article', value: 1 },
  { label: 'event', value: 2 },
  { label: 'branch', value: 3 },
];

interface GalleryFilterProps {
  choices: Choices;
  onChange(choices: Choices): void;
  onApply(): Promise<void>;
  onClose(): void;
}

/** Chooses whose pictures the gallery shows. */
export const GalleryFilter = observer(function GalleryFilter({
  choices,
  onChange,
  onApply,
  onClose,
}: GalleryFilterProps) {
  const styles = useStyles();
  const { mode } = useTheme();
  const { allBranchesList, academies, academiesState } = branchStore;
  const { branchId, academyId, category } = choices;
  return (
    <View style={styles.page}>
      <Header
        title={translate('GALLERY_FILTER')}
        image={mode === MODES.LIGHT ? images.closeBlackButton : images.closeWhiteButton}
        onPress={onClose}
      />
      <View style={styles.fields}>
        <ModalPickerComponent
          title={translate('GALLERY_FILTER_BRANCH')}
          value={branchId}
          options={allBranchesList.map(branch => ({ title: branch.title, value: branch.branchId }))}
          onChange={chosen => {
            // The academy chosen before belongs to the other branch.
            onChange({ branchId: chosen, category });
            void branchStore.getAcademiesByBranchId(chosen);
          }}
        />
        <ModalPickerComponent
          title={translate('GALLERY_FILTER_ACADEMY')}
          value={academyId}
          disabled={branchId === undefined || academiesState !== LoadingState.SUCCESS}
          options={academies.map(academy => ({ title: academy.title, value: academy.academyId }))}
          onChange={chosen => onChange({ ...choices, academyId: chosen })}
        />
        <ModalPickerComponent
          title={translate('ALL_CATEGORIES')}
          value={category}
          options={galleryCategories.map(({ label, value }) => ({
            title: translate(`GALLERY_CATEGORY_${label}`),
            value,
          }))}
          onChange={chosen => onChange({ ...choices, category: chosen })}
        />
      </View>
      <Button
        size="block"
        disabled={branchId === undefined && category === undefined}
        onPress={onApply}
      >
        {translate('GALLERY_FILTER_BUTTON')}
      </Button>
      <Button size="block" variant="outlined" onPress={() => onChange({})}>
        {translate('CANCEL_FILTER')}
      </Button>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  page: {
    flex: 1,
    gap: spacing(2),
    padding: spacing(2),
    paddingBottom: spacing(4),
    backgroundColor: palette.others.background,
  },
  fields: { flex: 1, gap: spacing(2), paddingTop: spacing(2) },
}));
