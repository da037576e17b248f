import { View } from 'react-native';

import { images } from '@/assets/images';
import { useRouteParams } from '@/core/hooks';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';

import { Notice } from '../Notice';

/** The happy end of a road. */
export default function SuccessedScreen() {
  const { confirmationTitle, confirmationDescription, buttonText, onPress, BackText, onPressBack } =
    useRouteParams('successedScreen');
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <Notice>
      <ExtendedSVG
        svgFile={images.shared.passwordChangedIcon}
        color={palette.primary.value}
        width={180}
        height={180}
      />
      <Heading>{confirmationTitle}</Heading>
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
    </Notice>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  buttons: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing(2),
    marginTop: spacing(2),
  },
  button: { width: '40%', minHeight: 48, minWidth: 0 },
}));
