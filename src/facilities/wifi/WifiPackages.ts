import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { LoadingState } from '@/core/enums';
import { load, quietly } from '@/core/operation';
import { wifiSubscription } from '@/core/services';

import { facilitiesEndpoints } from '../endpoints';

interface WifiPackageOption {
  externalPackageId: string;
  numberOfDevices: string;
  packageOptionId: number;
  price: string;
}

interface WifiPackage {
  wifiPackageOption?: WifiPackageOption[];
}

const NO_OPTION: WifiPackageOption = {
  externalPackageId: '0',
  numberOfDevices: '0',
  packageOptionId: 0,
  price: '0',
};

/** The internet packages for the club's wifi. */
class WifiPackages {
  packages: WifiPackage[] = [];
  newIsLoadingPackage = LoadingState.IDLE;
  selectedPackage: WifiPackage | undefined = undefined;
  selectedOption: WifiPackageOption | undefined = NO_OPTION;
  subscriptionMobileNumber: string | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** With the first of its options. */
  selectPackage(chosen: WifiPackage): void {
    this.selectedPackage = chosen;
    this.selectOption(chosen.wifiPackageOption?.[0]);
  }

  selectOption(option: WifiPackageOption | undefined): void {
    this.selectedOption = option;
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
