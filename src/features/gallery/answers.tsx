import { RatingScale } from 'ov-mobile-shared/src/components/fields/RatingScale';
import { TimeWheels } from 'ov-mobile-shared/src/components/fields/TimeWheels';
import { useState } from 'react';
import { Sample } from './parts';

export function AnswersPage() {
  const [sleep, setSleep] = useState<number>();
  const [joy, setJoy] = useState<number | undefined>(7);
  const [time, setTime] = useState({ hour: '10', minute: '30', midday: 'am' });
  return (
    <>
      <Sample name="RatingScale, untouched">
        <RatingScale
          label="How did you sleep?"
          max={10}
          lowLabel="Badly"
          highLabel="Well"
          value={sleep}
          onChange={setSleep}
        />
      </Sample>
      <Sample name="answered">
        <RatingScale
          label="How much pleasure do you think this activity will bring to you?"
          max={10}
          lowLabel="None"
          highLabel="Tons"
          value={joy}
          onChange={setJoy}
        />
      </Sample>
      <Sample name={`TimeWheels: ${time.hour}:${time.minute} ${time.midday}`}>
        <TimeWheels value={time} onChange={setTime} />
      </Sample>
    </>
  );
}
