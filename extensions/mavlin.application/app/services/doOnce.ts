import { isRefusal, OutcomeUnknown } from './failures';

interface OneTimeAction<Result> {
  send: () => Promise<Result>;
  /**
   * Asks how things stand now. Gives nothing, or `false`, when it was not done after all. A refusal
   * may have come because it was done before; where it can't, that needs no question.
   */
  findResult: (failure: unknown) => Promise<Result | undefined>;
}

/**
 * For what must not be done twice, such as spending points, or be told as failed when it wasn't:
 * when only the answer gets lost, or something on the way answers in place of the service, what was
 * done counts as done.
 */
export async function doOnce<Result>({ send, findResult }: OneTimeAction<Result>): Promise<Result> {
  try {
    return await send();
  } catch (failure) {
    const result = await findResult(failure).catch(() => {
      throw isRefusal(failure)
        ? failure
        : new OutcomeUnknown('It may be done.', { cause: failure });
    });

    if (!result) throw failure;

    return result;
  }
}
