import { NativeModules } from 'react-native';

interface OrderingModule {
  startOrdering(user: object, language: 'ar' | 'en'): void;
}

/** Opens the app's native ordering screens; without them nothing happens. */
export function startOrdering(getUser: () => object, language: 'ar' | 'en'): void {
  const { OnlineOrderingModule } = NativeModules as { OnlineOrderingModule?: OrderingModule };
  OnlineOrderingModule?.startOrdering(getUser(), language);
}
