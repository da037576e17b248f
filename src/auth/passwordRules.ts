/** The sign-in form takes no shorter password, so none may be chosen. */
export const SHORTEST_PASSWORD = 6;

export interface PasswordRule {
  /** The key of the sentence that explains the rule. */
  text: string;
  isMatch(password: string): boolean;
}

const length: PasswordRule = {
  text: 'PASSWORD_LENGTH_MESSAGE',
  isMatch: password => password.length >= 8,
};
const letter: PasswordRule = {
  text: 'PASSWORD_ALPHA_MESSAGE',
  isMatch: password => /[a-zA-Z]/.test(password),
};
const variety: PasswordRule = {
  text: 'PASSWORD_UNIQUNESS_MESSAGE',
  isMatch: password => new Set(password).size >= 3,
};

/** What makes a good password, in the order in which the forms list it. */
export const PASSWORD_RULES = [length, letter, variety];

export const isConfirmed = (password: string, confirmation: string): boolean =>
  password !== '' && password === confirmation;

/** Both are typed and differ: the moment to say so. */
export const isMismatch = (password: string, confirmation: string): boolean =>
  password !== '' && confirmation !== '' && password !== confirmation;

const isLongEnough = (password: string) => password.length >= SHORTEST_PASSWORD;

/** A new account asks little of its password; the rules are advice there. */
export const canRegisterWith = (password: string, confirmation: string): boolean =>
  isLongEnough(password) && isConfirmed(password, confirmation);

/** A forgotten password is replaced by one with a letter and some variety. */
export const canResetTo = (password: string, confirmation: string): boolean =>
  canRegisterWith(password, confirmation) && letter.isMatch(password) && variety.isMatch(password);

/** A password that is changed has to pass every rule. */
export const canChangeTo = (password: string, confirmation: string): boolean =>
  isConfirmed(password, confirmation) && PASSWORD_RULES.every(({ isMatch }) => isMatch(password));
