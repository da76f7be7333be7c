import type { Article, Id, Linked } from 'ov-mobile-shared/src/api/records';
import { ShareContentComponent } from 'ov-mobile-shared/src/components/library/ShareContentComponent';
import { isResolved } from 'ov-mobile-shared/src/library/content';
import { useState } from 'react';
import { ask, quietly } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { useScreenData } from '../../services/useScreenData';
import { useMember } from '../../store/auth/connector';
import { connectEducationalContent } from '../../store/educational/connector';

export type AssignableParams = { topicName?: string; educationOrder?: readonly Linked<Article>[] };

const useContent = connectEducationalContent(() => ({}));

/** The articles of a topic, for members to choose some for themselves. */
export function AssignableContentList({ route, navigation }: ScreenProps<AssignableParams | undefined>) {
  const { userId } = useMember();
  const { selfAssign } = useContent();
  const [isAssigning, setIsAssigning] = useState(false);
  const [chosen, setChosen] = useState<Id[]>([]);
  // Without an answer every article can still be chosen.
  const { data: assigned = [], isLoading } = useScreenData(
    async () => (await ask(() => ProfileService.getAssignedSlugs(userId), quietly)) ?? [],
  );
  const articles = route.params?.educationOrder?.filter(isResolved) ?? [];
  return (
    <ShareContentComponent
      assigningSelf
      educationSelected={false}
      isLoading={isLoading || isAssigning}
      data={articles.map(({ sys, fields }) => ({
        title: fields.title,
        subtitle: fields.description,
        slug: sys.id,
        contentShared: assigned.includes(sys.id) || chosen.includes(sys.id),
      }))}
      shareContent={({ slug }) => {
        setIsAssigning(true);
        selfAssign({ entryId: slug }, ({ kind }) => {
          setIsAssigning(false);
          if (kind === 'done') setChosen((before) => [...before, slug]);
        });
      }}
      goBack={navigation.goBack}
    />
  );
}
