import { act, fireEvent, render, screen } from '@testing-library/react';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';

import { academyStore, type AcademySubscription } from '../AcademyStore';
import { CarouselComponent } from './CarouselComponent';
import {
  renderAcademies,
  renderAddAcademy,
  renderCarousel,
  renderLogin,
  renderSportsAds,
} from './render';

// The icons come together, a moment after the first of them is shown.
beforeAll(() => act(async () => void render(<images.menuSVG />)));

let opened: [name: string, params: unknown][];
beforeEach(() => {
  opened = [];
  const dispatch = ({ payload }: { payload: { name: string; params: unknown } }) =>
    opened.push([payload.name, payload.params]);
  navigationStore.setRef({ isReady: () => true, dispatch } as never);
  memberStore.isLoggedIn = true;
});

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('without ads there is neither slider nor carousel', () => {
  expect(renderSportsAds([])).toBeFalsy();
  expect(renderCarousel([])).toBeFalsy();
});

test('a card opens its academy, and the family’s place in it where there is one', () => {
  const place = { title: 'Tennis', academy: { academyId: 3 } } as unknown as AcademySubscription;
  const details = { openSchedule: false, source: 'academies_home_card' };
  render(renderAcademies([{ academyId: 1, title: 'Football' }], false));
  render(renderAcademies([place as never], true));
  press('Football');
  expect(academyStore.selectedAcademyId).toEqual({ academyId: 1, isSubscribedTo: false });
  press('Tennis');
  expect(academyStore.selectedAcademyId).toEqual({ academyId: 3, isSubscribedTo: true });
  expect(academyStore.selectedSubscribedAcademy).toEqual(place);
  expect(opened).toEqual([
    ['academyDetails', details],
    ['academyDetails', details],
  ]);
});

test('the other cards lead to the sign-in and to another sport', () => {
  render(renderLogin());
  fireEvent.click(screen.getByRole('button'));
  expect(opened[0][0]).toBe('welcomeScreen');
  render(renderAddAcademy());
  fireEvent.click(screen.getAllByRole('button')[1]);
  expect(academyStore.picker.modalVisibality).toBe(true);
});

test('an article of the carousel opens by its id', () => {
  const onPress = jest.fn();
  const articles = [{ articleId: 12, imageURL: '', title: 'The cup is ours' }];
  render(<CarouselComponent articles={articles} onPress={onPress} />);
  press('The cup is ours');
  expect(onPress).toHaveBeenCalledWith('articleDetails', 12);
});
