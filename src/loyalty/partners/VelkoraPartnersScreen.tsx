import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Heading, Typography } from '@/core/theme';
import { IconButtonComponent } from '@/ui/IconButtonComponent';
import Header from '@/ui/pages/Header';
import { ListPage } from '@/ui/pages/ListPage';

import { useWalletGuard } from '../useWalletGuard';
import type { VelkoraPartner } from '../velkoraTypes';
import { CollapsibleText } from './CollapsibleText';
import { PartnerCategoryPicker } from './PartnerCategoryPicker';
import { VelkoraPartnerItems } from './VelkoraPartnerItems';
import { velkoraPartnersStore } from './VelkoraPartnersStore';

const { getVelkoraPartners, getVelkoraPartnerCategories } = velkoraPartnersStore;

/** Where points can be spent: all partners, or those of one category. */
export default observer(function VelkoraPartnersScreen() {
  const [categoryId, setCategoryId] = useState<number>();
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  useWalletGuard();
  useEffect(() => void getVelkoraPartnerCategories(), []);

  const show = (wanted: number | undefined) => {
    setCategoryId(wanted);
    void getVelkoraPartners(wanted);
  };

  const open = ({ velkoraPartnerId, name }: VelkoraPartner) => {
    setCategoryId(undefined);
    Analytics.LogEventScreenViewed(
      new ScreenViewedEvent(ScreenNames.Velkora_Partner_Details, {
        partner_id: String(velkoraPartnerId),
        partner_title: name,
      }),
    );
    navigationStore.navigateTo('velkoraPartnerBranchesScreen', { id: velkoraPartnerId });
  };

  const isFiltered = categoryId !== undefined;
  return (
    <>
      <ListPage
        header={
          <Header
            title={translate('VELKORA_CHANGE_POINTS')}
            customRightButton={
              <IconButtonComponent
                headerIcon={images.shared.filterImage}
                label={translate(isFiltered ? 'CANCEL_FILTER' : 'CHOOSE_FIELD')}
                isModalOpen={isFiltered}
                onPress={() => (isFiltered ? show(undefined) : setIsPickerOpen(true))}
              />
            }
          />
        }
        introduction={<Introduction />}
        rows={velkoraPartnersStore.velkoraPartners}
        state={velkoraPartnersStore.partnersState}
        load={() => getVelkoraPartners(categoryId)}
        keyOf={partner => partner.velkoraPartnerId}
        renderRow={partner => (
          <VelkoraPartnerItems partner={partner} onCardPress={() => open(partner)} />
        )}
        emptyText=""
      />
      {isPickerOpen && (
        <PartnerCategoryPicker
          onClose={() => setIsPickerOpen(false)}
          onChoose={wanted => {
            setIsPickerOpen(false);
            show(wanted);
          }}
        />
      )}
    </>
  );
});

function Introduction() {
  const styles = useStyles();
  return (
    <View style={styles.introduction}>
      <Heading textAlign="start">{translate('VELKORA_CHANGE_POINTS')}</Heading>
      <CollapsibleText lines={2}>
        {translate('VELKORA_PARTNERS_SCREEN_PROGRAM_DESCRIPTION')}
      </CollapsibleText>
      <View style={styles.line} />
      <Typography accessibilityRole="header" variant="subtitle1" style={styles.heading}>
        {translate('PARTNERS')}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  introduction: { gap: spacing(1) },
  line: { height: 1, marginVertical: spacing(1), backgroundColor: palette.others.outlineMain },
  heading: { fontWeight: '700' },
}));
