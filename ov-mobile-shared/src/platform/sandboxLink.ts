import type { ShareRequest } from '../api/records';
import { sandboxAddress } from './sandboxAddress';
import { send } from './transport';

/** The local back end keeps a page for each link that shows what was shared. */
export async function createSandboxLink(request: ShareRequest): Promise<string> {
  const answer = await send({
    url: `${sandboxAddress}/s`,
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(request),
    timeout: 30_000,
  });
  if (answer?.status !== 200) throw new Error('No link could be made');
  return (JSON.parse(answer.text) as { url: string }).url;
}
