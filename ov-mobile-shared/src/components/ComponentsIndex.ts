/**
 * The shared components by name, for whoever looks for one or builds something that chooses among them. Screens import
 * a component from its own file: the bundler loads all that an index names. Whole views stand here as `React.lazy`.
 */
export { AddCardButton } from './buttons/AddCardButton';
export { BackButton } from './buttons/BackButton';
export { PrimaryButton } from './buttons/PrimaryButton';
export { SearchFloatingButton } from './buttons/SearchFloatingButton';
export { SecondaryButton } from './buttons/SecondaryButton';
export { CommonTextArea } from './fields/CommonTextArea';
export { FloatingInputField } from './fields/FloatingInputField';
export { ToggleSwitch } from './fields/ToggleSwitch';
export { CommonSegmentHeader } from './headers/CommonSegmentHeader';
export { ProgressBars } from './headers/ProgressBars';
export { SliderSearch } from './headers/SliderSearch';
export { QuiblyLoader } from './loading/QuiblyLoader';
export { AddFundsBox } from './rows/AddFundsBox';
export { CardViewItem } from './rows/CardViewItem';
export { ContributionBox } from './rows/ContributionBox';
export { RenderScrollableBoxListComponent } from './rows/RenderScrollableBoxListComponent';
export { SingleCheckListItem } from './rows/SingleCheckListItem';
export { TransactionSingleActionItem } from './rows/TransactionSingleActionItem';
export { BottomSheet as CustomModal } from './sheet/BottomSheet';
export { ContentLoader } from './skeletons/ContentLoader';
