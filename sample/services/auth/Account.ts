export interface Account {
  id: string;
  /** The number by which older services know her. */
  legacyId: number;
  email?: string;
  /** The hash of what only she knows: her password, or the id of an anonymous account. */
  secret: string;
  anonymous?: boolean;
  /** Nobody has approved it yet. */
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
  /** Has been sent to her, to set a new password with. */
  code?: string;
}
