import { testRoutes } from './routes';

testRoutes({ member: 'KEN2001_1', country: 'KE' });
