/** The app's own pictures by name. They are files beside the code, fetched when one is first shown. */
export const pictures = {
  quibly: require('../../assets/pictures/quibly.svg'),
  'quibly-head': require('../../assets/pictures/quibly-head.svg'),

  // sign-up
  welcome: require('../../assets/pictures/welcome.svg'),
  lock: require('../../assets/pictures/lock.svg'),
  paths: require('../../assets/pictures/signpost.svg'),
  'path-appointment': require('../../assets/pictures/calendar.svg'),
  'path-person': require('../../assets/pictures/real-person.svg'),
  'path-explore': require('../../assets/pictures/compass.svg'),
  'new-Location-icon': require('../../assets/pictures/map-pin.svg'),
  emergency: require('../../assets/pictures/emergency.svg'),
  'new-Welcome-icon-blue': require('../../assets/pictures/name-tag.svg'),
  'new-Link-Sent-icon2': require('../../assets/pictures/envelope-link.svg'),
  'new-Notifications-icon2': require('../../assets/pictures/bell.svg'),
  'new-Welcome-icon': require('../../assets/pictures/phone.svg'),
  'new-select-goals-icon2': require('../../assets/pictures/steps.svg'),
  'life-events': require('../../assets/pictures/path.svg'),
  'time-day': require('../../assets/pictures/time-of-day.svg'),
  'provider-interest': require('../../assets/pictures/lifebuoy.svg'),
  'Magic-Link-Icon': require('../../assets/pictures/badge.svg'),
  calendar: require('../../assets/pictures/calendar.svg'),
  'sign-up-bg': require('../../assets/pictures/awning.svg'),
  'signin-bg': require('../../assets/pictures/backdrop.svg'),

  // introduction
  'onBoarding-1': require('../../assets/pictures/community.svg'),
  'onBoarding-2': require('../../assets/pictures/umbrella.svg'),
  'onBoarding-3': require('../../assets/pictures/provider.svg'),
  'onBoarding-4': require('../../assets/pictures/program.svg'),
  'onBoarding-5': require('../../assets/pictures/jar.svg'),
  'onBoarding-6': require('../../assets/pictures/price.svg'),

  // offers that come with a link
  'branch-Map': require('../../assets/pictures/map.svg'),
  'general-topic-bg': require('../../assets/pictures/general-topic.svg'),
  stars: require('../../assets/pictures/stars.svg'),

  // learning library
  'star-vector': require('../../assets/pictures/star.svg'),
  'heart-vector': require('../../assets/pictures/heart.svg'),
  'recommended-bg': require('../../assets/pictures/recommended-cover.svg'),
  'favorites-bg': require('../../assets/pictures/favorites-cover.svg'),
  'group-CTA-default': require('../../assets/pictures/group-banner.svg'),
  play: require('../../assets/pictures/film.svg'),
  'learning-library': require('../../assets/pictures/learning-library.svg'),
  'progress-report': require('../../assets/pictures/progress-report.svg'),

  // kinds of care
  evaluation: require('../../assets/pictures/evaluation.svg'),
  medication: require('../../assets/pictures/medication.svg'),
  'care-navigation': require('../../assets/pictures/care-navigation.svg'),
  coaching: require('../../assets/pictures/coaching.svg'),
  therapy: require('../../assets/pictures/therapy.svg'),
  'general-care': require('../../assets/pictures/general-care.svg'),

  // booking
  booked: require('../../assets/pictures/booked.svg'),
  requested: require('../../assets/pictures/requested.svg'),
  'booking-off': require('../../assets/pictures/booking-off.svg'),

  // chatbots
  activity: require('../../assets/pictures/window.svg'),
  'bot-education': require('../../assets/pictures/reading.svg'),
  'article-read': require('../../assets/pictures/learned.svg'),
  'chatbot-completed': require('../../assets/pictures/finished.svg'),

  // the Kelvo programme
  'home-providers': require('../../assets/pictures/home-providers.svg'),
  'home-appointment': require('../../assets/pictures/home-appointment.svg'),
  'home-groups': require('../../assets/pictures/home-groups.svg'),
  'home-chatbots': require('../../assets/pictures/home-chatbots.svg'),
  celebration: require('../../assets/pictures/celebration.svg'),
  'part-done': require('../../assets/pictures/part-done.svg'),
  'plan-done': require('../../assets/pictures/plan-done.svg'),
  priorities: require('../../assets/pictures/priorities.svg'),
  rewardBgBlob: require('../../assets/pictures/soft-ground.svg'),
  tokens: require('../../assets/pictures/tokens.svg'),
  token: require('../../assets/pictures/token.svg'),
  ProgressSundayCheckIn: require('../../assets/pictures/progress.svg'),
  BrainMindandBody: require('../../assets/pictures/mind-and-body.svg'),
  PlanSundayCheckIn: require('../../assets/pictures/plan.svg'),
  'activities-scene': require('../../assets/pictures/activities-scene.svg'),
  activities: require('../../assets/pictures/activities.svg'),
  appointments: require('../../assets/pictures/appointments.svg'),
  'group-sessions': require('../../assets/pictures/group-sessions.svg'),
  chatbots: require('../../assets/pictures/chatbots.svg'),
  hourglass: require('../../assets/pictures/hourglass.svg'),
  locked: require('../../assets/pictures/locked.svg'),
  idea: require('../../assets/pictures/idea.svg'),

  // video sessions
  camera: require('../../assets/pictures/camera.svg'),
  microphone: require('../../assets/pictures/microphone.svg'),
  ready: require('../../assets/pictures/ready.svg'),
  'waiting-room': require('../../assets/pictures/waiting-room.svg'),
  runninglate: require('../../assets/pictures/running-late.svg'),
  webcam: require('../../assets/pictures/webcam.svg'),
  'Appt-sent': require('../../assets/pictures/sent.svg'),

  // contributions
  flower: require('../../assets/pictures/flower.svg'),
  sprout: require('../../assets/pictures/sprout.svg'),

  // prizes
  prize: require('../../assets/pictures/prize.svg'),

  // payment
  'bank-notes': require('../../assets/pictures/bank-notes.svg'),
  insurance: require('../../assets/pictures/insurance.svg'),
  price: require('../../assets/pictures/price.svg'),
  'card-visa': require('../../assets/pictures/card-visa.svg'),
  'card-mastercard': require('../../assets/pictures/card-mastercard.svg'),
  'card-american-express': require('../../assets/pictures/card-american-express.svg'),
  'card-discover': require('../../assets/pictures/card-discover.svg'),
  'card-other': require('../../assets/pictures/card-other.svg'),

  // states
  'no-network': require('../../assets/pictures/no-network.svg'),
  'something-wrong': require('../../assets/pictures/something-wrong.svg'),
  'nothing-found': require('../../assets/pictures/nothing-found.svg'),
  'no-appointments': require('../../assets/pictures/no-appointments.svg'),
  'no-articles': require('../../assets/pictures/no-articles.svg'),
  'no-chats': require('../../assets/pictures/no-chats.svg'),
  'no-groups': require('../../assets/pictures/no-groups.svg'),
  'no-payments': require('../../assets/pictures/no-payments.svg'),
  'no-reports': require('../../assets/pictures/no-reports.svg'),
} satisfies Record<string, number>;

export type PictureName = keyof typeof pictures;

/** One of the app's own, or one from the network. */
export type PictureSource = PictureName | { uri: string };
export const sourceOf = (picture: PictureSource) => (typeof picture === 'string' ? pictures[picture] : picture);

/** What an animation shows while it rests. */
export const stillOf = (animation: string): PictureName =>
  animation in pictures ? (animation as PictureName) : 'quibly';
