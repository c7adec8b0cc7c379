/*
 * Keeps the landing mounted while child routes draw their dialogs over it through the outlet, and
 * shows the refusal that a guard left in the location's state.
 */
import { Outlet, useLocation, useNavigate } from 'react-router';
import { RmErrorDialog } from '../common/RmErrorDialog';
import { LANDING_DIALOGS } from '../paths';
import styles from './Landing.module.css';
import { ServicingLanding } from './ServicingLanding';

/** The landing, and the dialog over it that the address or a guard asks for. */
export function ServicingLandingPage() {
  const navigate = useNavigate();
  const { pathname, state } = useLocation();
  // Compares the end of the address, so any prefix before the dialog's path doesn't matter.
  const isBeneathDialog = LANDING_DIALOGS.some((path) => pathname.endsWith(path));
  // Closing navigates to the same path without state, which clears the flag; replacing the entry
  // keeps "back" from bringing the refusal up again.
  return (
    <>
      <div className={isBeneathDialog ? styles.beneathDialog : undefined}>
        <ServicingLanding />
      </div>
      <Outlet />
      <RmErrorDialog
        showDialogError={state?.wasForClientsOnly === true}
        onClose={() => navigate(pathname, { replace: true })}
      />
    </>
  );
}
