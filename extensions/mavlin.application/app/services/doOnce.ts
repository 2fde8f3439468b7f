import { isRefusal, OutcomeUnknown } from './failures';

interface OneTimeAction<Result> {
  send: () => Promise<Result>;
  /** Asks how things stand now. Gives nothing, or `false`, when it was not done after all. */
  findResult: () => Promise<Result | undefined>;
}

/**
 * For what must not be done twice, such as spending points: when only the answer gets lost, what
 * was done counts as done.
 */
export async function doOnce<Result>({ send, findResult }: OneTimeAction<Result>): Promise<Result> {
  try {
    return await send();
  } catch (failure) {
    const result = await findResult().catch(() => {
      throw isRefusal(failure)
        ? failure
        : new OutcomeUnknown('It may be done.', { cause: failure });
    });

    if (!result) throw failure;

    return result;
  }
}
