import { handleChatWithCustomerService } from '@/account/limitedAccess/customerService';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

/** Offers the customer-service chat under a form's button. */
export function CustomerServiceLine({ source }: { source: string }) {
  const styles = useStyles();
  return (
    <Typography variant="body2" color="textGreyColor" textAlign="center">
      {translate('FOOTER_TITLE')}{' '}
      <Typography
        variant="body2"
        accessibilityRole="link"
        style={styles.link}
        onPress={() => handleChatWithCustomerService(source)}
      >
        {translate('CUSTOMER_SERVICES')}
      </Typography>
    </Typography>
  );
}

const useStyles = createStyles(({ palette }) => ({
  link: { color: palette.common.link, textDecorationLine: 'underline' },
}));
