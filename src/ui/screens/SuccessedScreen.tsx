import { ScrollView, View } from 'react-native';

import { images } from '@/assets/images';
import { useRouteParams } from '@/core/hooks';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

/** The happy end of a road. */
export default function SuccessedScreen() {
  const { confirmationTitle, confirmationDescription, buttonText, onPress, BackText, onPressBack } =
    useRouteParams('successedScreen');
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <ExtendedSVG
        svgFile={images.shared.passwordChangedIcon}
        color={palette.primary.value}
        width={180}
        height={180}
      />
      <Typography variant="h6" accessibilityRole="header" textAlign="center" style={styles.title}>
        {confirmationTitle}
      </Typography>
      {!!confirmationDescription && (
        <Typography textAlign="center">{confirmationDescription}</Typography>
      )}
      <View style={styles.buttons}>
        {!!BackText && (
          <Button variant="outlined" style={styles.button} onPress={onPressBack}>
            {BackText}
          </Button>
        )}
        <Button style={styles.button} onPress={onPress}>
          {buttonText}
        </Button>
      </View>
    </ScrollView>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(3),
  },
  title: { fontWeight: '700', lineHeight: 24 },
  buttons: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing(2),
    marginTop: spacing(2),
  },
  button: { width: '40%', minHeight: 48, minWidth: 0 },
}));
