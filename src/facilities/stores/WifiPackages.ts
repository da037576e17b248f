import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { LoadingState } from '@/core/enums';
import { load, quietly } from '@/core/operation';
import { wifiSubscription } from '@/core/services';

import { facilitiesEndpoints } from '../endpoints';

export interface WifiPackage {
  wifiPackageOption: {
    externalPackageId: string;
    numberOfDevices: string;
    packageOptionId: number;
    price: string;
  }[];
}

/** The internet packages for the club's wifi. */
class WifiPackages {
  packages: WifiPackage[] = [];
  newIsLoadingPackage = LoadingState.IDLE;
  subscriptionMobileNumber: string | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setSubscriptionMobileNumber(number: string): void {
    this.subscriptionMobileNumber = number;
  }

  getPackages(): Promise<void> {
    return load(
      this,
      'newIsLoadingPackage',
      () =>
        Connections.tavrosaAxios.httpGet<Body<{ wifiPackages?: WifiPackage[] }>>(
          facilitiesEndpoints.wifiPackages,
        ),
      ({ data }) => (this.packages = data.wifiPackages ?? []),
      quietly,
    );
  }
}

export const wifiPackages = new WifiPackages();
wifiSubscription.fill(wifiPackages);
