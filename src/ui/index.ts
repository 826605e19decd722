/** Drawings for callers that draw them directly; their lines keep the icon set's own width. */
export {
  ArrowUpRight,
  ChevronLeft,
  ChevronRight,
  Megaphone,
  Pause,
  Play,
  Plus,
  ShieldCheck,
  Upload,
} from 'lucide-preact';
export { Button } from './kit/controls/Button';
export { ExportDownloadButton } from './kit/controls/ExportDownloadButton';
export { LanguagePicker } from './kit/controls/LanguagePicker';
export { SegmentedTabs } from './kit/controls/SegmentedTabs';
export { TabList, TabPanel } from './kit/controls/TabList';
export { ConfirmDialog } from './kit/dialogs/ConfirmDialog';
export { takeFocus } from './kit/dialogs/focus';
export { Layer } from './kit/dialogs/Layer';
export { useDialogClosed, useEscape } from './kit/dialogs/layers';
export { Modal } from './kit/dialogs/Modal';
export { SideDrawer } from './kit/dialogs/SideDrawer';
export { Toast } from './kit/dialogs/Toast';
export {
  CheckField,
  Field,
  SearchField,
  SelectField,
  TextAreaField,
  TextField,
} from './kit/fields/Field';
export { NoOptionsHint } from './kit/fields/NoOptionsHint';
export { PasswordField } from './kit/fields/PasswordField';
export { SecretField } from './kit/fields/SecretField';
export { Icon } from './kit/icons/Icon';
export { loadIcons } from './kit/icons/icon-registry';
export { PanelSectionTitle } from './kit/layout/PanelSectionTitle';
export { ScreenHeader } from './kit/layout/ScreenHeader';
export { memo } from './kit/memo';
export { Avatar } from './kit/people/Avatar';
export { ageFromBirthDate, ageLabel } from './kit/people/age';
export { avatarInitials, avatarTone } from './kit/people/avatar';
export { deviceLabel } from './kit/people/device-label';
export { roleLabel } from './kit/people/role-label';
export { pickLocalized } from './kit/pick-localized';
export { categoryPhotoKeys } from './kit/pictures/category-photos';
export { Logo } from './kit/pictures/Logo';
export { categoryTones, type PhotoKey, photoKeys, photoSources } from './kit/pictures/photos';
export { Fact, Facts } from './kit/records/Facts';
export { Pill, type Tone } from './kit/records/Pill';
export { ProgressBar } from './kit/records/ProgressBar';
export { AppLoader } from './kit/states/AppLoader';
export { EmptyState } from './kit/states/EmptyState';
export { ErrorNote } from './kit/states/ErrorNote';
export { ErrorState } from './kit/states/ErrorState';
export { lazyScreen } from './kit/states/LazyScreen';
export { LoadingState } from './kit/states/LoadingState';
export { Notice } from './kit/states/Notice';
export { PanelEmptyState } from './kit/states/PanelEmptyState';
