import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import CustomPickerComponent from '@/ui/fields/CustomPickerComponent';
import { FilterModal } from '@/ui/sheets/FilterModal';

import { velkoraPartnersStore } from './VelkoraPartnersStore';

interface PartnerCategoryPickerProps {
  onChoose(categoryId: number): void;
  onClose(): void;
}

/** Asks for the one category of partners to show. */
export const PartnerCategoryPicker = observer(function PartnerCategoryPicker({
  onChoose,
  onClose,
}: PartnerCategoryPickerProps) {
  const [categoryId, setCategoryId] = useState<number>();
  return (
    <FilterModal
      onClose={onClose}
      buttons={
        <Button
          size="block"
          disabled={categoryId === undefined}
          onPress={() => categoryId !== undefined && onChoose(categoryId)}
        >
          {translate('SEARCH')}
        </Button>
      }
    >
      <CustomPickerComponent
        title={translate('CHOOSE_FIELD')}
        data={velkoraPartnersStore.velkoraPartnerCategories.map(category => ({
          label: category.title,
          value: category.velkoraPartnerCategoryId,
        }))}
        onValueChange={setCategoryId}
      />
    </FilterModal>
  );
});
