import { observer } from 'mobx-react-lite';

import { config } from '@/core/config';
import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import { branchStore } from '@/facilities/branches/BranchStore';
import { FilterModal } from '@/ui/sheets/FilterModal';

import { ModalPickerComponent } from './ModalPickerComponent';

export interface Choices {
  branchId?: number;
  academyId?: number;
  category?: number;
}

const galleryCategories = [
  { label: 'article', value: 1 },
  { label: 'event', value: 2 },
  { label: 'branch', value: 3 },
];

interface GalleryFilterProps {
  visible: boolean;
  choices: Choices;
  onChange(choices: Choices): void;
  onApply(): Promise<void>;
  onClose(): void;
  /** Hides it, with what has been chosen so far. */
  onBack(): void;
}

/** Chooses whose pictures the gallery shows. */
export const GalleryFilter = observer(function GalleryFilter({
  visible,
  choices,
  onChange,
  onApply,
  onClose,
  onBack,
}: GalleryFilterProps) {
  const { allBranchesList, academies, academiesState } = branchStore;
  const { branchId, academyId, category } = choices;
  return (
    <FilterModal
      title={translate('GALLERY_FILTER')}
      visible={visible}
      onClose={onClose}
      onBack={onBack}
      buttons={
        <>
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
        </>
      }
    >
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
      {!!config.GALLERY_CATEGORY_KEY && (
        <ModalPickerComponent
          title={translate('ALL_CATEGORIES')}
          value={category}
          options={galleryCategories.map(({ label, value }) => ({
            title: translate(`GALLERY_CATEGORY_${label}`),
            value,
          }))}
          onChange={chosen => onChange({ ...choices, category: chosen })}
        />
      )}
    </FilterModal>
  );
});
