export interface Account {
  id: string;
  /** The number by which older services know her. */
  legacyId: number;
  email?: string;
  /** The hash of what only she knows: her password, or the id of an anonymous account. */
  secret: string;
  anonymous?: boolean;
  /** An administrator still has to approve it. */
  isPending?: boolean;
  profile: {
    appRole: 'user' | 'admin';
    nick?: string;
    firstName?: string;
    lastName?: string;
    name?: string;
    image?: string;
    [field: string]: unknown;
  };
  /** The code that was sent to her for a new password. */
  code?: string;
}
