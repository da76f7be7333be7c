/*
 * Builds the consent document as one string, with Markdown-like marks for headings and the closing
 * quote. The contact details are filled in from the environment configuration once, when the
 * module is first loaded, so a later change to the configuration does not reach the text. The
 * parts lean on each other: section 7 points to the attachment "at the end", section 8 to the
 * limits "told above", and the closing statement to a box that the app has to show. Moving or
 * renumbering a part means checking these references.
 */
import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';

/**
 * Each value lands in the middle of a sentence written for its kind: the email addresses after
 * "write to" or "writing to", the web addresses after "complain to the state", the Michigan value
 * after "by letter" and the Texas value after "by phone". A value of another kind needs its
 * sentence changed too. A value that is undefined would not fail here; the template would print
 * the word "undefined" into the document.
 */
const {
  administrationEmail,
  complaintsIdahoUrl,
  complaintsIndianaUrl,
  complaintsIowaUrl,
  complaintsKentuckyUrl,
  complaintsMaineUrl,
  complaintsMichiganAddress,
  complaintsOklahomaUrl,
  complaintsTexasNumber,
  helpEmail,
} = environmentConfig;

/** The consent to care by telehealth. The service's lawyers have the last word on it. */
export const consentText = `
## Informed consent of the patient

The services that you book through Orvanta are given by professional practices that work with Orvanta Health, and by their clinicians. Each of them is called a “Provider” here. You meet them by telehealth: live, in a video call, or through messages and forms that each side answers in its own time. If you have questions about the services, ask your Provider or write to ${helpEmail}. By going on, you agree to what follows.

## 1. Receiving services

• I ask for care from my Provider and agree to receive it. It can include questions about my health, an assessment, therapy, coaching and, where my Provider finds it right, medication.

• Before I agree to a treatment I can ask what it is for, what could go wrong, and what else could be done.

• Nobody can promise me how a treatment will turn out. Some things may feel harder before they feel easier.

• I take part because I want to. I can say no to any treatment, or stop, at any time, and can still ask for care later.

• My Provider may find that another kind of care would serve me better. My Provider then tells me so and helps me to look for it.

## 2. Telehealth

a. Receiving services by telehealth

• My Provider and I are not in the same room. We use video, sound, messages, pictures and forms.

• My Provider sees and hears only what my device sends and cannot examine me by touch. I say so when something matters that cannot be seen.

• If the connection breaks off, we try again or agree on another time.

• Telehealth is not made for emergencies. In an emergency I call 911 or go to the nearest emergency room.

b. What is good about telehealth

(i) I can get care at home, or wherever I am.

(ii) I spend no time on the road or in a waiting room.

(iii) I can see Providers who work far from where I live.

(iv) I can keep up my care when it is hard for me to leave home.

(v) I can look up later what we wrote to each other.

c. What can go wrong with telehealth

(1) Picture, sound or the whole connection can fail. A visit may then start late, end early or have to be repeated.

(2) My Provider may miss something that would have been plain in the same room, and may ask me to see somebody in person.

(3) However well it is protected, what is sent over the internet can reach people it is not meant for. (4) People near me may see or hear my visit. (5) Whoever uses my device or my email may find what I keep there. For my visits I therefore choose a place where I am on my own, use a wireless network that is secured with a password, and keep my device locked.

3. Group therapy: In a group, other people hear what I say. All of us are asked to keep to ourselves what is said there, and I do so too. My Provider cannot promise that everybody will.

4. Confidentiality: What I tell my Provider stays between us and those who take part in my care. Others learn of it only if I agree, or if it has to be: for example to protect me or somebody else from serious harm, to protect a child or a person who depends on others, or because a court orders it.

5. Accuracy of submitted information: My Provider relies on what I say about my health, my medication and where I am. I answer truthfully and as fully as I can, and tell my Provider when something changes.

6. Notice of privacy practices: The privacy policy tells how information about me is used, shared and protected. I can read it in the app at any time.

7. Other state requirements: Some points apply only in certain states. They stand in the attachment at the end, and those of the state in which I am during my visit apply to me.

8. Release and waiver: I know the limits of telehealth that are told above and accept them. I do not hold Orvanta Health or my Provider responsible for faults that are out of their hands, such as a broken connection. I give up no right that the law does not let me give up.

9. Expenses: The app shows me what a service costs before I book it. I pay what my insurance or somebody else does not pay for me.

10. Other legal terms: The terms of service of the app apply too. If one part of this document does not hold, all others still do.

11. Right to revoke: I can take back this consent at any time by writing to ${administrationEmail}. What was done before then stays as it is.

> BY TICKING THE BOX IN THE APP I CONFIRM THAT I HAVE READ AND UNDERSTOOD THIS DOCUMENT AND THAT I CONSENT TO IT. IF I ACT FOR A MINOR, I CONFIRM THAT I AM THE MINOR’S PARENT OR GUARDIAN AND THAT I CONSENT FOR THE MINOR.

## Attachment

## Additional consents for certain states

If I am in one of these places during my visit, its paragraph applies to me beside everything above.

• Alaska: If I have a primary care provider and agree to it, my Provider sends them a record of my visit.

• Arizona: My Provider may keep notes, pictures and recordings of my visit in my medical record. I can ask for a copy.

• Connecticut: I can ask at each visit who my Provider is and what training and license they have. My primary care provider receives a record of the visit if I agree.

• District of Columbia: I can ask how my Provider and I reach each other between visits, and how soon I can expect an answer.

• Georgia: After my visit I know whom to turn to if I need more care, and my Provider gives me that in writing if I ask for it.

• Iowa: If I am not content with a medical provider, I can complain to the state: ${complaintsIowaUrl}

• Idaho: If I am not content with a medical provider, I can complain to the state: ${complaintsIdahoUrl}

• Indiana: If I am not content with a medical provider, I can complain to the state: ${complaintsIndianaUrl}

• Kansas: If I have a primary care provider and agree to it, my Provider sends them a report on my treatment soon after the visit.

• Kentucky: If I am not content with a medical provider, I can complain to the state: ${complaintsKentuckyUrl}

• Maine: If I am not content with a medical provider, I can complain to the state: ${complaintsMaineUrl}

• Michigan: If I am not content with a medical provider, I can complain to the state by letter: ${complaintsMichiganAddress}

• New Hampshire: My Provider may share a record of my visit with the other people who treat me, if I agree.

• New Jersey: I can ask for a copy of my record, or have it sent to another provider of my choice.

• Oklahoma: If I am not content with a medical provider, I can complain to the state: ${complaintsOklahomaUrl}

• Rhode Island: My Provider and I agree on which things we settle by message and which need a live visit. I know that messages can be read late.

• South Carolina: My Provider may ask me to be examined in person, and I can ask for that myself.

• Texas: If I am not content with a medical provider, I can complain to the state by phone: ${complaintsTexasNumber}
`;
