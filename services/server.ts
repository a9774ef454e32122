import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { accountApi } from './api/account';
import { appointmentsApi } from './api/appointments';
import { checkInApi } from './api/checkIn';
import { clientApi } from './api/client';
import { documentsApi, webDocuments } from './api/documents';
import { functionsApi } from './api/functions';
import { guestCodesApi } from './api/guestCodes';
import { historyApi } from './api/history';
import { hospitalApi } from './api/hospital';
import { mapsApi } from './api/maps';
import { patientApi } from './api/patient';
import { plansApi } from './api/plans';
import { schedulerApi } from './api/scheduler';
import { securityApi } from './api/security';
import { slotsApi } from './api/slots';
import { testingApi } from './api/testing';
import { identityApi, virtualCareApi } from './api/virtualCare';
import { webSite } from './api/webSite';
import { speakDialect } from './dialect';
import { mount, plainPath } from './endpoint';
import { allowBrowsers, logRequests, obeySwitches } from './gateway';
import { createState } from './state';

/** All services on one server, each under its own prefix. */
export function createServer() {
  const state = createState();
  const app = new Hono({ getPath: plainPath });
  app.use(allowBrowsers, logRequests(state), obeySwitches(state), speakDialect(state));

  mount(app, '/api', {
    ...securityApi(state),
    ...clientApi(state),
    ...accountApi(state),
    ...patientApi(state),
    ...plansApi(state),
    ...hospitalApi(state),
    ...schedulerApi,
    ...slotsApi(state),
    ...appointmentsApi(state),
    ...guestCodesApi(state),
    ...historyApi(state),
    ...documentsApi(state),
  });
  mount(app, '/svx', checkInApi(state));
  mount(app, '/vcare', virtualCareApi(state));
  mount(app, '/identity', identityApi);
  mount(app, '/functions', functionsApi(state));
  mount(app, '/maps', mapsApi);
  mount(app, '/testing', testingApi(state));
  mount(app, '', { ...webSite(state), ...webDocuments(state) });

  app.notFound((c) => c.json({ Message: `Nothing answers ${c.req.method} ${c.req.path}.` }, 404));
  app.onError((error, c) => {
    const isUnreadable = error instanceof SyntaxError;
    const status = error instanceof HTTPException ? error.status : isUnreadable ? 400 : 500;
    if (status === 500) console.error(error);
    return c.json({ Message: error.message }, status);
  });
  return app;
}
