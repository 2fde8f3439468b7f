export const setPageLanguage = (locale: string): void => {
  document.documentElement.lang = locale;
};
