import { Caption, Divider, SimpleHtml } from '@mavlin/ui';

/** Editors leave behind elements without a text, and letters without a width. */
const isEmpty = (html: string): boolean =>
  !html.replace(/<[^>]*>|[\u200B-\u200D\uFEFF]/g, '').trim();

/** A text of a details page under its title; neither when there is nothing to read. */
export function HtmlSection({ title, html }: { title: string; html?: string | null }) {
  // What was imported may be anything.
  if (typeof html !== 'string' || isEmpty(html)) return null;
  return (
    <>
      <Divider styleName="section-header">
        <Caption>{title}</Caption>
      </Divider>
      <SimpleHtml body={html} />
    </>
  );
}
