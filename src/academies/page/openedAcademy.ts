import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { dropAnswers } from '@/core/operation';
import { academyNews } from '@/core/services';

import { academyStore, type AcademyDetails } from '../AcademyStore';
import { academyScheduleStore } from './AcademyScheduleStore';

const chosen = () => ({
  selection: academyStore.selectedAcademyId,
  subscription: academyStore.selectedSubscribedAcademy,
});

/**
 * The academy for which the page was opened last. The store holds the one that was chosen last, maybe
 * for a page above this one.
 */
export function useOpenedAcademy() {
  const { params } = useRoute();
  const [opened, setOpened] = useState(() => ({ params, ...chosen() }));
  if (opened.params === params) return opened;
  const next = { params, ...chosen() };
  setOpened(next);
  return next;
}

/** Lets go of what the academy's page before this one showed, loads the record, then its news. */
export async function openAcademyPage(loadAcademy: () => Promise<void>): Promise<void> {
  const news = academyNews.current;
  // So that the page before it loads all of its own again.
  academyStore.selectedAcademy = undefined;
  if (news) {
    dropAnswers(news, 'isGetArticlesByCategoryIdsLoading');
    news.academyArticles = [];
  }
  academyScheduleStore.resetSchedule();
  await loadAcademy();
  const categoryIds = academyStore.selectedAcademyCategoryIds;
  // No categories would stand for all of them.
  if (categoryIds.length > 0) await news?.getArticlesByCategoryIds('news', categoryIds);
}

/** The page's record, unless another page has loaded its own since. */
export const recordOf = (page: string): AcademyDetails | undefined =>
  academyStore.selectedAcademy?.page === page ? academyStore.selectedAcademy : undefined;

export function closeAcademyPage(page: string): void {
  if (recordOf(page)) academyStore.selectedAcademy = undefined;
}
