/** What `POST /s` of the local back end takes; it answers `{url}`, a page that shows what is shared. */
export interface ShareRequest {
  identifier: string;
  /** The options of the universal object. */
  options?: {
    locallyIndex?: boolean;
    title?: string;
    contentDescription?: string;
    contentMetadata?: { customMetadata?: Record<string, string | undefined> };
  };
  linkProperties: { feature: string; channel?: string };
  controlParams: { $content_type: string; $desktop_url?: string };
}
