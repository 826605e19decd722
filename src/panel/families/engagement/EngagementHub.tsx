/*
 * Picks what a signed-in user sees of the engagement section. The role gives an audience, the
 * audience gives the permitted tabs, and the current tab gives the content. The choice of tab is
 * local state, while the shared data set and `onDone` are handed down to the tabs that need them.
 * A role without an audience gets an empty state instead.
 */
import { useState } from 'preact/hooks';
import type { BootstrapData } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import { isStaff, type SessionUser } from '../../../core/session';
import { PanelEmptyState, ScreenIntro, TabList, TabPanel } from '../../../ui';
import { translate } from '../../../ui/translation';
import { audienceOf, type EngagementTab, engagementTabs } from './audiences';
import { MakeupDecisionLog } from './proposals/MakeupDecisionLog';
import { ParentMakeupProposals } from './proposals/ParentMakeupProposals';
import { ParentRenewalOffers } from './renewals/ParentRenewalOffers';
import { RenewalCampaigns } from './renewals/RenewalCampaigns';
import { AttendanceSignals } from './signals/AttendanceSignals';
import './engagement.css';

interface Props {
  user: SessionUser;
  data: BootstrapData;
  onDone: Reload;
}

/** Keeping families with the organization: renewals, make-up proposals and attendance signals, by role. */
export function EngagementHub({ user, data, onDone }: Props) {
  // Stays undefined until a tab is clicked. The hook must run before the early return below, so
  // that hooks keep their order between renders.
  const [chosen, setChosen] = useState<EngagementTab>();
  const audience = audienceOf(user.role);
  if (!audience) {
    return (
      <PanelEmptyState
        title={translate('Ta sekcja nie jest dostępna dla Twojej roli')}
        text={translate('Wybierz moduł z nawigacji.')}
      />
    );
  }

  const { title, lead, tabs } = audience;
  // A choice counts while the role still offers it. With `signals` chosen and the tabs `offers`
  // and `makeup`, the hub falls back to `offers`.
  const tab = chosen && tabs.includes(chosen) ? chosen : tabs[0];
  const staff = isStaff(user.role);
  // Elements for the four tabs are created here, but just the picked one is rendered, so the
  // others neither mount nor start their hooks.
  const content = {
    renewals: <RenewalCampaigns known={data.groups ?? []} onDone={onDone} />,
    offers: <ParentRenewalOffers onDone={onDone} />,
    makeup: staff ? <MakeupDecisionLog /> : <ParentMakeupProposals onDone={onDone} />,
    signals: <AttendanceSignals isStaff={staff} staff={data.staff ?? []} onDone={onDone} />,
  }[tab];

  return (
    <div class="screen eng-hub">
      <ScreenIntro eyebrow={translate('ZAANGAŻOWANIE')} title={translate(title)} text={translate(lead)} />
      {tabs.length > 1 ? (
        <>
          <TabList
            id="eng"
            look="page"
            label={translate('Sekcje zaangażowania')}
            value={tab}
            onChange={setChosen}
            items={tabs.map((key) => ({
              key,
              icon: engagementTabs[key].icon,
              label: translate(engagementTabs[key].label),
            }))}
          />
          <TabPanel id="eng" value={tab}>
            {content}
          </TabPanel>
        </>
      ) : (
        content
      )}
    </div>
  );
}
