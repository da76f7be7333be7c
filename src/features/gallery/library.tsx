import {
  AnimatedLearningLibView,
  AnimatedProgressReportEntry,
} from 'ov-mobile-shared/src/components/library/AnimatedTiles';
import { ArticleRow } from 'ov-mobile-shared/src/components/library/ArticleRow';
import {
  SectionListComponent,
  TopicDetailsListComponent,
  TopicListComponent,
} from 'ov-mobile-shared/src/components/library/older/lists';
import { ShareContentComponent } from 'ov-mobile-shared/src/components/library/ShareContentComponent';
import { TopicCard } from 'ov-mobile-shared/src/components/library/TopicCard';
import { toTopicItem } from 'ov-mobile-shared/src/library/content';
import { View } from 'react-native';
import { Framed, Sample } from './parts';

const article = (title: string) => ({
  sys: { id: title },
  fields: { title, slug: title, description: 'Small steps for days that feel gray.', contentLengthduration: '2 min' },
});
const educationOrder = ['One small thing', 'Talk to yourself like a friend'].map(article);
const [first, second] = educationOrder;
const fields = { name: 'Low mood', slug: 'low-mood', educationOrder };
const topics = [toTopicItem({ sys: { id: 'a' }, fields })];
const read = [{ slug: 'One small thing' }];
const nothing = () => {};
const category = {
  categoryName: 'Everyday wellbeing',
  categorySlug: 'everyday',
  categoryImage: '',
  categoryTopics: [{ sys: { id: 'a' }, fields }],
};
const list = {
  isLoading: false,
  filteredItems: topics,
  bookmarked: read,
  readArticles: read,
  openSelectedEducation: nothing,
  onTopicSelected: nothing,
};

export function LibraryPage() {
  return (
    <>
      <Sample name="AnimatedLearningLibView, AnimatedProgressReportEntry">
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <AnimatedLearningLibView onPress={nothing} />
          <AnimatedProgressReportEntry onPress={nothing} />
        </View>
      </Sample>
      <Sample name="TopicCard">
        {topics.map((topic) => (
          <TopicCard key={topic.topic} topic={topic} index={0} readArticles={read} onTopicSelected={nothing} />
        ))}
      </Sample>
      <Sample name="ArticleRow">
        {first && <ArticleRow article={first} isCompleted onOpen={nothing} />}
        {second && <ArticleRow article={second} isCompleted={false} onOpen={nothing} />}
      </Sample>
      <Sample name="SectionListComponent">
        <Framed height={320}>
          <SectionListComponent
            {...list}
            isMemberApp
            forAssignment={false}
            assignedContent={{ totalCount: 1 }}
            navigateToAssignedContent={nothing}
          />
        </Framed>
      </Sample>
      <Sample name="TopicListComponent">
        <Framed height={320}>
          <TopicListComponent {...list} category={category} categoryName={category.categoryName} showReadInfo />
        </Framed>
      </Sample>
      <Sample name="TopicDetailsListComponent">
        <Framed height={420}>
          <TopicDetailsListComponent
            topic={fields}
            bookmarked={read}
            markAsCompleted={read}
            backClicked={nothing}
            openSelectedEducation={nothing}
          />
        </Framed>
      </Sample>
      <Sample name="ShareContentComponent">
        <Framed height={420}>
          <ShareContentComponent
            data={[
              { title: 'Maya Okafor', subtitle: 'Therapist', slug: 'maya', contentShared: false },
              { title: 'Ben', slug: 'ben', contentShared: true },
            ]}
            isLoading={false}
            assigningSelf={false}
            educationSelected
            selection={{ title: 'One small thing', duration: '2 min' }}
            shareContent={nothing}
            goBack={nothing}
          />
        </Framed>
      </Sample>
    </>
  );
}
