import { Share } from 'react-native';

export interface SharedText {
  title: string;
  message: string;
  /** Of the sheet, where it has one. */
  dialogTitle?: string;
}

/** Opens the share sheet. Done when it closes, whatever the member chose. */
export async function shareText({ dialogTitle, ...content }: SharedText): Promise<void> {
  await Share.share(content, { dialogTitle });
}
