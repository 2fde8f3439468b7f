/** Gives a file of `content/pictures` or `content/files`, as "pictures/moon.webp". */
export type FileReader = (path: string) => Promise<Response>;

// The page's own server has folders of these names.
let read: FileReader = (path) => fetch(`/sample/${path}`);

export const ownFile: FileReader = (path) => read(path);

/** Outside a page somebody else has to find them. */
export const readFilesBy = (reader: FileReader): void => {
  read = reader;
};
