/*
 * Draws the tab bar of an opened tournament and the one panel that belongs to the chosen tab. The
 * chosen tab and the round of the games tab are held by the parent, so they outlast the panel,
 * which is taken down on a switch.
 */
import { TabList, TabPanel } from '../../../ui';
import { translate } from '../../../ui/translation';
import { EntrantList } from './EntrantList';
import type { RoundChoice } from './FixtureList';
import { GamesTab } from './GamesTab';
import type { DeskProps } from './page';
import { TournamentLogistics } from './TournamentLogistics';
import { TournamentOperationsDesk } from './TournamentOperationsDesk';
import { TournamentRegistrationDesk } from './TournamentRegistrationDesk';
import { TournamentStats } from './TournamentStats';
import { type TabKey, tabsOf } from './tournament';

interface Props extends DeskProps, RoundChoice {
  error: string;
  tab: TabKey;
  setTab: (tab: TabKey) => void;
}

/**
 * The rest, `desk`, is what the desks have in common and is passed on whole.
 */
export function TournamentTabs({ error, tab, setTab, round, setRound, ...desk }: Props) {
  const { tournament, onOpen } = desk;
  // Optional parts of the tournament. Where one is missing, its panel stays empty even if its tab
  // is named, and the check also gives the desks below a value that is surely there.
  const { registration, checkins, logistics } = tournament;
  return (
    <>
      <TabList
        id="trn"
        panelId="trn-panel"
        label={translate('Widoki turnieju')}
        items={tabsOf(tournament)}
        value={tab}
        onChange={setTab}
      />
      <TabPanel id="trn" panelId="trn-panel" value={tab} className="screen">
        {tab === 'games' && <GamesTab tournament={tournament} round={round} setRound={setRound} onOpen={onOpen} />}
        {tab === 'entrants' && <EntrantList {...desk} />}
        {tab === 'stats' && <TournamentStats tournament={tournament} />}
        {tab === 'operations' && checkins && <TournamentOperationsDesk {...desk} />}
        {tab === 'registration' && registration && (
          <TournamentRegistrationDesk {...desk} registration={registration} error={error} />
        )}
        {tab === 'logistics' && logistics && <TournamentLogistics {...desk} logistics={logistics} />}
      </TabPanel>
    </>
  );
}
