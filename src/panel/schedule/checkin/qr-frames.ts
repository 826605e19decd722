/** Reads a QR code from the video's current frame; undefined when there is none in it. */
export type FrameDecoder = (video: HTMLVideoElement) => Promise<string | undefined>;

interface Detector {
  detect(source: HTMLVideoElement): Promise<{ rawValue: string }[]>;
}
interface DetectorClass {
  new (options: { formats: string[] }): Detector;
  getSupportedFormats?: () => Promise<string[]>;
}

/** The platform's own detector where it reads QR codes, else a reader fetched now; undefined when neither is to be had. */
export async function createQrFrameDecoder(): Promise<FrameDecoder | undefined> {
  return (await platformDecoder()) ?? (await pixelDecoder());
}

async function platformDecoder(): Promise<FrameDecoder | undefined> {
  const { BarcodeDetector } = globalThis as { BarcodeDetector?: DetectorClass };
  if (!BarcodeDetector) return;
  try {
    const formats = await BarcodeDetector.getSupportedFormats?.().catch(() => ['qr_code']);
    if (formats && !formats.includes('qr_code')) return;
    const detector = new BarcodeDetector({ formats: ['qr_code'] });
    return async (video) => (await detector.detect(video))[0]?.rawValue;
  } catch {
    return;
  }
}

async function pixelDecoder(): Promise<FrameDecoder | undefined> {
  try {
    const { default: readQr } = await import('qr/decode.js');
    const surface = document.createElement('canvas');
    const context = surface.getContext('2d', { willReadFrequently: true });
    if (!context) return;
    return async (video) => {
      const { videoWidth: width, videoHeight: height } = video;
      if (!width || !height) return;
      // The middle of the frame, scaled down.
      const crop = Math.round(0.85 * Math.min(width, height));
      const side = Math.min(560, crop);
      if (surface.width !== side) {
        surface.width = side;
        surface.height = side;
      }
      context.drawImage(video, (width - crop) / 2, (height - crop) / 2, crop, crop, 0, 0, side, side);
      const { data } = context.getImageData(0, 0, side, side);
      try {
        return readQr({ width: side, height: side, data }) || undefined;
      } catch {
        // A frame without a readable code is the ordinary case.
        return;
      }
    };
  } catch {
    return;
  }
}
