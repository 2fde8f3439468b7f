import type { Middleware, UnknownAction } from 'redux';
import type { VorsaMeta } from './actions';
import {
  isRequestAction,
  REQUEST,
  type FailureAction,
  type RequestAction,
  type RequestDescription,
  type SuccessAction,
} from './requestAction';
import { sendRequest, type ServiceResponse } from './sendRequest';

/**
 * Sends the request of a request action, and passes on an action when it is sent, succeeds or
 * fails. The dispatch returns a promise, which resolves to the success action or rejects with the
 * failure action.
 */
export const requestMiddleware: Middleware = () => (next) => (action) =>
  isRequestAction(action) ? run(action, next) : next(action);

async function run(
  action: RequestAction,
  next: (action: unknown) => unknown,
): Promise<SuccessAction | undefined> {
  const request = action[REQUEST];
  if (!request) return undefined;

  const [requested, succeeded, failed] = action.types.map(toAction);

  const pass = <A extends UnknownAction>(passed: A): A => {
    next(passed);
    return passed;
  };

  pass({ ...requested! });

  let serviceResponse: ServiceResponse;
  try {
    serviceResponse = await sendRequest(request);
  } catch (error) {
    const payload = { message: error instanceof Error ? error.message : String(error) };
    // The request action is repeated with the error, by which the app can tell the user that there
    // is no network.
    pass({ ...requested!, error: true, payload });
    throw pass(failure(failed!, request, payload));
  }

  const { status, headers, body, ok, isUnreadable } = serviceResponse;
  const response = { status, headers };
  if (ok && !isUnreadable) {
    return pass({
      ...succeeded!,
      payload: body,
      meta: { ...succeeded!.meta, endpoint: request.endpoint, response },
    });
  }

  const url = withoutQuery(request.endpoint);
  const message = ok ? `The response of ${url} is not JSON.` : `${url} responds with ${status}.`;
  if (ok) console.warn(message);
  throw pass(failure(failed!, request, { status, response: body, message }, response));
}

interface PartialAction extends UnknownAction {
  meta?: VorsaMeta;
}

const toAction = (template: RequestAction['types'][number]): PartialAction =>
  typeof template === 'string' ? { type: template } : { ...template };

const failure = (
  action: PartialAction,
  { endpoint }: RequestDescription,
  payload: FailureAction['payload'],
  response?: VorsaMeta['response'],
): FailureAction => ({
  ...action,
  error: true,
  payload,
  meta: { ...action.meta, endpoint, ...(response && { response }) },
});

// The query may contain secrets, which must not be logged.
const withoutQuery = (endpoint: string): string => endpoint.replace(/[?#].*$/s, '');
