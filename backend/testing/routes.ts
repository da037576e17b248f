import { areas } from '../areas';
import { Club } from '../club';
import { createServices } from '../http';

/** Every route of the club's services, such as "main PUT /auth/password". */
export function serviceRoutes(): string[] {
  const services = createServices();
  for (const area of areas) area(services, () => new Club());
  // Whole pages, files and the outside chat aren't the club's answers.
  const { pages, content, chat, ...answering } = services;
  const routes = Object.entries(answering).flatMap(([service, { stack }]) =>
    stack.flatMap(({ route }) =>
      (route?.stack ?? []).map(
        ({ method }) => `${service} ${method.toUpperCase()} ${String(route?.path)}`,
      ),
    ),
  );
  return [...new Set(routes)];
}
