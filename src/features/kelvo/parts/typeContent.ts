import type { KelvoTypeDescription, RichText } from 'ov-mobile-shared/src/api/records/content';
import { assetUrl } from 'ov-mobile-shared/src/clients/ContentfulClient';

/** What introduces a part of the programme, or the programme itself, and what is said at its end. */
export interface TypeContent {
  name?: string;
  description?: string;
  quote?: string;
  quoteAuthor?: string;
  detailDescription?: string;
  poster?: string;
  video?: string;
  tokenText?: string;
  tokenSubText?: string;
}

/** The first words of each paragraph, with a blank line between them. */
const plainText = (text: RichText | null | undefined) =>
  text?.content?.map(({ content }) => content?.[0]?.value ?? '').join('\n\n');

export const toTypeContent = (fields: KelvoTypeDescription): TypeContent => ({
  name: fields.name,
  description: plainText(fields.description),
  quote: plainText(fields.quote),
  quoteAuthor: fields.quoteAuthor ?? undefined,
  detailDescription: plainText(fields.detailDescription),
  poster: assetUrl(fields.poster),
  video: assetUrl(fields.video),
  tokenText: fields.tokenText ?? undefined,
  tokenSubText: fields.tokenSubText ?? undefined,
});

/** Whether there is all that an introduction shows. */
export const isWhole = ({ description, quote, detailDescription, poster, video }: TypeContent) =>
  [description, quote, detailDescription, poster, video].every((one) => one !== undefined);
