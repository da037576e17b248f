import { View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography, useTheme } from '@/core/theme';

import { EmptyCardSvgComponent } from '../drawings';

export function EmptyCart() {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.place}>
      <EmptyCardSvgComponent
        fill={palette.others.onSurface}
        invertFill={palette.others.surface}
        primary={palette.primary.value}
      />
      <Typography textAlign="center">{translate('CART_IS_EMPTY')}</Typography>
      <Button
        size="small"
        style={styles.button}
        onPress={() => navigationStore.navigateTo('srsNewAcademiesScreen')}
      >
        {translate('GO_HOME')}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  place: {
    flex: 1,
    alignSelf: 'center',
    width: '80%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(3),
  },
  button: { alignSelf: 'center', minWidth: spacing(16) },
}));
