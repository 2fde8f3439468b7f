import { Caption, Divider, SimpleHtml } from '@mavlin/ui';
import { hasText } from '../services/hasText';

/** A text of a details page under its title; neither when there is nothing to read. */
export const HtmlSection = ({ title, html }: { title: string; html?: string | null }) =>
  hasText(html) && (
    <>
      <Divider styleName="section-header">
        <Caption>{title}</Caption>
      </Divider>
      <SimpleHtml body={html} />
    </>
  );
