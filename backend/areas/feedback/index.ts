import type { AreaRoutes } from '../../http';
import { chat } from './chat';
import { survey } from './survey';

/** Around the clock, so that whoever tries the app finds the chat open. */
const WORKING_HOURS = { startTime: '00:00', endTime: '23:59' };

export const feedback: AreaRoutes = (services, club) => {
  chat(services, club);
  survey(services, club);

  services.main.get('/chat/working-hours', (_request, response) => {
    response.json({ data: WORKING_HOURS });
  });
};
