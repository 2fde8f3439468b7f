import { isRefusal, UnknownOutcomeError } from './failures';

interface OneTimeAction<Result> {
  send: () => Promise<Result>;
  /**
   * Finds out after a failure whether `send` has taken effect. Resolves to its result, or to
   * undefined or false if not. A refusal may mean that it was done before: check `failure` to skip
   * the look-up where it can't.
   */
  findResult: (failure: unknown) => Promise<Result | undefined>;
}

/**
 * For a request that must not be done twice, such as spending points. When only the response gets
 * lost, or a proxy responds in place of the service, it still counts as done. Rejects with
 * `UnknownOutcomeError` when nobody can tell.
 */
export async function doOnce<Result>({ send, findResult }: OneTimeAction<Result>): Promise<Result> {
  try {
    return await send();
  } catch (failure) {
    const result = await findResult(failure).catch(() => {
      throw isRefusal(failure)
        ? failure
        : new UnknownOutcomeError('It may be done.', { cause: failure });
    });

    if (!result) throw failure;

    return result;
  }
}
