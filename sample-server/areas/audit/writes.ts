import { createMiddleware } from 'hono/factory';
import { routePath } from 'hono/route';
import { body, type Env } from '../../http';
import { organizationState } from '../../world';
import { actions } from './actions';
import { audit } from './state';

/** What is sent again with its key is answered again, and is no second event. */
const knownRequestsOf = organizationState<Record<string, true>>(() => ({}));

/** Leaves an entry for every write that `actions` names. */
export const logWrites = createMiddleware<Env>(async (call, next) => {
  await next();
  const action = actions[`${call.req.method} ${routePath(call).replace('/api/v1', '')}`];
  if (!action || !call.res.ok) return;
  const [world, user] = [call.get('world'), call.get('user')];
  const { request_key, request_id, reference } = await body(call);
  const key = request_key ?? request_id ?? reference;
  const request = `${user.id} ${action} ${key}`;
  const known = knownRequestsOf(world);
  if (known[request]) return;
  if (key) known[request] = true;
  const answer = await call.res
    .clone()
    .json()
    .catch(() => null);
  const { id = answer?.id, ...detail } = call.req.param() as Record<string, string>;
  audit(world, user, action, id, detail);
});
