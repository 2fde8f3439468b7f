/**
 * Pictures that lie with the code: the bundler gives each a number, or an address in the browser.
 */
declare module '*.png' {
  const picture: number;
  export default picture;
}

/** The browser's build adds it to the page. */
declare module '*.css';
