import type { FilterSection } from 'ov-mobile-shared/src/components/appointments/FilterSheet';
import {
  FILTER_SERVICE_BY_COST,
  FILTER_SERVICE_BY_DURATION,
  FILTER_SERVICE_BY_RATING,
} from '../../services/constants/appointments';
import type { ServiceLimits } from './services';

type Limit = 'duration' | 'cost' | 'rating';

const limitOptions = {
  duration: { title: 'Duration', options: FILTER_SERVICE_BY_DURATION },
  cost: { title: 'Cost', options: FILTER_SERVICE_BY_COST },
  rating: { title: 'Rating', options: FILTER_SERVICE_BY_RATING },
};

/** One option of each kind can hold; a second press takes it back. */
export const limitSections = (
  limits: ServiceLimits,
  onChange: (limits: ServiceLimits) => void,
  kinds: readonly Limit[],
): FilterSection[] =>
  kinds.map((kind) => {
    const { title, options } = limitOptions[kind];
    const holding = options.filter(({ value }) => value === limits[kind]);
    return {
      title,
      options: options.map((option) => option.title),
      chosen: holding.map((option) => option.title),
      onPress: (pressed) => {
        const value = options.find((option) => option.title === pressed)?.value ?? null;
        onChange({ ...limits, [kind]: value === limits[kind] ? null : value });
      },
    };
  });

/** With it, or without it if it was there. */
export const toggled = (list: readonly string[], value: string) =>
  list.includes(value) ? list.filter((one) => one !== value) : [...list, value];
