import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Modal, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { Button, createStyles, MODES } from '@/core/theme';
import { uiStore } from '@/core/uiStore';
import CustomPickerComponent from '@/ui/CustomPickerComponent';
import Header from '@/ui/Header';

import { velkoraPartnersStore } from '../stores/VelkoraPartnersStore';

interface PartnerCategoryPickerProps {
  onChoose(categoryId: number): void;
  onClose(): void;
}

/** Asks for the one category of partners to show. */
export const PartnerCategoryPicker = observer(function PartnerCategoryPicker({
  onChoose,
  onClose,
}: PartnerCategoryPickerProps) {
  const styles = useStyles();
  const [categoryId, setCategoryId] = useState<number>();
  return (
    <Modal animationType="slide" onRequestClose={onClose}>
      <SafeAreaView style={styles.page}>
        <Header
          image={uiStore.mode === MODES.LIGHT ? images.closeBlackButton : images.closeWhiteButton}
          onPress={onClose}
        />
        <View style={styles.choice}>
          <CustomPickerComponent
            title={translate('CHOOSE_FIELD')}
            data={velkoraPartnersStore.velkoraPartnerCategories.map(category => ({
              label: category.title,
              value: category.velkoraPartnerCategoryId,
            }))}
            onValueChange={setCategoryId}
          />
        </View>
        <Button
          size="block"
          disabled={categoryId === undefined}
          onPress={() => categoryId !== undefined && onChoose(categoryId)}
        >
          {translate('SEARCH')}
        </Button>
      </SafeAreaView>
    </Modal>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { flex: 1, padding: spacing(2), backgroundColor: palette.others.background },
  choice: { flex: 1, paddingTop: spacing(2) },
}));
