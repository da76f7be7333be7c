/** The app's own pictures by name. They are files beside the code, fetched when one is first shown. */
export const pictures = {
  quibly: require('../../assets/quibly/quibly.svg'),
  'quibly-head': require('../../assets/quibly/quibly-head.svg'),

  // sign-up
  welcome: require('../../assets/images/welcome.svg'),
  lock: require('../../assets/images/lock.svg'),
  'new-Location-icon': require('../../assets/images/map-pin.svg'),
  'new-Link-Sent-icon2': require('../../assets/images/envelope-link.svg'),
  'new-Notifications-icon2': require('../../assets/images/bell.svg'),

  // payment cards
  'card-visa': require('../../assets/images/card-visa.svg'),
  'card-mastercard': require('../../assets/images/card-mastercard.svg'),
  'card-american-express': require('../../assets/images/card-american-express.svg'),
  'card-discover': require('../../assets/images/card-discover.svg'),
  'card-other': require('../../assets/images/card-other.svg'),

  // empty states
  'no-chats': require('../../assets/images/no-chats.svg'),
} satisfies Record<string, number>;

export type PictureName = keyof typeof pictures;
