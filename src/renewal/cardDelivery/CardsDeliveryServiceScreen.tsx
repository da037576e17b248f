import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Image, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { renewalImages } from '@/assets/renewal';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { storage } from '@/platform/storage';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';
import type { Sheet } from '@/ui/sheets/SlidingSheet';
import TouchableOpacityExtended, { EventTypes } from '@/ui/TouchableOpacityExtended';

import { Address, savedAddresses, type SavedAddress } from './Address';
import { AddressSheet } from './AddressSheet';
import { CardDeliveryAddressForm } from './CardDeliveryAddressForm';
import { FeeRow } from './FeeRow';
import { oldCardsDelivery } from './OldCardsDelivery';

const LAST_CHOICE = 'memberAddressId';

const price = ({ memberAddressId }: SavedAddress) =>
  void oldCardsDelivery.getCardsDeliveryFees(memberAddressId);

async function findLastChoice(): Promise<SavedAddress | undefined> {
  await memberStore.addresses.getUserAddresses();
  const id = await storage.getItem(LAST_CHOICE);
  return savedAddresses().find(({ memberAddressId }) => isSameId(memberAddressId, id));
}

/** To which of the member's saved addresses the card goes, and what that costs. */
export default observer(function CardsDeliveryServiceScreen() {
  const styles = useStyles();
  const [chosen, setChosen] = useState<SavedAddress>();
  const list = useRef<Sheet>(null);
  const form = useRef<Sheet>(null);

  useEffect(() => {
    findLastChoice().then(
      address => {
        if (!address) return;
        setChosen(address);
        price(address);
      },
      () => {}, // the addresses held before can still be chosen
    );
  }, []);

  const choose = async (address: SavedAddress) => {
    setChosen(address);
    price(address);
    await storage.setItem(LAST_CHOICE, String(address.memberAddressId));
    list.current?.snapTo(1);
  };
  const edit = () => form.current?.snapTo(0);

  return (
    <View style={styles.screen}>
      <Header title={translate('DELIVERY_SERVICE')} />
      <ComponentWithLoading isLoading={memberStore.addresses.userAddressesLoading}>
        <ScreenContainerWithHeader containerStyles={styles.content}>
          <WarningMessage />
          {chosen && (
            <Address address={chosen} isSelected selecteAddress={choose} updateAddress={edit} />
          )}
          <AddressListButton onPress={() => list.current?.snapTo(0)} />
          <View style={styles.footer}>
            <FeeRow fee={oldCardsDelivery.cardsDeliveryFees} label="CARDS_DELIVERY_FEES" />
            {/* The courier has districts of its own, to which no saved address leads. */}
            <Typography variant="body2" textAlign="center" color="onSurfaceMediumEmphasis">
              {translate('DELIVERY_AT_CHECKOUT')}
            </Typography>
            <Button
              size="block"
              onPress={() => navigationStore.openRoute(settingsStore.renewalScreenName)}
            >
              {translate('CARDS_DELIVERY_PAY_NOW')}
            </Button>
          </View>
        </ScreenContainerWithHeader>
        <AddressSheet ref={list} floating={<AddButton onPress={edit} />}>
          <AddressList currentAddress={chosen} selectAddress={choose} updateAddress={edit} />
        </AddressSheet>
        <CardDeliveryAddressForm sheetRef={form} />
      </ComponentWithLoading>
    </View>
  );
});

function WarningMessage() {
  const styles = useStyles();
  return (
    <View style={styles.warning}>
      <Image
        source={renewalImages.cardsDelivery.warningWhite}
        resizeMode="contain"
        style={styles.icon}
      />
      <Typography variant="body2" style={styles.warningText}>
        {translate('CARDS_DELIVERY_WARNING')}
      </Typography>
    </View>
  );
}

function AddressListButton({ onPress }: { onPress(): void }) {
  const styles = useStyles();
  return (
    <TouchableOpacityExtended
      analyticsEventType={EventTypes.ProcessInitiation}
      ProcessEventTitle="upated_address"
      styleArr={styles.listButton}
      onPress={onPress}
    >
      <Typography>{translate('CARDS_DELIVERY_ADDRESS_LIST')}</Typography>
      <Image source={renewalImages.goOnArrow} resizeMode="contain" style={styles.arrow} />
    </TouchableOpacityExtended>
  );
}

function AddButton({ onPress }: { onPress(): void }) {
  const styles = useStyles();
  return (
    <Button
      accessibilityLabel={translate('CARDS_DELIVERY_ADD_ADDRESS')}
      style={styles.add}
      onPress={onPress}
    >
      <Image source={renewalImages.cardsDelivery.plus} style={[styles.icon, styles.plus]} />
    </Button>
  );
}

interface AddressListProps {
  currentAddress: SavedAddress | undefined;
  selectAddress(address: SavedAddress): unknown;
  updateAddress(address: SavedAddress): void;
}

const AddressList = observer(function AddressList({
  currentAddress,
  selectAddress,
  updateAddress,
}: AddressListProps) {
  return (
    <>
      {savedAddresses().map(address => (
        <Address
          key={address.memberAddressId}
          address={address}
          isSelected={isSameId(address.memberAddressId, currentAddress?.memberAddressId)}
          selecteAddress={selectAddress}
          updateAddress={updateAddress}
        />
      ))}
      {/* The last one can be scrolled out from under the button. */}
      <View style={{ height: 100 }} />
    </>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { flexGrow: 1, gap: spacing(2), padding: spacing(1) },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    padding: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.error.contrast,
  },
  warningText: { flex: 1, color: '#fff' },
  icon: { width: 24, height: 24 },
  plus: { tintColor: palette.primary.contrast },
  listButton: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: spacing(7),
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  arrow: { width: 16, height: 16, transform: [{ rotate: isRTL ? '0deg' : '180deg' }] },
  footer: { flexGrow: 1, justifyContent: 'flex-end', gap: spacing(2), paddingBottom: spacing(2) },
  add: { width: 56, height: 56, minWidth: 0, borderRadius: 28, paddingHorizontal: 0 },
}));
