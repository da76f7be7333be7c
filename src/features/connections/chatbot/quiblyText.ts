/** Who the mascot is, in the order that it is read. */
export const aboutQuibly = {
  greeting:
    'Quibly is the dog you meet everywhere in the app, and the chatbot that shows you around Orvanta. Technologists, epidemiologists, health economists, therapists, patient advocates, people who use drugs and their families made him together.',
  beginning: 'When we developed Quibly, we started by asking three simple questions:',
  questions: [
    '1. Why is addiction treatment so expensive?',
    '2. Why is most addiction treatment not effective?',
    '3. Why has no one fixed this?',
  ],
  rest: [
    'We took them to experts, read the studies and tried out early versions. What Quibly does rests on the best science there is about drug use and behavioral health.',
    'His job is to make this yours: a plan that fits you, at a price you can pay, and questions that lead to good advice.',
    'Chat with him a little each day, and he brings you things to read, things to do, and doctors and therapists who fit.',
  ],
};
