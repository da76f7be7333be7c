import { ContentfulClient } from 'ov-mobile-shared/src/clients/ContentfulClient';
import { useEffect, useState } from 'react';
import { ask } from '../../../services/ask';
import { SchedulingService } from '../../../services/SchedulingService';
import { type TypeContent, toTypeContent } from '../parts/typeContent';

/** What introduces the programme, and how many kinds of services there are. Each is loaded once, and shown when it comes. */
export function useHomeContent() {
  const [content, setContent] = useState<TypeContent>();
  const [serviceTypes, setServiceTypes] = useState<number>();
  useEffect(() => {
    const loadContent = async () => {
      const { items } = await ContentfulClient.getEntries({ content_type: 'kelvoTypes' });
      const home = items.find(({ fields }) => fields?.isKelvoHome);
      if (home) setContent(toTypeContent(home.fields));
    };
    const countServices = async () => {
      const types = await ask(() => SchedulingService.getAllServiceTypes());
      setServiceTypes(types?.length);
    };
    void loadContent();
    void countServices();
  }, []);
  return { ...content, serviceTypes };
}
