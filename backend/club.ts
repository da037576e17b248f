import { randomUUID } from 'node:crypto';

import { createLeads, createPeople, type Lead, type Person } from './people';

type TokenKind = 'access' | 'refresh' | 'lead' | 'service';

interface Token {
  kind: TokenKind;
  /** The membership id, the lead's phone number or the service's name. */
  owner: string;
  expired: boolean;
  uses: number;
}

/** For how many requests the app's own sign-ins to the services hold while the club answers barely. */
const SERVICE_TOKEN_USES = 3;

/**
 * What the club remembers while the backend runs. An area keeps its own state in `part`, made at
 * first use, so that it needs no entry here.
 */
export class Club {
  /** The services answer with no more than they have promised, and let the app's sign-ins expire. */
  answersBarely = false;
  people: Person[] = createPeople();
  leads: Lead[] = createLeads();
  readonly tokens = new Map<string, Token>();
  private readonly parts = new Map<() => unknown, unknown>();

  /** The state that `create` makes, the same one for every caller until the club starts afresh. */
  part<T>(create: () => T): T {
    if (!this.parts.has(create)) this.parts.set(create, create());
    return this.parts.get(create) as T;
  }

  person(membershipId: string): Person | undefined {
    return this.people.find(person => person.membershipId === membershipId);
  }

  family(person: Person): Person[] {
    const [membership] = person.membershipId.split('_');
    return this.people.filter(({ membershipId }) => membershipId.startsWith(`${membership}_`));
  }

  issueToken(kind: TokenKind, owner: string): string {
    const token = `${kind}-${randomUUID()}`;
    this.tokens.set(token, { kind, owner, expired: false, uses: 0 });
    return token;
  }

  /** Sign-in's answer: both tokens of a member. */
  signIn(person: Person) {
    return {
      accessToken: this.issueToken('access', person.membershipId),
      refreshToken: this.issueToken('refresh', person.membershipId),
    };
  }

  ownerOf(kind: TokenKind, token: string | undefined): string | undefined {
    const known = token ? this.tokens.get(token) : undefined;
    if (known?.kind !== kind || known.expired) return undefined;
    known.uses += 1;
    known.expired = this.answersBarely && kind === 'service' && known.uses >= SERVICE_TOKEN_USES;
    return known.owner;
  }

  /** Makes every token of a kind unusable, for one owner or for all. */
  expireTokens(kind: TokenKind, owner?: string): void {
    for (const token of this.tokens.values()) {
      if (token.kind === kind && (!owner || token.owner === owner)) token.expired = true;
    }
  }
}
