import type { Id } from './common.ts';

/**
 * What a field of an entry refers to. It travels as a bare link; the app's content client puts the record in its place.
 * Where there is none, the link stays without `fields`, and the app skips it.
 */
export interface Linked<Fields> {
  sys: { id: Id; type?: string; linkType?: 'Entry' | 'Asset' };
  fields?: Fields;
}
export interface Entry<Fields> extends Linked<Fields> {
  fields: Fields;
}
/** The address has no scheme: "//host/path". */
export type Asset = Linked<{ title?: string; file: { url: string; contentType: string } }>;

export interface RichText {
  nodeType: string;
  data: { uri?: string; target?: Linked<unknown> };
  content?: RichText[];
  value?: string;
  marks?: { type: string }[];
}

export interface Category {
  name: string;
  slug: string;
  displayImage?: Asset;
  topics?: Linked<Topic>[];
}
export interface Topic {
  name: string;
  slug: string;
  description?: RichText;
  icon?: Asset;
  coverImage?: Asset;
  educationOrder?: Linked<Article>[];
}
export interface Article {
  title: string;
  slug: string;
  description?: string;
  contentLengthduration?: string;
  content?: RichText;
  titleImage?: Asset;
  /** May be a video, which counts as no audio. */
  contentAudio?: Asset;
  authorName?: string;
  authorOrganization?: string;
  authorImage?: Asset;
  branchLink?: string;
  branchLinkImage?: Asset;
}
export interface KelvoTypeDescription {
  name: string;
  description?: RichText;
  quote?: RichText;
  quoteAuthor?: string;
  detailDescription?: RichText;
  tokenText?: string;
  tokenSubText?: string;
  poster?: Asset;
  video?: Asset;
  isKelvoHome?: boolean;
}
export interface ProviderBackstory {
  providerId: Id;
  backstory?: string;
}

/** The content service's types of entries, by their ids. */
export interface ContentTypes {
  category: Category;
  topics: Topic;
  educationalContent: Article;
  kelvoTypes: KelvoTypeDescription;
  providerDetails: ProviderBackstory;
}

export interface ContentQuery<Type extends keyof ContentTypes> {
  content_type: Type;
  'sys.id'?: Id;
  'fields.providerId'?: Id;
  query?: string;
  skip?: number;
  limit?: number;
  /** How many levels of links come along. */
  include?: number;
}
export interface EntryCollection<Type extends keyof ContentTypes> {
  total: number;
  skip?: number;
  limit?: number;
  items: Entry<ContentTypes[Type]>[];
  includes?: { Entry?: Linked<unknown>[]; Asset?: Linked<unknown>[] };
}
