import { redirect, row, widget, type Row, type Writer } from './layout';

/** How full the member's branch is. */
export const occupancy = (): Row => row(9, widget('CLUB_OCCUPANCY_WIDGET'));

/** The ways to the branches and their restaurants. */
export const branchesAndRestaurants = ({ say, icon }: Writer): Row[] =>
  (
    [
      ['pin', say('Branches and opening hours', 'الفروع ومواعيد العمل'), 'branchesList'],
      ['dining', say('Restaurants and menus', 'المطاعم وقوائم الطعام'), 'restaurantsList'],
    ] as const
  ).map(([name, subTitle, route]) =>
    row(
      4,
      widget('TAB_WIDGET', {
        subTitle,
        imageURL: icon(name),
        isImageArrow: true,
        ...redirect(route),
      }),
    ),
  );
