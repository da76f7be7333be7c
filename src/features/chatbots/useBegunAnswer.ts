import { useEffect, useState } from 'react';
import { connectChat } from '../../store/chat/connector';
import type { ChatbotMessageRecord } from '../../store/chat/types';

const useBegun = connectChat(({ chat }) => ({
  connectionId: chat.contact?.connectionId ?? '',
  begunAnswers: chat.begunAnswers,
}));

/**
 * What the member answers a question with, until it is sent. Once a change has rested, the store has it: the panel may be
 * left, and the app too.
 */
export function useBegunAnswer<Answer>({ dctId, text }: ChatbotMessageRecord, untouched: Answer) {
  const { connectionId, begunAnswers, keepAnswer } = useBegun();
  const question = `${dctId ?? text}`;
  const [answer, setAnswer] = useState(() => {
    const begun = begunAnswers[connectionId];
    return begun?.question === question ? (begun.answer as Answer) : undefined;
  });
  useEffect(() => {
    if (answer === undefined) return;
    const rest = setTimeout(() => keepAnswer({ connectionId, question, answer }), 300);
    return () => clearTimeout(rest);
  }, [keepAnswer, connectionId, question, answer]);
  return [answer ?? untouched, setAnswer] as const;
}
