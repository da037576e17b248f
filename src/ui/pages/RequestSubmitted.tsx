import { Image } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { Button, createStyles, Typography } from '@/core/theme';

import { useClosingBackButton } from '../hooks';
import Header from './Header';
import { ScreenContainerWithHeader } from './ScreenContainerWithHeader';

const goHome = () => navigationStore.resetTo('main');

/** Tells that a request has reached the club. */
export default function RequestSubmitted() {
  const { screenTitle, icon, title, description, buttonText, onButtonPress } =
    useRouteParams('requestSubmitted');
  const styles = useStyles();
  useClosingBackButton(true, goHome);
  return (
    <ScreenContainerWithHeader
      headerRender={<Header title={screenTitle} onPress={goHome} />}
      containerStyles={styles.content}
    >
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <Typography variant="h2" accessibilityRole="header" textAlign="center" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="h3" textAlign="center" style={styles.description}>
        {description}
      </Typography>
      <Button style={styles.button} onPress={onButtonPress}>
        {buttonText}
      </Button>
    </ScreenContainerWithHeader>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  content: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(2),
  },
  icon: { width: spacing(22.5), height: spacing(22.5) },
  title: { fontWeight: '700', lineHeight: 24 },
  description: { lineHeight: 22 },
  button: { marginTop: spacing(2) },
}));
