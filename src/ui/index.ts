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
export { Avatar, type AvatarProps } from './kit/Avatar';
export { ageFromBirthDate, ageLabel } from './kit/age';
export { avatarInitials, avatarTone } from './kit/avatar';
export { Button, type ButtonProps } from './kit/Button';
export { ConfirmDialog, type ConfirmDialogProps } from './kit/ConfirmDialog';
export { categoryPhotoKeys } from './kit/category-photos';
export { deviceLabel } from './kit/device-label';
export { EmptyState, type EmptyStateProps } from './kit/EmptyState';
export { ErrorNote } from './kit/ErrorNote';
export { ErrorState, type ErrorStateProps } from './kit/ErrorState';
export { ExportDownloadButton, type ExportDownloadButtonProps } from './kit/ExportDownloadButton';
export { Fact, type FactProps, Facts } from './kit/Facts';
export {
  CheckField,
  type CheckFieldProps,
  Field,
  type FieldControl,
  type FieldProps,
  SearchField,
  type SearchFieldProps,
  SelectField,
  type SelectFieldProps,
  type SelectOption,
  TextAreaField,
  type TextAreaFieldProps,
  TextField,
  type TextFieldProps,
} from './kit/Field';
export { Icon, type IconProps } from './kit/Icon';
export { loadIcons } from './kit/icon-registry';
export { LanguagePicker } from './kit/LanguagePicker';
export { Layer } from './kit/Layer';
export { type LazyScreen, lazyScreen } from './kit/LazyScreen';
export { LoadingState, type LoadingStateProps } from './kit/LoadingState';
export { Logo } from './kit/Logo';
export { useDialogClosed, useEscape } from './kit/layers';
export { Modal, type ModalProps } from './kit/Modal';
export { memo } from './kit/memo';
export { type MissingRecord, NoOptionsHint } from './kit/NoOptionsHint';
export { Notice, type NoticeProps } from './kit/Notice';
export { PanelEmptyState, type PanelEmptyStateProps } from './kit/PanelEmptyState';
export { PanelSectionTitle } from './kit/PanelSectionTitle';
export { PasswordField, type PasswordFieldProps } from './kit/PasswordField';
export { Pill, type Tone } from './kit/Pill';
export { ProgressBar, type ProgressBarProps } from './kit/ProgressBar';
export { categoryTones, type PhotoKey, type PhotoSources, photoKeys, photoSources } from './kit/photos';
export { type LocalizedText, pickLocalized } from './kit/pick-localized';
export { roleLabel } from './kit/role-label';
export { ScreenHeader, type ScreenHeaderProps } from './kit/ScreenHeader';
export { SecretField, type SecretFieldProps } from './kit/SecretField';
export { type SegmentedTab, SegmentedTabs, type SegmentedTabsProps } from './kit/SegmentedTabs';
export { SideDrawer, type SideDrawerProps } from './kit/SideDrawer';
export { type TabItem, TabList, type TabListProps, TabPanel } from './kit/TabList';
export { Toast, type ToastProps } from './kit/Toast';
