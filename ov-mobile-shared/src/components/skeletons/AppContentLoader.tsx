import { type Drawing, own } from './drawings';
import { Skeleton } from './Skeleton';

type AppContentLoaderProps = { type?: keyof typeof own; numItems?: number | `${number}` };

export function AppContentLoader({ type = 'chat', numItems }: AppContentLoaderProps) {
  return (
    <Skeleton
      drawing={(own as Record<string, Drawing>)[type]}
      count={Number(numItems) || 1}
      testId="Render-Content-Loader"
    />
  );
}
