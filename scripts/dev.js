// The bundler with fast refresh behind the backend, so that the app finds everything at one address.
const { spawn } = require('node:child_process');

const BUNDLER_PORT = process.env.BUNDLER_PORT ?? '8081';
const children = [
  spawn(process.execPath, [require.resolve('expo/bin/cli'), 'start', '--port', BUNDLER_PORT], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_NO_TELEMETRY: '1' },
  }),
  spawn(process.execPath, ['--watch', '--import', 'tsx', 'backend/main.ts'], {
    stdio: 'inherit',
    env: { ...process.env, BUNDLER_URL: `http://localhost:${BUNDLER_PORT}` },
  }),
];

const stop = () => children.forEach(child => child.kill());
for (const child of children) child.on('exit', stop);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop);
