// What follows it tells a host from the scheme of another app, or the name in a mail address.
const HOST_FIRST = /^\s*[\w-]+(\.[\w-]+)+(?=$|[/?#\s]|:\d)/;

/** The page that an editor means who has written "www.nuvelle.example". */
export const withScheme = (address: string): string =>
  HOST_FIRST.test(address) ? `https://${address.trim()}` : address;
