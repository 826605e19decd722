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
export { AppLoader } from './kit/AppLoader';
export { Avatar } from './kit/Avatar';
export { ageFromBirthDate, ageLabel } from './kit/age';
export { avatarInitials, avatarTone } from './kit/avatar';
export { Button } from './kit/Button';
export { ConfirmDialog } from './kit/ConfirmDialog';
export { categoryPhotoKeys } from './kit/category-photos';
export { deviceLabel } from './kit/device-label';
export { EmptyState } from './kit/EmptyState';
export { ErrorNote } from './kit/ErrorNote';
export { ErrorState } from './kit/ErrorState';
export { ExportDownloadButton } from './kit/ExportDownloadButton';
export { Fact, Facts } from './kit/Facts';
export {
  CheckField,
  Field,
  SearchField,
  SelectField,
  TextAreaField,
  TextField,
} from './kit/Field';
export { takeFocus } from './kit/focus';
export { Icon } from './kit/Icon';
export { loadIcons } from './kit/icon-registry';
export { LanguagePicker } from './kit/LanguagePicker';
export { Layer } from './kit/Layer';
export { lazyScreen } from './kit/LazyScreen';
export { LoadingState } from './kit/LoadingState';
export { Logo } from './kit/Logo';
export { useDialogClosed, useEscape } from './kit/layers';
export { Modal } from './kit/Modal';
export { memo } from './kit/memo';
export { NoOptionsHint } from './kit/NoOptionsHint';
export { Notice } from './kit/Notice';
export { PanelEmptyState } from './kit/PanelEmptyState';
export { PanelSectionTitle } from './kit/PanelSectionTitle';
export { PasswordField } from './kit/PasswordField';
export { Pill, type Tone } from './kit/Pill';
export { ProgressBar } from './kit/ProgressBar';
export { categoryTones, type PhotoKey, photoKeys, photoSources } from './kit/photos';
export { pickLocalized } from './kit/pick-localized';
export { roleLabel } from './kit/role-label';
export { ScreenHeader } from './kit/ScreenHeader';
export { SecretField } from './kit/SecretField';
export { SegmentedTabs } from './kit/SegmentedTabs';
export { SideDrawer } from './kit/SideDrawer';
export { TabList, TabPanel } from './kit/TabList';
export { Toast } from './kit/Toast';
