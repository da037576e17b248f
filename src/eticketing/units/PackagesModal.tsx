import { eticketingImages } from '@/assets/eticketing';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedImage, Typography } from '@/core/theme';

import { Panel } from '../Panel';
import { TERMS_PATH } from '../terms';
import { TermsRow } from '../TermsRow';
import type { Bundle } from '../types';
import { bundleNameOf, bundlePriceOf } from './BundleCard';

interface PackagesModalProps {
  modalVisible: boolean;
  package: Bundle;
  /** Whether the terms are accepted, which outlasts a look at them. */
  hasAccepted: boolean;
  onToggle(): void;
  onClose(): void;
  onPressConfirm(): void;
}

const openTerms = () =>
  navigationStore.navigateTo('termsAndConditionsScreen', { termsAndConditionsURL: TERMS_PATH });

/** One bundle, and the terms under which it is bought. */
export function PackagesModal({
  modalVisible,
  package: bundle,
  hasAccepted,
  onToggle,
  onClose,
  onPressConfirm,
}: PackagesModalProps) {
  const styles = useStyles();
  const ownPicture = eticketingImages.eticketing.eticketingHome;
  return (
    <Panel isVisible={modalVisible} onClose={onClose}>
      <ExtendedImage
        source={bundle.imageLink ? { uri: bundle.imageLink } : ownPicture}
        fallbackImage={ownPicture}
        style={styles.picture}
      />
      <Typography textAlign="center" color="primaryInk" style={styles.price}>
        {bundlePriceOf(bundle)}
      </Typography>
      <Typography textAlign="center">{bundleNameOf(bundle)}</Typography>
      <TermsRow isAccepted={hasAccepted} onToggle={onToggle} onOpen={openTerms} />
      <Button size="block" disabled={!hasAccepted} onPress={onPressConfirm}>
        {translate('ET_CONFIRM_PACKAGE')}
      </Button>
    </Panel>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  picture: { width: '100%', height: 180, borderRadius: spacing(1.5) },
  price: { fontSize: 20, lineHeight: 28, fontWeight: '700' },
}));
