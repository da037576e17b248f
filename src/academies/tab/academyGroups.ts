import { inLanguage } from '@/core/texts';

import type { AcademySubscription } from '../AcademyStore';

export interface SubscriptionEntry {
  subscriptionId: number;
  membershipId: string;
  name: string;
  image?: string;
  academyId: number | string;
  /** The whole record, which the academy's page works with. */
  academy: AcademySubscription;
}

export interface AcademyGroup {
  title?: string;
  academyImage?: string;
  subscriptions: SubscriptionEntry[];
}

/** The subscriptions by academy, in the order in which the academies first come up. */
export function mapAcademySubscriptions(records: AcademySubscription[]): AcademyGroup[] {
  const groups = new Map<string, AcademyGroup>();
  for (const record of records) {
    const { academyId, title, detailsPageBackgroundImageURL } = record.academy;
    const key = String(academyId);
    const group = groups.get(key) ?? {
      title,
      academyImage: detailsPageBackgroundImageURL,
      subscriptions: [],
    };
    groups.set(key, group);
    group.subscriptions.push({
      subscriptionId: record.academySubscriptionId,
      membershipId: record.familyMemberMembershipId,
      name: inLanguage(record.name, record.nameSecondLanguage),
      image: record.image,
      academyId,
      academy: record,
    });
  }
  return [...groups.values()];
}
