import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';

/** The terms of service. The service's lawyers have the last word on them. */
export const termsText = `
## 1. Terms

By using the Orvanta Health app or our web site at ${environmentConfig.siteUrl}, you agree to these terms. They say what you can expect of us and what we ask of you. If you do not agree with them, please do not use the app or the site. The texts, pictures and software in them belong to us or to the people who made them.

## 2. Use License

You may use the app for yourself and for your own care, and keep a copy of what you find in it for that purpose. What you copy stays ours, and you may not:

- change our materials, or copy them for other people;

- earn money with them, or show them in public;

- try to get at the inner workings of the app, or at accounts and information that are not yours;

- remove the names of their authors or any note on who owns them;

- pass them on, or put them on another web site or server.

The permission ends when you break one of these rules, and we can also end it ourselves. Please then delete the copies that you kept, on paper or on a device.

## 3. Disclaimer

The articles, chatbots and exercises in the app are there to inform and support you. They are not a diagnosis, and they do not take the place of advice from a professional who knows you. We choose and check them with care, but we cannot promise that they suit everyone or that the app always works.

Orvanta is not an emergency service. If you are in danger, call 911. In a mental health emergency you can also call or text 988.

## 4. Limitations

We are not responsible for harm that comes from using the app, or from not being able to use it, even if we were told that it could happen. This holds only as far as the law lets us limit our responsibility. It takes nothing away from what your providers owe you for the care they give you.

## 5. Accuracy of materials

Our materials can hold mistakes: in the words, in a picture, in a price. We correct what we find and may change anything at any time, but we cannot promise that all of it is complete and up to date. If something looks wrong to you, please tell us.

## 6. Links

Some links lead to web sites that are not ours. We have not checked all of them and are not responsible for what they say or do. That we link to a site does not mean that we recommend it, and you visit it at your own risk.

## 7. Modifications

We may change these terms. The version that you find here is the one that counts from the day it appears, and by using the app after that day you agree to it.

## 8. Governing Law

These terms, and any dispute about them, are governed by the laws of the state in which Orvanta Health has its main office, and the courts of that state decide. Rights that the law gives you where you live, and that no agreement can take away, stay yours.
`;
