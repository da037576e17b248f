import { useCallback } from 'react';
import { View } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import { useScreenBackButton } from '@/ui/hooks';
import Header from '@/ui/pages/Header';
import { Notice } from '@/ui/pages/Notice';

import { outcomeOf } from './outcomes';

/** Tells how a step of the sports road has ended. */
export default function TVKVerifyScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { responseType, body, message } = useRouteParams('TVKVerifyScreen');
  const outcome = outcomeOf(responseType);
  const { title, heading, text, label, drawing, press = navigationStore.back } = outcome;

  const goBack = useCallback(() => {
    const { back = navigationStore.back } = outcomeOf(responseType);
    back();
    return true;
  }, [responseType]);
  useScreenBackButton(goBack, !!outcome.back);

  return (
    <View style={styles.screen}>
      <Header title={translate(title)} onPress={goBack} />
      <Notice>
        <ExtendedSVG svgFile={drawing} color={palette.primary.value} width={180} height={180} />
        <Heading>{translate(heading)}</Heading>
        <Typography textAlign="center">{text ? translate(text) : body || message}</Typography>
        <Button size="block" style={styles.button} onPress={press}>
          {translate(label)}
        </Button>
      </Notice>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  button: { marginTop: spacing(2) },
}));
