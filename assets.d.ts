/** Pictures that lie with the code: the bundler gives each a number, or an address in the browser. */
declare module '*.png' {
  const picture: number;
  export default picture;
}

/** Rules for the page around the app, of which the code needs nothing. */
declare module '*.css';
