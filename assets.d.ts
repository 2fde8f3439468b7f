/** An imported picture: a number on phones, and an object with its URL and size in the browser. */
declare module '*.png' {
  const picture: number;
  export default picture;
}

/** The browser build adds imported styles to the page. */
declare module '*.css';
