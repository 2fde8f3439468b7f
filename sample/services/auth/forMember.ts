import { errorResponse, type ResolverInfo } from '../../service';
import type { Account } from './Account';
import { getSender } from './accounts';

/** A resolver for members only, anonymous ones included. Everybody else gets a 401. */
export const forMember =
  (resolver: (member: Account, info: ResolverInfo) => Promise<Response> | Response) =>
  async (info: ResolverInfo): Promise<Response> => {
    const member = await getSender(info.request);
    return member ? resolver(member, info) : errorResponse(401, 'auth_notSignedIn');
  };
