// Mauritius has nearly all of Egypt's screens, so both directions are seen without a third run.
import './arabic';

import { testRoutes } from './routes';

testRoutes({ member: 'TVQ3001_1', country: 'MU' });
