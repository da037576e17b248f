import { calendarStore } from './CalendarStore';
import { cartStore } from './CartStore';
import { catalogueStore } from './CatalogueStore';
import { counterStore } from './CounterStore';
import { courtsStore } from './CourtsStore';
import { formStore } from './FormStore';
import { instalmentsStore } from './InstalmentsStore';
import { lockersStore } from './LockersStore';
import { playersStore } from './PlayersStore';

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
