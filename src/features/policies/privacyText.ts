import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';

const { siteUrl, dataControllerName, dataControllerEmail, dataProtectionOfficerName, dataProtectionOfficerEmail } =
  environmentConfig;

/** The privacy policy as sign-up shows it. The service's lawyers have the last word on it. */
export const privacyText = `
# Please scroll down and type your name to agree to the consent-to-treat form.

Your privacy matters to us. This policy tells you what Orvanta Health does with information about you on our web site, ${siteUrl}, in our mobile app, and on other sites that we run.

## 1. Information we collect

### Log data

When you open our web site or app, our servers note what your device sends along: its internet address, the kind and version of the browser or app, what you opened, when, and for how long. If something goes wrong, they also note what happened just before.

### Device data

We may learn what kind of device you use, its operating system and some of its settings. How much that is depends on the device and on what you allow it to tell us.

### Personal information

We ask for information about you when we need it to serve you. This can be your:

- name or nickname

- email address

- phone number

- date of birth

- home address and state of residence

- payment and insurance details

- answers, messages and notes about your health

## 2. Why we may use it

We use information about you only when we have a good reason to, and only as much of it as that reason calls for.

Which reason applies depends on the service that you use and how you use it. It is one of these:

- we need the information to give you a service that you asked for

- you agreed to a certain use of it

- we have a fair interest in it that does not outweigh yours, such as keeping the app safe

- the law tells us to use or keep it

When you have agreed to something, you can change your mind at any time. That does not undo what was done before.

We keep the information for as long as we need it for these reasons, and we protect it against loss, theft and curious eyes. No way of sending or storing information is perfectly safe, though, and we cannot promise that ours is.

## 3. What we use it for

We collect, keep and use information so that we can:

- give you the care and the services that you ask for

- adapt the app to you

- get in touch with you, and answer when you write to us

- remind you of appointments and other things that you want to be reminded of

- take payments and pay money back

- find and mend faults, and make our services better

- keep to our legal duties and settle disputes

## 4. Who else gets to see it

We do not sell information about you. We share it with:

- the people who care for you, as far as you allow it

- companies that do part of the work for us, such as video calls, messages, payments and storage, and only what they need for it

## 5. Information that travels abroad

We or the companies that work for us may store or handle information in other countries than the one you live in.

The rules on privacy there may differ from those that you are used to. Wherever the information is, we ask those who handle it to protect it as this policy says.

If you do not want your information to leave your country, please ask us before you give it to us. We may not be able to offer you every service then.

## 6. Your rights and choices

Your choice : You decide what you tell us. You can use the app under a nickname. If you keep back something that a service needs, we may not be able to offer you that service.

Information from others : If somebody else tells us about you, we treat it as this policy says. If you tell us about somebody else, please make sure that they agree.

Limits : You can ask us to use less of your information, or to stop using it for a certain purpose.

Access : You can ask us what we know about you, and for a copy of it in a form that you can take elsewhere.

Correction : If something that we know about you is wrong, old or incomplete, tell us, and we put it right. Much of it you can change yourself in the app.

Deletion : You can delete your account in the app's settings. We then keep only what we are obliged to keep.

Complaints : If you think that we treated your information wrongly, please write to us. We look into it and answer you. You can also turn to the authority that watches over privacy where you live.

Messages : You can switch off notifications in the app, and write to us if you want fewer emails. We may still write to you about your account and your appointments.

## 7. Cookies

A cookie is a small piece of data that a web site stores on your device and reads when you come back. Ours remember your choices and show us how the site is used. You can refuse cookies in your browser; some parts of the site may then not work as they should.

## 8. If our business changes hands

If Orvanta Health or a part of it is sold, joins another company or closes, information about you may go to those who carry on the service. They may use it only as this policy says.

## 9. What this policy does not cover

This policy is about our own web sites and apps. Some links lead to sites of other people. We do not know what those do with your information, so please read their policies too.

## 10. Changes to this policy

We may change this policy, for instance when our services change. The newest version is always the one in the app and on our web site.

If a change makes a real difference to you, we tell you before it takes effect. Where we need your agreement, we ask for it.

## Data controller

${dataControllerName}

${dataControllerEmail}

## Data protection officer

${dataProtectionOfficerName}

${dataProtectionOfficerEmail}

This policy has been in effect since January 1, 2022.
`;
