/**
 * A page that opens in a tab of its own is out of reach for the services. Theirs are fetched from
 * here and written into the tab.
 */
export function fillOwnTabs(own: readonly string[]): void {
  const open = window.open.bind(window);

  window.open = (address = '', target, features) => {
    if (!own.includes(new URL(address, window.location.href).origin)) {
      return open(address, target, features);
    }

    const tab = open('', target);

    void fetch(address)
      .then((answer) => answer.text())
      .then((html) => {
        tab?.document.write(html);
      });

    return tab;
  };
}
