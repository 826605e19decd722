import account from './en/account';
import app from './en/app';
import calendar from './en/calendar';
import checkin from './en/checkin';
import core from './en/core';
import device from './en/device';
import panel from './en/panel';
import planner from './en/planner';
import resources from './en/resources';
import ui from './en/ui';

/** The whole English catalogue: one flat table from each Polish source text to its English text. */
const messages: Readonly<Record<string, string>> = {
  ...core,
  ...ui,
  ...app,
  ...panel,
  ...account,
  ...device,
  ...resources,
  ...calendar,
  ...checkin,
  ...planner,
};

export default messages;
