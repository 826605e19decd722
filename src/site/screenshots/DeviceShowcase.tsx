import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { useInView, useReducedMotion } from '../../core/hooks';
import { classNames, Icon, TabList } from '../../ui';
import { tie } from '../parts/text';
import { appScreenshots, type ShowcaseRole, showcaseSets } from './catalogue';
import { DeviceFrame, ScreenshotImage } from './Devices';

/** The progress bar's animation in devices.css takes as long. */
const period = 5200;

interface DeviceShowcaseProps {
  set?: ShowcaseRole;
  compact?: boolean;
  autoplay?: boolean;
}

/** One role's screens in its device. They take turns while in view, until the visitor picks one. */
export function DeviceShowcase({ set = 'organizer', compact = false, autoplay = true }: DeviceShowcaseProps) {
  return <Showcase key={set} set={set} compact={compact} autoplay={autoplay} />;
}

function Showcase({ set, compact, autoplay }: Required<DeviceShowcaseProps>) {
  const { device, lead, ids } = showcaseSets[set];
  const [active, setActive] = useState(ids[0]);
  const [picked, setPicked] = useState(false);
  const outer = useRef<HTMLDivElement>(null);
  const inView = useInView(outer, { once: false, threshold: 0.35 });
  const reducedMotion = useReducedMotion();

  const rotates = autoplay && !picked && inView && !reducedMotion;
  useLayoutEffect(() => {
    if (!rotates) return;
    const timer = setInterval(() => setActive((id) => ids[ids.indexOf(id) + 1] ?? ids[0]), period);
    return () => clearInterval(timer);
  }, [rotates]);

  const tabs = ids.map((id) => ({
    key: id,
    icon: appScreenshots[id].icon,
    label: (
      <>
        <b>{tie(appScreenshots[id].title)}</b>
        {!compact && <small>{tie(appScreenshots[id].description)}</small>}
        {rotates && id === active && <i class="dv-progress" />}
      </>
    ),
  }));

  return (
    <div ref={outer} class={classNames('dv-showcase', `dv-showcase-${device}`, compact && 'dv-compact')}>
      {/* No TabPanel: the stage stays while its screens fade across. */}
      <div id={`dv-${set}`} class="dv-stage" role="tabpanel" aria-labelledby={`dv-${set}-tab-${active}`}>
        <DeviceFrame device={device} label={`${lead}: ${appScreenshots[active].title}`}>
          {ids.map((id) => (
            <ScreenshotImage key={id} shot={appScreenshots[id]} className={id === active ? 'is-active' : undefined} />
          ))}
        </DeviceFrame>
        <p class="dv-caption">
          <Icon name="ShieldCheck" size={14} />
          Widok aplikacji
        </p>
      </div>
      <TabList
        id={`dv-${set}`}
        panelId={`dv-${set}`}
        className="dv-menu"
        label={lead}
        items={tabs}
        value={active}
        onChange={(id) => {
          setPicked(true);
          setActive(id);
        }}
      />
    </div>
  );
}
