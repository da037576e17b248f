import { View } from 'react-native';

import { ScreenNames } from '@/core/analytics';
import { EGYPT_AND_GULF } from '@/core/area';
import { config } from '@/core/config';
import { FeatureAvailablity } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import CountrySpecific from '@/ui/CountrySpecific';
import TouchableOpacityExtended, { EventTypes } from '@/ui/TouchableOpacityExtended';

type Kind = 'main' | 'signIn' | 'leave';

interface WelcomeButtonProps {
  text: string;
  kind?: Kind;
  onPress(): void;
  /** The process that the press begins; without one, the person goes on to the home screen. */
  process?: string;
}

function WelcomeButton({ text, kind = 'signIn', onPress, process }: WelcomeButtonProps) {
  const styles = useStyles();
  const event = process
    ? {
        analyticsEventType: EventTypes.ProcessInitiation,
        ProcessEventTitle: process,
        analyticsEventParams: { source: ScreenNames.AUTH_INTRO },
      }
    : {
        analyticsEventType: EventTypes.ScreenView,
        screenEventTitle: ScreenNames.Home_Screen,
        analyticsEventParams: { is_logged_in: 'false' },
      };
  return (
    <TouchableOpacityExtended
      accessibilityRole="button"
      styleArr={[styles.button, styles[kind]]}
      onPress={onPress}
      {...event}
    >
      <Typography variant="textSemiBold" textAlign="center" style={styles[`${kind}Text`]}>
        {translate(text)}
      </Typography>
    </TouchableOpacityExtended>
  );
}

const enterAsVisitor = () => {
  navigationStore.setRedirectRoute('main');
  navigationStore.resetTo('main');
};

/** Whoever gives up signing in no longer wants the screen that asked for it. */
const giveUp = () => {
  navigationStore.resetRedirectRoute();
  navigationStore.resetTo('main');
};

/** Every way on from the welcome screen, the likeliest first. */
export function WelcomeButtons() {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      <CountrySpecific availableCountry={EGYPT_AND_GULF}>
        <WelcomeButton
          text="REGISTER"
          kind="main"
          process="registration"
          onPress={() => navigationStore.navigateTo('addMembership')}
        />
      </CountrySpecific>
      <WelcomeButton
        text="LOGIN_AS_MEMBER"
        process="login"
        onPress={() => navigationStore.replace('login')}
      />
      <CountrySpecific availableCountry={EGYPT_AND_GULF}>
        <WelcomeButton
          text="LOGIN_AS_LEAD"
          process="login"
          onPress={() => navigationStore.openRoute('LoginLeadScreen')}
        />
        {config.STORE_FEATURE === FeatureAvailablity.ENABLED && (
          <WelcomeButton text="LOGIN_AS_VISITOR" process="visitorLogin" onPress={enterAsVisitor} />
        )}
      </CountrySpecific>
      <WelcomeButton text="CANCEL" kind="leave" onPress={giveUp} />
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  column: { gap: spacing(1) },
  button: {
    minHeight: 48,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing(2),
  },
  main: { backgroundColor: palette.primary.value },
  signIn: { backgroundColor: palette.others.surface },
  leave: { borderWidth: 1, borderColor: palette.common.white },
  mainText: { color: palette.common.black },
  signInText: { color: palette.others.primaryInk },
  leaveText: { color: palette.common.white },
}));
