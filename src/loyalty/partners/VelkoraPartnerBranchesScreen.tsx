import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';

import { images } from '@/assets/images';
import { loyaltyImages } from '@/assets/loyalty';
import { useRouteParams } from '@/core/hooks';
import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import { CardRow } from '@/ui/CardRow';
import { RecordPage } from '@/ui/pages/RecordPage';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import { useWalletGuard } from '../useWalletGuard';
import { velkoraPartnersStore } from './VelkoraPartnersStore';

const loadPartner = (id: number) =>
  Promise.all([
    velkoraPartnersStore.getVelkoraPartners(),
    velkoraPartnersStore.getVelkoraPartnerBranches(id),
  ]);

/** A partner's branches, and how points are collected there. */
export default observer(function VelkoraPartnerBranchesScreen() {
  const id = Number(useRouteParams('velkoraPartnerBranchesScreen').id);
  useWalletGuard();
  return (
    <RecordPage
      isKeptFresh
      id={id}
      record={velkoraPartnersStore.partnerWithBranches}
      idOf={partnerId => partnerId}
      load={() => loadPartner(id)}
    >
      {partnerId => <Branches partnerId={partnerId} />}
    </RecordPage>
  );
});

const Branches = observer(function Branches({ partnerId }: { partnerId: number }) {
  const styles = useStyles();
  const { velkoraPartners, velkoraPartnerBranches } = velkoraPartnersStore;
  const partner = velkoraPartners.find(({ velkoraPartnerId }) =>
    isSameId(velkoraPartnerId, partnerId),
  );
  return (
    <ScrollView
      // Without a control in it, only this lets the keyboard scroll it.
      tabIndex={0}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      {partner && (
        <View style={styles.row}>
          <ImageWithFallBack
            source={{ uri: partner.image }}
            fallBackUrl={loyaltyImages.partnerPlaceHolder}
            style={styles.picture}
          />
          <Heading textAlign="start" style={styles.fill}>
            {partner.name}
          </Heading>
        </View>
      )}
      <Typography accessibilityRole="header" style={styles.heading}>
        {translate('VELKORA_PARTNER_BRANCHES_HEADING_1')}
      </Typography>
      {[1, 2, 3].map(step => (
        <View key={step} style={styles.row}>
          <View style={styles.badge}>
            <Typography variant="textSemiBold" style={styles.number}>
              {step}
            </Typography>
          </View>
          <Typography variant="body2" style={styles.fill}>
            {translate(`VELKORA_PARTNER_COLLECTING_POINTS_STEP_${step}`)}
          </Typography>
        </View>
      ))}
      <Typography accessibilityRole="header" style={styles.heading}>
        {translate('VELKORA_PARTNER_BRANCHES_HEADING_2')}
      </Typography>
      {velkoraPartnerBranches.map(({ name }, index) => (
        <Branch key={index} name={name || translate('TAVROSA_PARTNER')} />
      ))}
    </ScrollView>
  );
});

function Branch({ name }: { name: string }) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <CardRow>
      <Typography variant="body2" style={styles.fill}>
        {name}
      </Typography>
      <View style={styles.line} />
      <ExtendedSVG
        svgFile={images.shared.locationPartner}
        color={palette.primary.value}
        width={22}
        height={22}
      />
    </CardRow>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { gap: spacing(2), padding: spacing(2), paddingBottom: spacing(5) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  fill: { flex: 1 },
  picture: { width: 72, height: 72, borderRadius: 36 },
  heading: { marginTop: spacing(1), fontWeight: '700' },
  badge: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: palette.primary.value,
  },
  number: { color: palette.primary.contrast },
  line: { width: 1, height: 24, backgroundColor: palette.others.outlineMain },
}));
