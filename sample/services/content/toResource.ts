import type { Item } from '../../content';
import { addressOf } from '../../hosts';

interface Reference { type: string; id: string }
interface Resource extends Reference { attributes: Record<string, never>; relationships: Record<string, { data: Reference | Reference[] }> }
interface Picture extends Reference { attributes: { url: string } }

const PICTURES = 'mavlin.core.image-attachments';
/** What the content files name by its id or file, and the service sends as a record of its own. */
const REFERENCES: Readonly<Record<string, string>> = {
  image: PICTURES, image1: PICTURES, image2: PICTURES, image3: PICTURES, image4: PICTURES, image5: PICTURES, gallery: PICTURES,
  categories: 'mavlin.core.categories', relatedArticles: 'mavlin.news.articles',
};

/** An item as the service sends it, with the pictures that belong to it. */
export function toResource(type: string, { id, ...fields }: Item): { resource: Resource; included: Picture[] } {
  const resource: Resource = { type, id, attributes: {}, relationships: {} };
  const included: Picture[] = [];
  for (const [name, value] of Object.entries(fields) as [string, never][]) {
    const target = REFERENCES[name];
    if (!target) {
      resource.attributes[name] = value;
      continue;
    }
    const references = [value].flat().map((one: string) => ({ type: target, id: one }));
    resource.relationships[name] = { data: Array.isArray(value) ? references : references[0]! };
    if (target === PICTURES) included.push(...references.map((one) => ({ ...one, attributes: { url: `${addressOf('media')}/${one.id}` } })));
  }
  return { resource, included };
}
