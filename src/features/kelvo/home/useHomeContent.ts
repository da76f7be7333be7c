import { ContentfulClient } from 'ov-mobile-shared/src/clients/ContentfulClient';
import { useEffect, useEffectEvent, useState } from 'react';
import { ask } from '../../../services/ask';
import { SchedulingService } from '../../../services/SchedulingService';
import { connectAuth } from '../../../store/auth/connector';
import { type TypeContent, toTypeContent } from '../parts/typeContent';

const useNetwork = connectAuth(({ auth }) => ({ isOnline: auth.networkConnected }));

/** What introduces the programme, and how many kinds of services there are. Each is loaded once, and shown when it comes. */
export function useHomeContent() {
  const { isOnline } = useNetwork();
  const [content, setContent] = useState<TypeContent>();
  const [serviceTypes, setServiceTypes] = useState<number>();
  const loadMissing = useEffectEvent(() => {
    const loadContent = async () => {
      const { items } = await ContentfulClient.getEntries({ content_type: 'kelvoTypes' });
      const home = items.find(({ fields }) => fields?.isKelvoHome);
      if (home) setContent(toTypeContent(home.fields));
    };
    const countServices = async () =>
      setServiceTypes((await ask(() => SchedulingService.getAllServiceTypes()))?.length);
    if (!content) void loadContent();
    if (serviceTypes === undefined) void countServices();
  });
  useEffect(() => {
    if (isOnline) loadMissing();
  }, [isOnline]);
  return { ...content, serviceTypes };
}
