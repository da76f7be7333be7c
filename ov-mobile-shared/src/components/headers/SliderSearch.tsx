import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Dimensions, StyleSheet, View } from 'react-native';
import type { Color } from '../../styles/colors';
import { SearchField } from '../fields/SearchField';
import { Icon } from '../icon/Icon';
import { useNativeDriver } from '../motion/useFollow';
import { column } from '../page/column';
import { useSystemBack } from '../page/useSystemBack';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type SliderSearchProps<Items> = {
  options: {
    screenTitle?: string;
    searchFieldPlaceholder?: string;
    /** A list, or a record of lists. */
    listItems: Items;
    filter: (listItems: Items, query: string) => Items;
    showBack?: boolean;
    backClicked?: () => void;
    isDrawer?: boolean;
    showFilter?: boolean;
    leftIcon?: ReactNode;
    leftIconClicked?: () => void;
    stepperText?: boolean;
  };
  /** Receives what to show: all items, or those that the query leaves; anew when other items come. */
  propagate: (items: Items) => void;
  hideSearchIcon?: boolean;
  /** Of the controls while nothing is searched. */
  color?: Color;
  /** Told when the field comes and goes. */
  onSearch?: (isSearching: boolean) => void;
};

/** From the controls at the left to the margin, where the field begins. */
const INDENT = column.paddingHorizontal - 12;

/** A header whose magnifier slides to the left and makes room for a search field. */
export function SliderSearch<Items>(props: SliderSearchProps<Items>) {
  const { options, propagate, hideSearchIcon = false, color, onSearch } = props;
  const { listItems, screenTitle, stepperText } = options;
  const [isSearching, setIsSearching] = useState(false);
  const [query, setQuery] = useState('');
  const [distance] = useState(() => Math.round(Dimensions.get('window').width) - 72 - INDENT);
  const [offset] = useState(() => new Animated.Value(0));

  const search = (on: boolean) => {
    Animated.spring(offset, {
      toValue: on ? -distance : 0,
      speed: 40,
      bounciness: 0,
      restDisplacementThreshold: 1,
      restSpeedThreshold: 1,
      useNativeDriver,
    }).start();
    setQuery('');
    setIsSearching(on);
    onSearch?.(on);
    propagate(listItems);
  };
  useSystemBack(isSearching ? () => search(false) : undefined);
  const type = (text: string) => {
    setQuery(text);
    propagate(options.filter(listItems, text));
  };

  const known = useRef(listItems);
  const update = useEffectEvent(() => {
    if (areSame(known.current, listItems)) return;
    known.current = listItems;
    propagate(isSearching ? options.filter(listItems, query) : listItems);
  });
  useEffect(() => update());

  return (
    <View style={styles.row}>
      {!isSearching && (
        <View style={styles.side}>
          <LeftControl {...options} color={color} />
        </View>
      )}
      <View style={isSearching ? styles.field : styles.title}>
        {isSearching ? (
          <SearchField
            testId="search-field"
            autoFocus
            noIcon={!hideSearchIcon}
            value={query}
            onChangeText={type}
            placeholder={options.searchFieldPlaceholder}
          />
        ) : stepperText ? (
          <Text role="heading" face="robotoBold" color="mediumContrast" center style={styles.step}>
            {screenTitle}
          </Text>
        ) : (
          !!screenTitle && (
            <Text role="heading" face="manropeBold" size="TextH5" center>
              {screenTitle}
            </Text>
          )
        )}
      </View>
      <View style={[styles.right, !isSearching && styles.side]}>
        {isSearching && (
          <Press testId="cancel-btn" onPress={() => search(false)} style={styles.cancel}>
            <Text testID="cancel-text" face="manropeBold" size="captionText" color="primaryText">
              Cancel
            </Text>
          </Press>
        )}
        <Animated.View style={[styles.holder, { transform: [{ translateX: offset }] }]}>
          {!hideSearchIcon && (
            <Press
              testId="search-btn"
              aria-label="Search"
              aria-hidden={isSearching} // it is the field's sign now
              disabled={isSearching}
              onPress={() => search(true)}
              style={styles.search}
            >
              <Icon name="search" size={26} color={(!isSearching && color) || 'primaryIcon'} />
            </Press>
          )}
        </Animated.View>
      </View>
    </View>
  );
}

/** Whether both are the same, or have the same in them: owners put records and lists together for every drawing. */
function areSame(one: unknown, other: unknown, depth = 2): boolean {
  if (Object.is(one, other)) return true;
  if (!depth || !one || !other || typeof one !== 'object' || typeof other !== 'object') return false;
  const [ones, others] = [Object.entries(one), new Map(Object.entries(other))];
  return ones.length === others.size && ones.every(([key, value]) => areSame(value, others.get(key), depth - 1));
}

function LeftControl({
  showBack,
  backClicked,
  isDrawer,
  showFilter,
  leftIcon,
  leftIconClicked,
  color = 'primaryIcon',
}: Omit<SliderSearchProps<unknown>['options'], 'listItems' | 'filter'> & { color?: Color }) {
  if (showBack)
    return (
      <Press testId="back" aria-label={showFilter ? 'Filter' : 'Back'} onPress={backClicked} style={styles.back}>
        {isDrawer ? null : showFilter ? (
          <Icon type="AntDesign" name="filter" size={28} color="primaryIcon" />
        ) : (
          <Icon type="Entypo" name="chevron-thin-left" size={30} color={color} />
        )}
      </Press>
    );
  if (!leftIcon) return null;
  return (
    <Press aria-label="Options" onPress={leftIconClicked} style={styles.back}>
      {leftIcon}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingLeft: 12, paddingRight: 8 },
  // Both as wide as the magnifier at least: the title stands in the middle, and has the rest.
  side: { flexGrow: 1, flexShrink: 0, flexBasis: 50 },
  title: { flexShrink: 1 },
  right: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  field: { flex: 1, marginLeft: INDENT },
  step: { fontSize: 12, lineHeight: 16, letterSpacing: 1, textTransform: 'uppercase' },
  back: { width: 44, minHeight: 44, justifyContent: 'center' },
  holder: { width: 50, height: 50 },
  search: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // It takes the place that the magnifier has left.
  cancel: { minHeight: 44, justifyContent: 'center', marginRight: -50, paddingHorizontal: 8 },
});
