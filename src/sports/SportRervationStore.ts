import { catalogueStore } from './academies/CatalogueStore';
import { calendarStore } from './calendar/CalendarStore';
import { cartStore } from './cart/CartStore';
import { counterStore } from './CounterStore';
import { courtsStore } from './courts/CourtsStore';
import { lockersStore } from './lockers/LockersStore';
import { playersStore } from './players/PlayersStore';
import { formStore } from './training/FormStore';
import { instalmentsStore } from './training/InstalmentsStore';

/** All that the sports tab knows, by subject. */
export const SportRervationStore = {
  catalogue: catalogueStore,
  players: playersStore,
  courts: courtsStore,
  lockers: lockersStore,
  form: formStore,
  instalments: instalmentsStore,
  cart: cartStore,
  counter: counterStore,
  calendar: calendarStore,
};
