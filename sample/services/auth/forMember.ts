import { refusal, type Question } from '../../service';
import type { Account } from './Account';
import { getSender } from './accounts';

/** Answers members only, be they without a name. */
export const forMember =
  (answer: (member: Account, question: Question) => Promise<Response> | Response) =>
  async (question: Question): Promise<Response> => {
    const member = await getSender(question.request);
    return member ? answer(member, question) : refusal(401, 'auth_notSignedIn');
  };
