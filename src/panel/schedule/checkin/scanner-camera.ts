/*
 * Runs the camera for the scanner: obtains a stream, attaches it to the video element and reads
 * frames until a newer start, a stop or a failure ends the loop. The run number is what ties this
 * together: release raises it, and startScannerCamera compares its own number after each wait that
 * matters. The wanted flag records the user's wish separately from the stream, so that a hidden
 * page can give up the camera and take it back on return. Found texts and failures go to the
 * caller's latest callbacks.
 */
import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { isPageVisible, useLatest } from '../../../core/hooks';
import { text } from '../../../ui/translation';
import { createQrFrameDecoder, type FrameDecoder } from './qr-frames';

export type CameraPhase = 'off' | 'starting' | 'on' | 'paused' | 'denied' | 'unavailable' | 'error';

interface CameraState {
  phase: CameraPhase;
  /** A Polish source text for the phases that need a word of explanation. */
  message: string;
}

/**
 * Milliseconds of rest between two looks at the video.
 */
const pause = 200;

const off: CameraState = { phase: 'off', message: '' };
const noReader: CameraState = {
  phase: 'unavailable',
  message: text('Ta przeglądarka nie odczytuje kodów QR. Wpisz kod ręcznie.'),
};

/**
 * Browsers withhold mediaDevices from pages without a secure context, so that case gets its own
 * explanation.
 */
function noCamera(): CameraState {
  return {
    phase: 'unavailable',
    message: window.isSecureContext
      ? text('To urządzenie nie udostępnia aparatu. Wpisz kod ręcznie.')
      : text('Aparat działa w aplikacji lub na stronie otwartej przez HTTPS. Wpisz kod ręcznie.'),
  };
}

/** What the system's refusal of the camera means to the person who holds the phone. */
function cameraFailure(name: string): CameraState {
  // Sorted by the name of the DOMException. Refusals become 'denied', a missing or unsuitable
  // camera 'unavailable', and the rest 'error', where another try may help.
  if (name === 'NotAllowedError' || name === 'SecurityError') {
    return {
      phase: 'denied',
      message: text(
        'Brak zgody na użycie aparatu. Zezwól na dostęp do aparatu w ustawieniach telefonu lub przeglądarki albo wpisz kod ręcznie.',
      ),
    };
  }
  if (name === 'NotFoundError' || name === 'OverconstrainedError') {
    return { phase: 'unavailable', message: text('Nie znaleziono aparatu w tym urządzeniu. Wpisz kod ręcznie.') };
  }
  const message =
    name === 'NotReadableError' || name === 'AbortError'
      ? text('Aparat jest używany przez inną aplikację. Zamknij ją i spróbuj ponownie.')
      : text('Nie udało się uruchomić aparatu. Spróbuj ponownie albo wpisz kod ręcznie.');
  return { phase: 'error', message };
}

/**
 * The camera of the scanner. Every start has a number: whatever an older start still brings is dropped, and the camera
 * it obtained is released.
 */
export function useScannerCamera(onText: (text: string) => Promise<void>, onFailure: () => void) {
  const [state, setState] = useState(off);
  const video = useRef<HTMLVideoElement>(null);
  const stream = useRef<MediaStream | undefined>(undefined);
  const decoder = useRef<FrameDecoder | undefined>(undefined);
  const run = useRef(0);
  // Stays true after a failure, so returning to the page, for instance from the settings where
  // access was granted, tries again. Only stop and unmounting clear it.
  const wanted = useRef(false);
  // The callbacks are new on each render; reading them through a ref keeps the start function
  // stable and the running loop up to date.
  const latest = useLatest({ onText, onFailure });

  // Raising the number ends a running loop and invalidates a pending start. Stopping the tracks is
  // what actually frees the camera; clearing srcObject alone would not.
  const release = useCallback(() => {
    run.current++;
    for (const track of stream.current?.getTracks() ?? []) track.stop();
    stream.current = undefined;
    if (video.current) video.current.srcObject = null;
  }, []);

  // Releases first, so a failure found after the stream was obtained, such as a missing decoder,
  // does not leave the camera on.
  const fail = useCallback(
    (state: CameraState) => {
      release();
      setState(state);
      latest.current.onFailure();
    },
    [release],
  );

  const startScannerCamera = useCallback(async () => {
    release();
    wanted.current = true;
    // Read after release(), which has just raised the number; taken earlier, this start would
    // count as outdated at once.
    const mine = run.current;
    const isCurrent = () => mine === run.current;
    if (!navigator.mediaDevices?.getUserMedia) return fail(noCamera());
    setState({ phase: 'starting', message: '' });
    try {
      const camera = await navigator.mediaDevices.getUserMedia({
        video: { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } },
        audio: false,
      });
      // The dialog may have been closed during the permission question. This stream was never
      // stored, so release could not reach it and its tracks are stopped here.
      if (!isCurrent()) {
        for (const track of camera.getTracks()) track.stop();
        return;
      }
      stream.current = camera;
      if (video.current) {
        video.current.srcObject = camera;
        // play() rejects when the stream is replaced or removed before playback begins; that is no
        // failure of the camera.
        video.current.play().catch(() => undefined);
      }
    } catch (problem) {
      // An outdated start stays silent, since the state now belongs to its successor.
      if (isCurrent()) fail(cameraFailure(problem instanceof Error ? problem.name : ''));
      return;
    }
    // Kept for later starts. If none could be made, the value stays undefined and the next start
    // tries again.
    decoder.current ??= await createQrFrameDecoder();
    if (!isCurrent()) return;
    if (!decoder.current) return fail(noReader);
    setState({ phase: 'on', message: '' });
    while (isCurrent()) {
      const frame = video.current;
      if (frame && frame.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA && isPageVisible()) {
        // A failed detection counts as a frame without a code, so it does not end the loop.
        const found = await decoder.current(frame).catch(() => undefined);
        // Checked again because the run may have ended during decoding. Awaiting the callback
        // holds back further frames until the code has been dealt with.
        if (found && isCurrent()) await latest.current.onText(found);
      }
      await new Promise((done) => setTimeout(done, pause));
    }
  }, [release, fail]);

  // Clearing wanted keeps a later return to the page from switching the camera on again.
  const stop = useCallback(() => {
    wanted.current = false;
    release();
    setState(off);
  }, [release]);

  useEffect(() => {
    const onVisibility = () => {
      if (!wanted.current) return;
      if (isPageVisible()) {
        // Without a stream the camera was given up on hiding or had failed, so a full new start is
        // needed.
        if (!stream.current) void startScannerCamera();
      } else if (stream.current) {
        release();
        setState({ phase: 'paused', message: '' });
      }
    };
    document.addEventListener('visibilitychange', onVisibility);
    // Unmounting also ends the scan loop, which would otherwise keep running with the camera on.
    return () => {
      document.removeEventListener('visibilitychange', onVisibility);
      wanted.current = false;
      release();
    };
  }, [startScannerCamera, release]);

  return { ...state, video, startScannerCamera, stop };
}
