import { SportRervationStore } from '@/sports/SportRervationStore';
import { FormType } from '@/sports/training/FormStore';
import { CancelType } from '@/sports/vocabulary';

import type { Change } from './change';

const { cart, catalogue, form, instalments, players } = SportRervationStore;

async function choosePlayer(academy: string, fileNumber: string): Promise<void> {
  await catalogue.getAcademiesList();
  catalogue.selectedAcademy = catalogue.academies.find(({ name }) => name === academy);
  await players.getPlayers();
  const player = players.players.find(each => each.fileNumber === fileNumber)!;
  players.selectedPlayer = player;
  const { academyId } = catalogue.selectedAcademy!;
  await players.getPlayerDetails({ ...player, academyId });
}

async function chooseTraining(group: number): Promise<void> {
  await choosePlayer('Swimming', '1001_4');
  form.setReservationFormOptionIndex(0);
  form.setReservationFormOptionsDetailsIndexes([0]);
  form.setReservationFormGroupIndexes([group]);
}

async function fillCart(): Promise<void> {
  await chooseTraining(0);
  await form.addToCart();
  await cart.getCartItems();
}

/** What the cart shows loads anew after each removal. */
async function removeFirst(type: CancelType): Promise<void> {
  const [entry] = cart.cartItems;
  if (entry && !(await cart.cancelReservation(entry.cartItem, type))) return;
  await cart.getCartItems();
}

export const sportsChanges: Change[] = [
  {
    route: 'srs POST /Registration/Add',
    prepare: () => choosePlayer('Swimming', '1001_2'),
    press: () =>
      players.createRegistration({
        academyId: catalogue.selectedAcademy?.academyId,
        branchId: 1,
        isBeginner: true,
        playerId: players.selectedPlayer?.playerId,
      }),
  },
  {
    route: 'srs POST /Reservation/Add',
    prepare: () => chooseTraining(0),
    press: form.addToCart,
  },
  {
    route: 'srs POST /Reservation/WaitingList',
    prepare: () => chooseTraining(1),
    press: () => form.getFormType === FormType.WAITING && form.addToWaitingList(),
  },
  {
    route: 'srs POST /Cart/AddItemToCart',
    prepare: async () => {
      await choosePlayer('Football', '1001_3');
      await instalments.checkInstalments();
    },
    press: async () => {
      const [first] = instalments.remainingInstalments;
      if (first?.instalmentNo === 2) await instalments.installmentPressed(first);
    },
  },
  {
    route: 'srs POST /Cart/RemoveItem',
    prepare: fillCart,
    press: () => removeFirst(CancelType.DELETE),
  },
  {
    route: 'srs POST /Cart/PostponeReservation',
    prepare: fillCart,
    press: () => removeFirst(CancelType.POSTPONE),
  },
];

export const sportsWithoutTrace = [
  // These ask for free hours.
  'srs POST /Court',
  'srs POST /Coach',
  // Pages on which nothing is paid yet.
  'srs POST /Payment/checkout',
  'srs POST /Payment/checkoutPoints',
];
