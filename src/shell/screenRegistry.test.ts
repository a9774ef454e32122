import * as routes from '@/navigation/routes';
import { loaders } from './screenRegistry';

test('every route has its screen, and every screen a route', () => {
  const tables = Object.values(routes).filter((table) => Array.isArray(table)) as routes.Route[][];
  const routed = tables.flat().map(({ name, component = name }) => component);

  expect(Object.keys(loaders).sort()).toEqual([...new Set(routed)].sort());
});
