/** What is left of an HTML text after everything unsafe has gone. */
export interface HtmlElement { name: string; attributes: Readonly<Record<string, string>>; children: readonly HtmlNode[] }
export type HtmlNode = string | HtmlElement;
