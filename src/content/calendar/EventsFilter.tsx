import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Modal, View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles } from '@/core/theme';
import Header from '@/ui/Header';
import { SelectField } from '@/ui/SelectField';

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
  const styles = useStyles();
  const [category, setCategory] = useState<number>();
  return (
    <Modal animationType="slide" onRequestClose={onClose}>
      <View style={styles.page}>
        <Header title={translate('CALENDAR_FILTER_MODAL_HEADER')} isHeaderExit onPress={onClose} />
        <View style={styles.form}>
          <SelectField
            label={translate('CALENDAR_FILTER_PLACEHOLDER')}
            options={eventsStore.categories.map(({ title, eventCategoryId }) => ({
              label: title,
              value: eventCategoryId,
            }))}
            value={category}
            onChange={setCategory}
          />
        </View>
        <Button
          size="block"
          disabled={!category}
          onPress={() => (category ? onApply(category) : undefined)}
        >
          {translate('CALENDAR_FILTER_BUTTON_TEXT')}
        </Button>
      </View>
    </Modal>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  page: {
    flex: 1,
    padding: spacing(2),
    paddingBottom: spacing(4),
    backgroundColor: palette.others.background,
  },
  form: { flex: 1, paddingTop: spacing(3) },
}));
