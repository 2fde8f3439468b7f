/**
 * The sample services respond only to requests of the app's own page. Where one of their pages
 * opens in a new tab, it is fetched from here and written into the tab.
 */
export function fillOwnTabs(ownOrigins: readonly string[]): void {
  const open = window.open.bind(window);

  window.open = (url = '', target, features) => {
    if (!ownOrigins.includes(new URL(url, window.location.href).origin)) {
      return open(url, target, features);
    }

    const tab = open('', target);

    void fetch(url)
      .then((response) => response.text())
      .then((html) => {
        tab?.document.write(html);
      });

    return tab;
  };
}
