import { row, ways, widget, type Row, type Writer } from './layout';

/** How full the member's branch is. */
export const occupancy = (): Row => row(9, widget('CLUB_OCCUPANCY_WIDGET'));

/** The ways to the branches and their restaurants. */
export const branchesAndRestaurants = (writer: Writer): Row[] =>
  ways(writer, [
    [['Branches and opening hours', 'الفروع ومواعيد العمل'], 'pin', 'branchesList'],
    [['Restaurants and menus', 'المطاعم وقوائم الطعام'], 'dining', 'restaurantsList'],
  ]);
