import { Image, View } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading, Typography } from '@/core/theme';
import { Notice } from '@/ui/pages/Notice';

interface ChangePhoneNumberComponentProps {
  phoneNumber?: string;
  navigationScreen(): void;
}

/** Points need an Egyptian phone number; this leads to giving one. */
export function ChangePhoneNumberComponent({
  phoneNumber,
  navigationScreen,
}: ChangePhoneNumberComponentProps) {
  const styles = useStyles();
  return (
    <Notice>
      <Image
        source={loyaltyImages.changeNumber.changeNumber}
        resizeMode="contain"
        style={styles.picture}
      />
      <Heading color="primaryInk">{translate('CHANGE_PHONE_TEXT')}</Heading>
      <View style={styles.number}>
        <Typography textAlign="center">{translate('REGISTERED_PHONE_NUMBER_IS')}</Typography>
        <Typography color="primaryInk" style={styles.digits}>
          {phoneNumber}
        </Typography>
      </View>
      <Typography textAlign="center" color="onSurfaceMediumEmphasis">
        {translate('DETAILS_TEXT')}
      </Typography>
      <Button size="block" onPress={navigationScreen}>
        {translate('CHANGE_PHONE_NUMBER')}
      </Button>
    </Notice>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  picture: { width: 220, height: 180 },
  number: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing(0.75),
  },
  digits: { fontWeight: '700', writingDirection: 'ltr' },
}));
