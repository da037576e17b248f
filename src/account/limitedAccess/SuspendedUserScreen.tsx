import { Image, ScrollView, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { ScreenNames } from '@/core/analytics';
import { LoadingState } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, StyleConstants, Typography } from '@/core/theme';
import { useAppReturn } from '@/ui/hooks';

import { memberStore } from '../member/MemberStore';
import { handleCallCustomerService, handleChatWithCustomerService } from './customerService';

/** All that a suspended member sees of the app: what happened and how to reach the club. */
export default function SuspendedUserScreen() {
  const styles = useStyles();
  const countryContext = useCountry();
  const { accountSuspendedImg, callIcon, chatIcon } = images.accountSuspended;
  // Customer service may have solved the problem meanwhile.
  useAppReturn(async () => {
    const isStillHere = navigationStore.rememberPlace();
    await memberStore.getCurrentUser().catch(() => {});
    const isAnswered = memberStore.newIsLoadingDate === LoadingState.SUCCESS;
    if (isAnswered && isStillHere()) navigationStore.resetTo('main');
  });
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Image source={accountSuspendedImg} style={styles.picture} resizeMode="contain" />
      <Typography accessibilityRole="header" textAlign="center" style={styles.title}>
        {translate('SUSPENDED_ACCOUNT_TEXT')}
      </Typography>
      <Typography textAlign="center" style={styles.text}>
        {translate('SUSPENDED_ACCOUNT_ACCOUNT_PROBLEM')}
      </Typography>
      <View style={styles.buttons}>
        <TouchableOpacity
          accessibilityRole="button"
          style={[styles.button, styles.call]}
          onPress={() => handleCallCustomerService(ScreenNames.SUSPENDED_ACCOUNT, countryContext)}
        >
          <Image source={callIcon} style={styles.icon} tintColor={StyleConstants.black} />
          <Typography variant="textSemiBold" style={styles.callText}>
            {translate('SUSPENDED_ACCOUNT_CALL_CUSTOMER_SERVICE')}
          </Typography>
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          style={[styles.button, styles.chat]}
          onPress={() => handleChatWithCustomerService(ScreenNames.SUSPENDED_ACCOUNT)}
        >
          <Image source={chatIcon} style={styles.icon} tintColor={StyleConstants.primaryColor} />
          <Typography variant="textSemiBold" style={styles.chatText}>
            {translate('SUSPENDED_ACCOUNT_CHAT')}
          </Typography>
        </TouchableOpacity>
      </View>
    </ScrollView>
  );
}

// The same in every theme: nothing else of the app is left.
const useStyles = createStyles(({ spacing }) => ({
  screen: { flex: 1, backgroundColor: StyleConstants.black },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: spacing(1),
    paddingHorizontal: spacing(3),
    // Where banners show, which take the taps.
    paddingBottom: spacing(20),
  },
  picture: { width: 104, height: 104 },
  title: {
    marginTop: spacing(2),
    fontSize: 34,
    lineHeight: 44,
    fontWeight: '700',
    color: StyleConstants.errorText,
  },
  text: { marginTop: spacing(2), fontSize: 20, lineHeight: 28, color: StyleConstants.white },
  buttons: { alignSelf: 'stretch', gap: spacing(2), marginTop: spacing(4) },
  button: {
    height: spacing(6),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    borderRadius: spacing(3),
    borderWidth: 1,
    borderColor: StyleConstants.primaryColor,
  },
  icon: { width: 24, height: 24 },
  call: { backgroundColor: StyleConstants.primaryColor },
  callText: { color: StyleConstants.black },
  chat: { backgroundColor: StyleConstants.darkBlack },
  chatText: { color: StyleConstants.primaryColor },
}));
