const toBase64 = (text: string): string =>
  btoa(String.fromCharCode(...new TextEncoder().encode(text)));

/** The value of the Authorization header, for each way to sign in. */
export const credentials = {
  // The service distinguishes capitals in an e-mail address, which users don't.
  email: (email: string, password: string) =>
    `Basic ${toBase64(`${email.toLowerCase()}:${password}`)}`,
  anonymous: (anonymousId: string) => `anonymous ${anonymousId}`,
  apple: (idToken: string) => `apple ${idToken}`,
  facebook: (accessToken: string) => `facebook ${accessToken}`,
};
