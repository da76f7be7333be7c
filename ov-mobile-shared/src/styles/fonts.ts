// On the phone the fonts are part of the installed app (see the plugin `expo-font` in app.config.ts): the first frame
// has them, and nothing is loaded here.
export {};
