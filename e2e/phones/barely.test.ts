import { testRoutes } from './routes';

testRoutes({ member: '1001_1', barely: true });
