import account from './en/account';
import app from './en/app';
import attendance from './en/attendance';
import calendar from './en/calendar';
import checkin from './en/checkin';
import core from './en/core';
import dashboard from './en/dashboard';
import dayPlan from './en/day-plan';
import device from './en/device';
import family from './en/family';
import panel from './en/panel';
import passes from './en/passes';
import planner from './en/planner';
import resources from './en/resources';
import server from './en/server';
import staffing from './en/staffing';
import ui from './en/ui';

/** The whole English catalogue: one flat table from each Polish source text to its English text. */
const messages: Readonly<Record<string, string>> = {
  ...account,
  ...app,
  ...attendance,
  ...calendar,
  ...checkin,
  ...core,
  ...dashboard,
  ...dayPlan,
  ...device,
  ...family,
  ...panel,
  ...passes,
  ...planner,
  ...resources,
  ...server,
  ...staffing,
  ...ui,
};

export { server };
export default messages;
