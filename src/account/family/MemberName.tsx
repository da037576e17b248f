import { Languages } from '@/core/enums';
import { useLanguage } from '@/core/hooks';

import type { MemberView } from './MemberDataStore';

/** The member's name in the language of the app. */
export function MemberName({
  member: { memberName, memberNameEn },
}: {
  member: Pick<MemberView, 'memberName' | 'memberNameEn'>;
}) {
  const { language } = useLanguage();
  return language === Languages.AR ? memberName : memberNameEn;
}
