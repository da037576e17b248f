/** The tabs of the bottom bar to which a feature returns the member (`resetToTab`). */
export const TABS = {
  HOME: 'Home',
  CLUBS: 'Clubs',
  OFFERS: 'Offers',
  CALENDAR: 'Calendar',
  NOTIFICATIONS: 'Notifications',
  MENU: 'Menu',
  Store: 'Store',
  SPORTS: 'SrsNewHomeScreen',
  kenyaPointsMain: 'kenyaPointsMain',
} as const;
