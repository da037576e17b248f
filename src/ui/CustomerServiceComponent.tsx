import { TouchableOpacity } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography } from '@/core/theme';

/** Opens the customer-service chat from the registration screens. */
export default function CustomerServiceComponent() {
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      style={styles.pill}
      onPress={() => navigationStore.openRoute('freshChatScreen', { fromRegister: true })}
    >
      <ExtendedSVG
        svgFile={images.callSVG}
        color="#000"
        width={24}
        height={24}
        style={styles.icon}
      />
      <Typography variant="button" style={styles.label}>
        {translate('CUSTOMER_SERVICES')}
      </Typography>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  pill: {
    height: spacing(6),
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    paddingEnd: spacing(2),
    borderRadius: spacing(3),
    backgroundColor: palette.primary.value,
  },
  icon: { marginHorizontal: spacing(1) },
  label: { color: '#000', fontWeight: '700' },
}));
