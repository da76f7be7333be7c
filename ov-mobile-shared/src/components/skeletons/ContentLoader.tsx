import { type Drawing, shared } from './drawings';
import { Skeleton } from './Skeleton';

export type ContentLoaderType = keyof typeof shared;

type ContentLoaderProps = { type?: ContentLoaderType; numItems?: number | `${number}` };

export function ContentLoader({ type = 'chat', numItems }: ContentLoaderProps) {
  return <Skeleton drawing={(shared as Record<string, Drawing>)[type]} count={Number(numItems) || 1} />;
}
