import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { column } from '../../page/column';
import { type InlineSearchOptions, useInlineSearch } from '../useInlineSearch';
import { ArticleLine } from './rows';

/** A list of the library below its search. */
export function InlineSearch({ options, children }: { options: InlineSearchOptions; children?: ReactNode }) {
  const { header, results } = useInlineSearch({ Row: ArticleLine, ...options });
  return (
    <View style={{ flex: 1 }}>
      {header}
      <View style={{ flex: 1 }}>
        <ScrollView contentContainerStyle={[column, { flexGrow: 1, paddingBottom: 24 }]}>{children}</ScrollView>
        {results}
      </View>
    </View>
  );
}
