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
 * Sends what an action describes, tells the store of it, and answers with a promise of the success
 * or failure action.
 */
export const requestMiddleware: Middleware = () => (next) => (action) =>
  isRequestAction(action) ? run(action, next) : next(action);

async function run(
  action: RequestAction,
  next: (action: unknown) => unknown,
): Promise<SuccessAction | undefined> {
  const request = action[REQUEST];
  if (!request) return undefined;
  const [requested, succeeded, failed] = action.types.map(beginningOf);

  const tell = <A extends UnknownAction>(told: A): A => {
    next(told);
    return told;
  };

  tell({ ...requested! });

  let answer: ServiceResponse;
  try {
    answer = await sendRequest(request);
  } catch (error) {
    const payload = { message: error instanceof Error ? error.message : String(error) };
    // The second request action says that the first could not be sent: the user is told of a
    // missing network by it.
    tell({ ...requested!, error: true, payload });
    throw tell(failure(failed!, request, payload));
  }

  const { status, headers, body, ok, isUnreadable } = answer;
  const response = { status, headers };
  if (ok && !isUnreadable) {
    return tell({
      ...succeeded!,
      payload: body,
      meta: { ...succeeded!.meta, endpoint: request.endpoint, response },
    });
  }

  const message = ok
    ? `The answer of ${withoutQuery(request.endpoint)} is no JSON.`
    : `${withoutQuery(request.endpoint)} answers ${status}.`;
  if (ok) console.warn(message);
  throw tell(failure(failed!, request, { status, response: body, message }, response));
}

interface Beginning extends UnknownAction {
  meta?: VorsaMeta;
}

const beginningOf = (outcome: RequestAction['types'][number]): Beginning =>
  typeof outcome === 'string' ? { type: outcome } : { ...outcome };

const failure = (
  action: Beginning,
  { endpoint }: RequestDescription,
  payload: FailureAction['payload'],
  response?: VorsaMeta['response'],
): FailureAction => ({
  ...action,
  error: true,
  payload,
  meta: { ...action.meta, endpoint, ...(response && { response }) },
});

// A query may hold what the log should not.
const withoutQuery = (endpoint: string): string => endpoint.replace(/[?#].*$/s, '');
