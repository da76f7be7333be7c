import { appStorage, type TextStorage } from './appStorage';

/** A browser has nothing safer than the page's own storage. */
export const secureStorage: TextStorage = {
  get: (key) => appStorage.get(`secure.${key}`),
  set: (key, text) => appStorage.set(`secure.${key}`, text),
  remove: (key) => appStorage.remove(`secure.${key}`),
};
