import type { Id } from './common.ts';

/**
 * What a field of an entry refers to. It travels as a bare link; the app's content client puts the record in its place.
 * Where there is none, the link stays without `fields`, and the app skips it.
 */
export interface Linked<Fields> {
  sys: { id: Id; type?: string | null; linkType?: 'Entry' | 'Asset' | null };
  fields?: Fields;
}
export interface Entry<Fields> extends Linked<Fields> {
  fields: Fields;
}
/** A record can stand there before its file does. The address has no scheme: "//host/path". */
export type Asset = Linked<{ title?: string | null; file?: { url: string; contentType: string } | null }>;

export interface RichText {
  nodeType: string;
  data: { uri?: string | null; target?: Linked<unknown> | null };
  content?: RichText[] | null;
  value?: string | null;
  marks?: { type: string }[] | null;
}

export interface Category {
  name: string;
  slug: string;
  displayImage?: Asset | null;
  topics?: Linked<Topic>[] | null;
}
export interface Topic {
  name: string;
  slug: string;
  description?: RichText | null;
  icon?: Asset | null;
  coverImage?: Asset | null;
  educationOrder?: Linked<Article>[] | null;
}
export interface Article {
  title: string;
  slug: string;
  description?: string | null;
  contentLengthduration?: string | null;
  content?: RichText | null;
  titleImage?: Asset | null;
  /** May be a video, which counts as no audio. */
  contentAudio?: Asset | null;
  authorName?: string | null;
  authorOrganization?: string | null;
  authorImage?: Asset | null;
  branchLink?: string | null;
  branchLinkImage?: Asset | null;
}
export interface KelvoTypeDescription {
  name: string;
  description?: RichText | null;
  quote?: RichText | null;
  quoteAuthor?: string | null;
  detailDescription?: RichText | null;
  tokenText?: string | null;
  tokenSubText?: string | null;
  poster?: Asset | null;
  video?: Asset | null;
  isKelvoHome?: boolean | null;
}
export interface ProviderBackstory {
  providerId: Id;
  backstory?: string | null;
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
  skip?: number | null;
  limit?: number | null;
  items: Entry<ContentTypes[Type]>[];
  includes?: { Entry?: Linked<unknown>[] | null; Asset?: Linked<unknown>[] | null } | null;
}
