import { branches } from '../../branches';
import type { Club } from '../../club';
import type { Person } from '../../people';
import { guestStories, memberStories, type Details, type Story } from './stories';

type Country = Person['country'];

export interface Notice {
  notificationId: number;
  createdAt: string;
  seen: boolean;
  country: Country;
  story: Story;
  details: Details;
}

interface Inbox {
  notices: Notice[];
  /** Older ones don't count as unseen any more. */
  countedFrom: string;
}

const HOUR = 60 * 60 * 1000;
/** The newest ones, in hours; before them there was one every few hours, for years. */
const AGES = [0.4, 3, 9, 26, 31, 52, 75, 100, 150, 199];
const INTERVAL = 11;

const MEMBER_NOTICES = 3000;
const GUEST_NOTICES = 60;
const UNSEEN = 4;

function write(stories: Story[], country: Country, index: number, firstId: number): Notice {
  const places = branches.filter(branch => branch.country === country);
  const age = AGES[index] ?? 200 + (index - AGES.length) * INTERVAL;
  return {
    notificationId: firstId - index,
    createdAt: new Date(Date.now() - age * HOUR).toISOString(),
    seen: index >= UNSEEN,
    country,
    story: stories[index % stories.length],
    details: {
      branch: places[index % places.length],
      points: 25 * (1 + (index % 9)),
    },
  };
}

const archive = (stories: Story[], country: Country, length: number, firstId: number): Notice[] =>
  Array.from({ length }, (_, index) => write(stories, country, index, firstId));

const createPublicNotices = () =>
  (['EG', 'KE', 'MU'] as const).flatMap((country, index) =>
    archive(guestStories[country], country, GUEST_NOTICES, 1000 * (index + 1)),
  );

const createInboxes = () => new Map<string, Inbox>();

/** What the club tells everybody, the newest first within a country. */
export const publicNotices = (club: Club): Notice[] => club.part(createPublicNotices);

export function inboxOf(club: Club, { membershipId, userId, country }: Person): Inbox {
  const inboxes = club.part(createInboxes);
  const known = inboxes.get(membershipId);
  if (known) return known;
  const notices = archive(memberStories[country], country, MEMBER_NOTICES, userId * 10_000);
  const inbox = { notices, countedFrom: '' };
  inboxes.set(membershipId, inbox);
  return inbox;
}

export function countUnseen(club: Club, person: Person): number {
  const { notices, countedFrom } = inboxOf(club, person);
  return notices.filter(({ seen, createdAt }) => !seen && createdAt > countedFrom).length;
}

/** Writes something new to a member. */
export function notify(club: Club, person: Person, story: Story): Notice {
  const { notices } = inboxOf(club, person);
  const notice = {
    ...write([story], person.country, 0, notices[0].notificationId + 1),
    createdAt: new Date().toISOString(),
  };
  notices.unshift(notice);
  return notice;
}
