import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography, type ColorSlot } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import { AnswerSheet } from './AnswerSheet';
import { dayOf, RequestStatus, type RedemptionRequest } from './kenyaPoints';
import { kenyaPointsStore } from './KenyaPointsStore';

type Answer = RequestStatus.APPROVED | RequestStatus.REJECTED;

/** Points that the club asks for; the member lets them go or keeps them. */
export const RequestCard = observer(function RequestCard({ item }: { item: RedemptionRequest }) {
  const styles = useStyles();
  const [answer, setAnswer] = useState<Answer>();
  const {
    redemptionRequestId,
    redemptionRequestStatusId: statusId,
    redemptionRequestStatus: status,
  } = item;
  const statusName = isRTL ? status?.nameArabic : status?.name;

  const send = async () => {
    if (answer) await kenyaPointsStore.updateRedemptionRequests(redemptionRequestId, answer);
    setAnswer(undefined);
  };

  return (
    <View style={styles.card}>
      <ImageWithFallBack
        source={{ uri: item.image }}
        fallBackUrl={loyaltyImages.partnerPlaceHolder}
        style={styles.picture}
      />
      <View style={styles.words}>
        <Typography variant="subtitle2Bold">{item.item?.name}</Typography>
        {isSameId(statusId, RequestStatus.APPROVED) && <Line label="CODE">{item.requestCode}</Line>}
        <Line label="REDEEMED_POINTS">
          <Typography variant="subtitle2Bold" color="primaryInk">
            {item.pointsValue}
          </Typography>
        </Line>
        {statusName && (
          <Line label="STATUS">
            <Typography variant="caption" color={colorOf(status?.name)}>
              {statusName}
            </Typography>
          </Line>
        )}
        <Line label="VALID_TO">{dayOf(item.validTo)}</Line>
        {isSameId(statusId, RequestStatus.PENDING) && (
          <View style={styles.buttons}>
            <Button
              size="small"
              style={styles.button}
              isLoading={kenyaPointsStore.isUpdateStatusLoading}
              onPress={() => setAnswer(RequestStatus.APPROVED)}
            >
              {translate('APPROVE')}
            </Button>
            <Button
              size="small"
              variant="outlined"
              style={styles.button}
              isLoading={kenyaPointsStore.isUpdateStatusLoading}
              onPress={() => setAnswer(RequestStatus.REJECTED)}
            >
              {translate('REJECT')}
            </Button>
          </View>
        )}
      </View>
      {answer && (
        <AnswerSheet
          label={answer === RequestStatus.APPROVED ? 'APPROVE' : 'REJECT'}
          isSending={kenyaPointsStore.isUpdateStatusLoading}
          onConfirm={send}
          onClose={() => setAnswer(undefined)}
        />
      )}
    </View>
  );
});

function Line({ label, children }: { label: string; children: React.ReactNode }) {
  if (!children) return null;
  return (
    <Typography variant="caption" color="onSurfaceMediumEmphasis">
      {translate(label)} : {children}
    </Typography>
  );
}

const COLORS: Record<string, ColorSlot> = {
  Active: 'granted',
  Approved: 'granted',
  Expired: 'refused',
  Cancelled: 'refused',
  Rejected: 'refused',
};

/** By the English name, whatever the reader's language. */
const colorOf = (name = ''): ColorSlot => COLORS[name] ?? 'undecided';

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    flexDirection: 'row',
    gap: spacing(2),
    paddingBottom: spacing(2),
    borderBottomWidth: 1,
    borderBottomColor: palette.others.outline,
  },
  picture: { width: 80, height: 80, borderRadius: spacing(1.5) },
  words: { flex: 1, gap: spacing(0.5) },
  buttons: { flexDirection: 'row', gap: spacing(1), marginTop: spacing(1) },
  button: { flex: 1, minWidth: 0 },
}));
