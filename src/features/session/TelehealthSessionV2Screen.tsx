import type { Appointment } from 'ov-mobile-shared/src/api/records';
import { TelehealthComponentV2 } from 'ov-mobile-shared/src/components/session/TelehealthComponentV2';
import { useKeepAwake } from 'ov-mobile-shared/src/platform/keepAwake';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { useNews } from '../../flows/appointments';
import { leave } from '../../flows/places';
import type { TelesessionDetails } from '../../flows/session';
import { OPENTOK_APIKEY } from '../../services/constants/services';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectPayment } from '../../store/payment/connector';
import { useSessionEnd } from './useSessionEnd';
import { useStepOut } from './useStepOut';

const useStore = connectPayment(({ profile }) => ({
  allowSessionAnalysis: profile.patient?.allowSessionAnalysis ?? false,
}));

export function TelehealthSessionV2Screen(props: ScreenProps<TelesessionDetails>) {
  const { navigation } = props;
  const { appointment, sessionId, token } = props.route.params;
  const { allowSessionAnalysis, fetchWalletSilently } = useStore();
  const [isAnalysed] = useState(allowSessionAnalysis);
  const { complete, markAsNoShow: reportNoShow, openRating, isOver, finish } = useSessionEnd(props);
  // After a no-show the member is still asked whether to find a new time.
  const { news } = useNews(appointment.appointmentId);
  const isForNobody = news !== undefined && news.status !== 'NO_SHOW' && isOver(news);
  const stepOut = useStepOut(navigation);
  useKeepAwake();

  const markAsNoShow = async () => {
    if (!(await reportNoShow())) return false;
    AlertUtil.showSuccessMessage('Appointment marked as no show.');
    fetchWalletSilently({ isQuiet: true });
    return true;
  };
  return (
    <TelehealthComponentV2
      appointment={appointment}
      apiKey={String(OPENTOK_APIKEY)}
      sessionId={sessionId}
      token={token}
      name={appointment.participantName ?? ''}
      avatar={appointment.participantImage}
      isSessionAnalysisEnabled={isAnalysed}
      isOver={isForNobody}
      onOver={() => news && finish(news.status)}
      goBack={() => leave(navigation)}
      callEnded={complete}
      navigateToCompleted={openRating}
      markAsNoShow={markAsNoShow}
      noShowReSchedule={() =>
        navigation.navigate(Screens.REQUEST_APPT_SELECT_DATE_TIME_SCREEN, {
          selectedProvider: appointment.practitionerId,
          originalAppointment: appointment as Appointment,
          selectedService: appointment.serviceId,
          isNoShowReschedule: true,
        })
      }
      navigateToLiveChat={() => stepOut(appointment.participantId)}
      onReplaced={() => leave(navigation)}
    />
  );
}
