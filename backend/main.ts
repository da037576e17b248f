import { appSource } from './app';
import { CODE, PASSWORD } from './people';
import { startBackend } from './server';

const port = Number(process.env.PORT ?? 8080);

const SIGN_INS: [who: string, how: string][] = [
  ['Main member, Egypt', '1001, sequence 1'],
  ['Family member', '1001, sequence 2'],
  ['Limited access, 12 days left', '1002, sequence 1'],
  ['Suspended', '1003, sequence 1'],
  ['Due for renewal', '1004, sequence 1'],
  ['Not yet registered', '1005, sequence 1'],
  ['The same, and due for renewal', '1006, sequence 1; has two children'],
  ['Main member, Kenya', '2001, sequence 1; choose Kenya first'],
  ['Main member, Mauritius', '3001, sequence 1; choose Mauritius first'],
  ['Not a member, but known', `phone 01000000001, code ${CODE.slice(0, 4)}`],
];

startBackend({ port, app: appSource() }).then(
  ({ url }) => {
    console.log(`\n  The app runs at ${url}\n`);
    for (const [who, how] of SIGN_INS) console.log(`  ${who.padEnd(32)}${how}`);
    console.log(
      `\n  Password ${PASSWORD}, codes by text message ${CODE}, or ${CODE.slice(0, 4)} for four digits\n`,
    );
  },
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is in use: stop what runs there, or choose another with PORT=8090.`
        : `The backend could not start: ${error.message}`,
    );
    process.exit(1);
  },
);
