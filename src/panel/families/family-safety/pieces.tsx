/*
 * Small shared parts for the family safety views: a tab list joined to its panel, a line with the
 * outcome of an action, and an avatar with one letter.
 */
import type { ComponentChildren } from 'preact';
import { Avatar, type IconName, ScreenOutcome, TabList, TabPanel } from '../../../ui';
import type { SafetyAction } from './safety-action';
import { initialLetter } from './words';

interface TabsProps<Key extends string> {
  label: string;
  tabs: readonly { key: Key; label: string; icon: IconName }[];
  value: Key;
  onChange: (key: Key) => void;
  /** What the chosen tab shows. */
  children: ComponentChildren;
}

/**
 * The tab list and the panel refer to each other by fixed ids, so two of these on one page would
 * share them. The caller picks the content; only the matching `value` ties it to the list.
 */
export function SafetyTabs<Key extends string>({ tabs, children, ...list }: TabsProps<Key>) {
  return (
    <>
      <TabList {...list} id="fs" panelId="fs-panel" items={tabs} className="ov-segments is-page fs-tabs" />
      <TabPanel id="fs" panelId="fs-panel" value={list.value} className="screen fs-panel">
        {children}
      </TabPanel>
    </>
  );
}

/** `errorElsewhere`: an open dialog or form shows the error beside its own buttons. */
export function SafetyStatusLine({ action, errorElsewhere }: { action: SafetyAction; errorElsewhere?: boolean }) {
  return <ScreenOutcome error={errorElsewhere ? '' : action.error} notice={action.status} busy={action.busy} />;
}

/**
 * The avatar gets the letter instead of the name, or "?" when the name is blank.
 */
export function Initial({ id, name, size = 36 }: { id: string; name: string; size?: number }) {
  return <Avatar id={id} name={initialLetter(name)} size={size} />;
}
