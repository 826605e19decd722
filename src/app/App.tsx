/*
 * Draws the whole application: it reads the address and the session, and a Switch picks the page
 * for them. The session object from useSession drives the splash screen, the phone app's redirects
 * and PanelGate, which chooses what stands under /panel. Signing in runs through signedIn, which
 * refreshes the session before it leads to the panel. Small hooks beside App handle scrolling, the
 * phone's listeners and the question before typed work is lost.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { Route, Switch, useLocation } from 'wouter-preact';
import { hideSplash, installNativeListeners } from '../core/device';
import { useLatest } from '../core/hooks';
import { isNative } from '../core/session';
import { askOnLeaving, leave, type LeaveQuestion as Question } from '../core/unsaved';
import { hasAccessFooter } from '../site';
import { Button, Icon, Logo, Toast } from '../ui';
import { translate, useLanguage } from '../ui/translation';
import { NotFoundPage } from './NotFoundPage';
import {
  AccountSecurity,
  InvitePage,
  isPhonePath,
  KeptPlanButton,
  KitPage,
  LeaveQuestion,
  OfflinePlan,
  OrganizationRegistration,
  OrganizerSite,
  Panel,
  ProductAccessFooter,
  PublicCatalog,
  preloadPanel,
  SignInPage,
  StoreMarketplace,
  waiting,
} from './routes';
import { type Session, useSession } from './session';

/** The root: it knows who is signed in and gives every path its page. */
export function App() {
  useLanguage();
  const [path, navigate] = useLocation();
  // Who comes or goes finds no way back to the page that this has settled.
  const lead = (to: string) => navigate(to, { replace: true });
  const session = useSession(lead);
  const { done, user, offline, error } = session;

  useScrollToTop(path);
  useNativeListeners(navigate);
  const { question, closeQuestion } = useLeaveQuestion(path);

  // With somebody signed in, the panel hides the splash screen itself once its data is there.
  const panelShows = !!user && !offline && !error && !user.mfa_enrollment_required;
  // Covers the screens that come up without Panel: sign-in, a session error, the offline plan and
  // the required second-factor enrolment. None of them mounts Panel, so the splash screen has to
  // be hidden from here.
  useEffect(() => {
    if (done && !panelShows) void hideSplash();
  }, [done, panelShows]);

  useEffect(() => {
    // The address itself, not the drawn path: a tapped reminder may have led on while this drawing was under way.
    if (!isNative || !done || isPhonePath(window.location.pathname)) return;
    // Being offline or having an error also leads to /panel, because PanelGate draws the screens
    // for both. Only a settled session with no user, no error and a connection goes to the sign-in
    // page.
    lead(user || offline || error ? '/panel' : '/logowanie');
  }, [done, user, offline, error, path, navigate]);

  // The panel's code starts loading while the session is checked. The check must finish before the
  // move, since PanelGate would still find no user and draw the sign-in form again.
  const signedIn = async () => {
    preloadPanel();
    await session.checkSession();
    lead('/panel');
  };

  // The first matching route wins, so the one without a path has to stay last. The two sign-in
  // routes carry different keys, so that a notice or an error from one does not show up in the
  // other.
  return (
    <>
      <Switch>
        <Route path="/logowanie">
          <SignInPage key="sign-in" onSuccess={signedIn} />
        </Route>
        <Route path="/odzyskaj-haslo">
          <SignInPage key="recover" recover />
        </Route>
        <Route path="/rejestracja">
          <OrganizationRegistration />
        </Route>
        <Route path="/zaproszenie">
          <InvitePage />
        </Route>
        <Route path="/sklep-klubowy">
          <StoreMarketplace />
        </Route>
        <Route path="/zajecia">
          <PublicCatalog />
        </Route>
        <Route path="/organizator/:slug">
          <OrganizerSite />
        </Route>
        <Route path="/s/:alias">
          <OrganizerSite />
        </Route>
        <Route path="/podglad/:alias">
          <OrganizerSite preview />
        </Route>
        <Route path="/panel/*?">
          <PanelGate session={session} onSignedIn={signedIn} />
        </Route>
        {KitPage && (
          <Route path="/kit">
            <KitPage />
          </Route>
        )}
        <Route>
          <NotFoundPage />
        </Route>
      </Switch>
      {!isNative && hasAccessFooter(path) && <ProductAccessFooter />}
      {question && <LeaveQuestion question={question} onClose={closeQuestion} />}
      <Toast onClose={session.clearNotice}>{session.notice}</Toast>
    </>
  );
}

/** What has to be asked before typed work is lost. */
function useLeaveQuestion(path: string) {
  const [question, setQuestion] = useState<Question>();
  const closeQuestion = () => setQuestion(undefined);
  // A layout effect runs before the browser paints, so a question about the former page is not
  // seen over the new one.
  useLayoutEffect(closeQuestion, [path]);
  // Asking is set up only once the dialog's code has loaded, so a question that arrives can be
  // drawn at once.
  useEffect(() => {
    // Without its code the browser asks.
    void LeaveQuestion.preload().then(
      () => askOnLeaving(setQuestion),
      () => undefined,
    );
  }, []);
  return { question, closeQuestion };
}

interface PanelGateProps {
  session: Session;
  onSignedIn: () => Promise<void>;
}

/**
 * The order of the checks matters. An error wins over a known user, enrolment comes before the
 * panel, and a user wins over the offline flag. With no user, offline set and no snapshot, the
 * result is the connection message, not the sign-in form.
 */
function PanelGate({ session, onSignedIn }: PanelGateProps) {
  const { done, error, user, offline, snapshot, pending, retry, openPlan, holdPlan, signOut } = session;
  if (!done) return waiting();
  if (error) return <SessionProblem title={translate('Chwilowa przerwa w połączeniu')} text={error} onRetry={retry} />;
  if (user?.mfa_enrollment_required) {
    return (
      <main class="enrolment-gate">
        <Logo />
        <AccountSecurity required onComplete={session.checkSession} />
        <Button secondary type="button" onClick={() => leave(signOut, { forGood: true })}>
          {translate('Wyloguj się')}
        </Button>
      </main>
    );
  }
  if (user) {
    const keptPlan = isNative && <KeptPlanButton user={user} onOpen={openPlan} />;
    // The key holds both organization and person. If user 7 moves from tenant 3 to 5, it changes
    // from "3|7" to "5|7", and Panel starts afresh without state from the former organization.
    return <Panel key={`${user.tenant_id}|${user.id}`} user={user} onLogout={signOut} keptPlan={keptPlan} />;
  }
  if (offline && snapshot)
    return <OfflinePlan snapshot={snapshot} pending={pending} onRetry={retry} onHold={holdPlan} />;
  if (offline) {
    return (
      <SessionProblem
        title={translate('Brak połączenia')}
        text={translate('Nie możemy połączyć się z Orvano. Sprawdź internet i spróbuj ponownie.')}
        onRetry={retry}
      />
    );
  }
  return <SignInPage onSuccess={onSignedIn} />;
}

function SessionProblem({ title, text, onRetry }: { title: string; text: string; onRetry: () => void }) {
  return (
    <main class="session-problem">
      <div class="card" role="alert">
        <Logo />
        <h1>{title}</h1>
        <p>{text}</p>
        <Button type="button" onClick={onRetry}>
          <Icon name="RefreshCw" size={18} />
          {translate('Spróbuj ponownie')}
        </Button>
      </div>
    </main>
  );
}

/** A new page starts at its top; the first one keeps the place that the browser restores. */
function useScrollToTop(path: string) {
  const previous = useRef(path);
  useEffect(() => {
    // The ref starts with the first path, so the first run finds no difference and does not
    // scroll.
    if (previous.current !== path) window.scrollTo(0, 0);
    previous.current = path;
  }, [path]);
}

function useNativeListeners(navigate: (path: string) => void) {
  // The listeners are installed once, yet they call through this ref and so reach the navigate
  // function of the latest drawing.
  const latest = useLatest(navigate);
  useEffect(() => {
    const installed = installNativeListeners((path) => latest.current(path));
    return () => {
      // Installing is asynchronous. Waiting for its promise removes the listeners even when the
      // component goes away before they are in place.
      void installed.then((remove) => remove());
    };
  }, []);
}
