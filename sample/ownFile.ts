/** Gives a file of `content/pictures` or `content/files`, as "pictures/moon.webp". */
export type FileReader = (path: string) => Promise<Response>;

// The server of the page has folders of these names.
let read: FileReader = (path) => fetch(`/sample/${path}`);

export const ownFile: FileReader = (path) => read(path);

/** Outside a browser they are read in another way, as from the disk. */
export const readFilesBy = (reader: FileReader): void => {
  read = reader;
};
