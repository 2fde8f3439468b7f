const HOST_FIRST = /^\s*[\w-]+(\.[\w-]+)+/;

/** The page that an editor means who has written "www.nuvelle.example". */
export const withScheme = (address: string): string =>
  HOST_FIRST.test(address) ? `https://${address.trim()}` : address;
