import { memo, useEffect, useState } from 'react';
import type { Article, Entry, Id } from '../../api/records';
import { loadEntry } from '../../library/content';
import { ContentLoader } from '../skeletons/ContentLoader';
import { ArticleRow } from './ArticleRow';

type LiveEducationCardProps = { entryId: Id; openArticle: (entryId: Id) => void };

/** An article that was read. It fetches by itself what it shows. */
export const LiveEducationCard = memo(({ entryId, openArticle }: LiveEducationCardProps) => {
  const [article, setArticle] = useState<Entry<Article>>();
  useEffect(() => {
    let isWanted = true;
    void loadEntry('educationalContent', entryId).then(({ entry }) => {
      // The article itself says best that it can't be found.
      if (isWanted) setArticle(entry ?? { sys: { id: entryId }, fields: { title: 'Article', slug: '' } });
    });
    return () => {
      isWanted = false;
    };
  }, [entryId]);
  return article ? <ArticleRow article={article} isCompleted onOpen={openArticle} /> : <ContentLoader type="chat" />;
});
