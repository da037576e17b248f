import { testRoutes } from './routes';

testRoutes({ member: 'TVQ3001_1', country: 'MU' });
