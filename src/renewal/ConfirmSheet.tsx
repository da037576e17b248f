import type { ReactNode, Ref } from 'react';
import { Image, useWindowDimensions, View, type ImageSourcePropType } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { renewalImages } from '@/assets/renewal';
import { inOrder, translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

interface QuestionProps {
  picture: ImageSourcePropType;
  title: string;
  text?: string;
  /** The answers, side by side. */
  children?: ReactNode;
}

export function Question({ picture, title, text, children }: QuestionProps) {
  const styles = useStyles();
  return (
    <View style={styles.question}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <Typography textAlign="center" style={styles.title}>
        {title}
      </Typography>
      {!!text && (
        <Typography variant="body2" color="onSurfaceMediumEmphasis" textAlign="center">
          {text}
        </Typography>
      )}
      {children && <View style={styles.answers}>{children}</View>}
    </View>
  );
}

/** What the member is asked before the courier gets the number. */
export const phoneQuestion = () => ({
  picture: renewalImages.cardsDelivery.deliveryRequested,
  title: translate('CARDS_DELIVERY_PHONE_CONFIRM'),
  text: `${inOrder(memberStore.user?.phoneNumber ?? '')} ${translate('CARDS_DELIVERY_PHONE_QUESTION')}`,
});

interface ConfirmSheetProps extends Omit<QuestionProps, 'children'> {
  ref: Ref<Sheet>;
  /** Both answers close the sheet themselves. */
  onConfirm(): unknown;
  onDismiss(): void;
}

/** One more question from the foot of the screen before the checkout goes on. */
export function ConfirmSheet({ ref, onConfirm, onDismiss, ...question }: ConfirmSheetProps) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  return (
    <BottomSheetWrapper
      setRef={ref}
      hideLine
      disableGesture
      snapPoints={[Math.max(height * 0.4, 340), 0]}
      content={
        <Question {...question}>
          <Button style={styles.answer} onPress={onConfirm}>
            {translate('CONFIRM')}
          </Button>
          <Button variant="outlined" style={styles.answer} onPress={onDismiss}>
            {translate('CARDS_DELIVERY_ADDRESS_DISMISS')}
          </Button>
        </Question>
      }
    />
  );
}

const useStyles = createStyles(({ spacing }) => ({
  question: { alignSelf: 'stretch', gap: spacing(1), paddingHorizontal: spacing(3) },
  picture: { alignSelf: 'center', width: 96, height: 96 },
  title: { fontWeight: '700' },
  answers: { flexDirection: 'row', gap: spacing(2), marginTop: spacing(2) },
  answer: { flex: 1, minWidth: 0 },
}));
