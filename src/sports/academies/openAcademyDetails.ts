import { ScreenNames } from '@/core/analytics';
import { navigationStore } from '@/core/navigation';
import { academies } from '@/core/services';

/** Opens the page that tells everybody about an academy, by its number in the club's catalogue. */
export async function openAcademyDetails(sportGroupId: string | number): Promise<void> {
  await academies.current?.setCurrentAcademy({
    academyId: sportGroupId,
    isSubscribedTo: false,
    dataSource: 'tvk',
  });
  navigationStore.openRoute('academyDetails', { source: ScreenNames.SRS_Screen });
}
