const toBase64 = (text: string): string =>
  btoa(String.fromCharCode(...new TextEncoder().encode(text)));

/** How somebody proves who she is: the value of an Authorization header. */
export const credentials = {
  // The service minds capitals, who types her address does not.
  email: (email: string, password: string) =>
    `Basic ${toBase64(`${email.toLowerCase()}:${password}`)}`,
  anonymous: (anonymousId: string) => `anonymous ${anonymousId}`,
  apple: (idToken: string) => `apple ${idToken}`,
  facebook: (accessToken: string) => `facebook ${accessToken}`,
};
