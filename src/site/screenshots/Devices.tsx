import type { ComponentChildren } from 'preact';
import { appScreenshots, type Device, type Screenshot, type ScreenshotId, screenshotFile } from './catalogue';

const sizes: Record<Device, string> = {
  phone: '(max-width: 760px) 70vw, 300px',
  laptop: '(max-width: 760px) 92vw, 760px',
};

export function ScreenshotImage({ shot, className }: { shot: Screenshot; className?: string }) {
  const { id, widths } = shot;
  return (
    <img
      class={className}
      loading="lazy"
      decoding="async"
      sizes={sizes[shot.device]}
      srcSet={widths.map((width) => `${screenshotFile(id, width)} ${width}w`).join(', ')}
      src={screenshotFile(id, widths[1])}
      width={shot.width}
      height={shot.height}
      alt={shot.alt}
    />
  );
}

export function DeviceFrame({
  device,
  label,
  children,
}: {
  device: Device;
  label: string;
  children: ComponentChildren;
}) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a picture of a device, not a group of fields
    <div class={`dv-${device}`} role="group" aria-label={label}>
      {device === 'phone' ? (
        <div class="dv-screen">
          <i class="dv-island" aria-hidden="true" />
          {children}
        </div>
      ) : (
        <>
          <div class="dv-lid">
            <i class="dv-camera" aria-hidden="true" />
            <div class="dv-screen">{children}</div>
          </div>
          <div class="dv-base" aria-hidden="true" />
        </>
      )}
    </div>
  );
}

export function PhoneScreenshot({ id }: { id: ScreenshotId }) {
  const shot = appScreenshots[id];
  return (
    <DeviceFrame device="phone" label={shot.title}>
      <ScreenshotImage shot={shot} className="is-active" />
    </DeviceFrame>
  );
}
