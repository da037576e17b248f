import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import { SelectField } from '@/ui/fields/SelectField';
import { FilterModal } from '@/ui/sheets/FilterModal';

import { eventsStore } from './EventsStore';

interface EventsFilterProps {
  onClose(): void;
  /** Shows only the events of the category. */
  onApply(category: number): Promise<unknown>;
}

/** Chooses the events that the calendar shows. */
export const EventsFilter = observer(function EventsFilter({
  onClose,
  onApply,
}: EventsFilterProps) {
  const [category, setCategory] = useState<number>();
  return (
    <FilterModal
      title={translate('CALENDAR_FILTER_MODAL_HEADER')}
      onClose={onClose}
      buttons={
        <Button
          size="block"
          disabled={!category}
          onPress={() => (category ? onApply(category) : undefined)}
        >
          {translate('CALENDAR_FILTER_BUTTON_TEXT')}
        </Button>
      }
    >
      <SelectField
        label={translate('CALENDAR_FILTER_PLACEHOLDER')}
        options={eventsStore.categories.map(({ title, eventCategoryId }) => ({
          label: title,
          value: eventCategoryId,
        }))}
        value={category}
        onChange={setCategory}
      />
    </FilterModal>
  );
});
