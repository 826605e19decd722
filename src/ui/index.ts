/** Drawings for callers that draw them directly; their lines keep the icon set's own width. */
export { ArrowUpRight, Megaphone } from 'lucide-preact';
export { classNames } from './kit/class-names';
export { Button, IconButton, LinkButton } from './kit/controls/Button';
export { ChipGroup, FilterChips } from './kit/controls/Chips';
export { CopyButton } from './kit/controls/CopyButton';
export { ExportDownloadButton } from './kit/controls/ExportDownloadButton';
export { LanguagePicker } from './kit/controls/LanguagePicker';
export { SegmentedTabs } from './kit/controls/SegmentedTabs';
export { TabList, TabPanel } from './kit/controls/TabList';
export { AskFirst } from './kit/dialogs/AskFirst';
export { ConfirmDialog } from './kit/dialogs/ConfirmDialog';
export { DialogBoundary } from './kit/dialogs/DialogBoundary';
export { DialogForm, EnterGuard, FormDialog } from './kit/dialogs/FormDialog';
export { useFaceFocus } from './kit/dialogs/face-focus';
export { takeFocus } from './kit/dialogs/focus';
export { Layer } from './kit/dialogs/Layer';
export { isFormOpen, useDialogClosed, useEscape } from './kit/dialogs/layers';
export { lazyDialog } from './kit/dialogs/lazy-dialog';
export { DialogFoot, Modal } from './kit/dialogs/Modal';
export { SideDrawer } from './kit/dialogs/SideDrawer';
export { Toast } from './kit/dialogs/Toast';
export { useElementWidth } from './kit/element-width';
export { Checklist, ChoiceGroup } from './kit/fields/Choices';
export {
  CheckField,
  Field,
  SearchField,
  SelectField,
  TextAreaField,
  TextField,
} from './kit/fields/Field';
export { FieldGrid, FormCard, FormSection, SaveBar } from './kit/fields/FormCard';
export { useFirstRows } from './kit/fields/first-rows';
export { NoOptionsHint } from './kit/fields/NoOptionsHint';
export { MoneyField, NumberField } from './kit/fields/NumberField';
export { PasswordEntry } from './kit/fields/PasswordEntry';
export { PasswordField } from './kit/fields/PasswordField';
export { SecondFactorField } from './kit/fields/SecondFactorField';
export { SecretField } from './kit/fields/SecretField';
export { SettingRow } from './kit/fields/SettingRow';
export { selectAll } from './kit/fields/select-all';
export { tidied } from './kit/fields/tidied';
export { Icon, type IconName, StoredIcon } from './kit/icons/Icon';
export { loadIcons } from './kit/icons/icon-registry';
export { followKeyboard } from './kit/keyboard';
export { Block } from './kit/layout/Block';
export { Card, CardFoot, type CardProps, QuietLine } from './kit/layout/Card';
export { EntryPage } from './kit/layout/EntryPage';
export { Filter, FilterBar, FilterSelect, MonthFilter } from './kit/layout/FilterBar';
export { FilterMenu } from './kit/layout/FilterMenu';
export { Fold } from './kit/layout/Fold';
export { PageAction, PageHead } from './kit/layout/PageHead';
export { PanelSectionTitle } from './kit/layout/PanelSectionTitle';
export { ScreenHeader } from './kit/layout/ScreenHeader';
export { IntroFigure, IntroPhoto, ScreenIntro } from './kit/layout/ScreenIntro';
export { memo } from './kit/memo';
export { Avatar } from './kit/people/Avatar';
export { ageFromBirthDate, ageLabel } from './kit/people/age';
export { avatarTone } from './kit/people/avatar';
export { deviceLabel } from './kit/people/device-label';
export { ParticipantField } from './kit/people/ParticipantField';
export { roleLabel } from './kit/people/role-label';
export { pickLocalized } from './kit/pick-localized';
export { categoryPhotoKeys } from './kit/pictures/category-photos';
export { Logo } from './kit/pictures/Logo';
export { allPhotoLabels, photoLabels } from './kit/pictures/photo-labels';
export { categoryTones, type PhotoKey, photoSources } from './kit/pictures/photos';
export { QrCodeSvg } from './kit/pictures/QrCodeSvg';
export { bringIntoView } from './kit/press/in-sight';
export { showOutcomes } from './kit/press/outcome';
export { ignoreSecondPresses } from './kit/press/second-press';
export { type Column, DataTable } from './kit/records/DataTable';
export { ActionGroup, Detail, FactList, Row, SumList, TimelineEntry } from './kit/records/Details';
export { Fact, Facts } from './kit/records/Facts';
export { Figures, StatTile } from './kit/records/Figures';
export { LongList } from './kit/records/LongList';
export { Pill, type Tone } from './kit/records/Pill';
export { ProgressBar } from './kit/records/ProgressBar';
export { useShowMore } from './kit/records/portions';
export {
  RecordCard,
  RecordCover,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordGrid,
  RecordHead,
  RecordKey,
  RecordList,
  RecordRow,
  type RecordState,
} from './kit/records/Record';
export { ShowMore } from './kit/records/ShowMore';
export { type StatusLook, StatusPill } from './kit/records/StatusPill';
export type { Sort } from './kit/records/sorting';
export { AppLoader } from './kit/states/AppLoader';
export { EmptyState } from './kit/states/EmptyState';
export { ErrorBoundary } from './kit/states/ErrorBoundary';
export { ErrorNote } from './kit/states/ErrorNote';
export { ErrorState } from './kit/states/ErrorState';
export { CodeFailure, lazyCard, lazyComponent, lazyScreen } from './kit/states/LazyScreen';
export { LoadFailure } from './kit/states/LoadFailure';
export { LoadingState } from './kit/states/LoadingState';
export { Notice } from './kit/states/Notice';
export { PanelEmptyState } from './kit/states/PanelEmptyState';
export { ScreenOutcome, useIsNews, useKeptFocus } from './kit/states/ScreenOutcome';
export { Skeleton } from './kit/states/Skeleton';
export { type DataNote, DataNoteContext } from './kit/states/StateCard';
