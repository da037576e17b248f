import type { Request } from 'express';

import { say, type Text } from '../../http';

interface Coach {
  name: Text;
  phoneNumber: string;
}

const hala: Coach = { name: ['Hala Sobhy', 'هالة صبحي'], phoneNumber: '+20 100 555 0141' };
const tamer: Coach = { name: ['Tamer Galal', 'تامر جلال'], phoneNumber: '+20 100 555 0172' };
const marwan: Coach = { name: ['Marwan Adly', 'مروان عدلي'], phoneNumber: '+20 100 555 0158' };

const SATURDAY: Text = ['Saturday', 'السبت'];
const MONDAY: Text = ['Monday', 'الاثنين'];
const TUESDAY: Text = ['Tuesday', 'الثلاثاء'];
const THURSDAY: Text = ['Thursday', 'الخميس'];

/** The hours at which trainings begin; in summer everybody waits for the shade. */
const classes: {
  name: string;
  supervisor: Coach;
  days: { day: Text; trainings: { coach: Coach; hour: number }[] }[];
}[] = [
  {
    name: 'A',
    supervisor: hala,
    days: [
      {
        day: SATURDAY,
        trainings: [
          { coach: tamer, hour: 10 },
          { coach: marwan, hour: 12 },
        ],
      },
      { day: TUESDAY, trainings: [{ coach: tamer, hour: 16 }] },
    ],
  },
  {
    name: 'B',
    supervisor: tamer,
    days: [
      { day: MONDAY, trainings: [{ coach: marwan, hour: 17 }] },
      { day: THURSDAY, trainings: [{ coach: marwan, hour: 17 }] },
    ],
  },
];

const SUMMER = [5, 6, 7];
const MONTHS_AHEAD = 3;

/** The classes of a month, which counts from 0; nobody plans further than the term. */
export function trainingsIn(request: Request, year: number, month: number) {
  const now = new Date();
  const ahead = (year - now.getFullYear()) * 12 + month - now.getMonth();
  if (!(ahead <= MONTHS_AHEAD)) return [];
  const later = SUMMER.includes(month) ? 2 : 0;
  return classes.map(({ name, supervisor, days }) => ({
    group: {
      groupClass: name,
      days: days.map(({ day, trainings }) => ({
        day: say(request, ...day),
        times: trainings.map(({ coach, hour }) => ({
          coachName: say(request, ...coach.name),
          time: `${hour + later}:00`,
        })),
      })),
    },
    supervisor: {
      name: say(request, ...supervisor.name),
      phoneNumber: supervisor.phoneNumber,
    },
  }));
}
