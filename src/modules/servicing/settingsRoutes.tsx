/*
 * Maps the addresses of settings and security to their pages, and sets which guards stand before
 * each. The guards are routes without a path that wrap others: ClientsOnly comes outermost, then
 * SorvikGuard for its one branch, then OtpGuard, so that a client who is turned away further out
 * is not asked for a code. Success pages stand outside OtpGuard. The dialogs are children of the
 * landing, which stays in place beneath them, and the empty index route is the landing with no
 * dialog.
 */
import { Route } from 'react-router';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { OtpGuard } from '@/modules/shared/one-time-password/OtpGuard';
import { DeactivateBiometric } from './biometrics/DeactivateBiometric';
import { CifSuccess } from './cifs/CifSuccess';
import { ClientsOnly } from './common/ClientsOnly';
import { SuccessResult } from './common/SuccessResult';
import { SuccessResultType as Result } from './common/SuccessResultType';
import { ChooseLanguage } from './landing/ChooseLanguage';
import { ServicingLandingPage } from './landing/ServicingLandingPage';
import { SorvikGuard } from './sorvik/SorvikGuard';

/**
 * Each lazy page gets a function that imports its module and picks the named export, so its code
 * stays out of the chunk that holds this table. The import path has to remain a literal, or the
 * bundler can't find the module to split off. The landing, its dialogs, the guards and the success
 * pages are imported directly.
 */
const ServicingPostOtpEntry = lazyPage(
  async () => (await import('./one-time-password/ServicingPostOtpEntry')).ServicingPostOtpEntry,
);
/**
 * Its route is in openSettingsRoutes, but that of its success page is in settingsRoutes;
 * ClientsOnly wraps both.
 */
const ManageAlerts = lazyPage(async () => (await import('./alerts/ManageAlerts')).ManageAlerts);
const ManageBiometric = lazyPage(async () => (await import('./biometrics/ManageBiometric')).ManageBiometric);
/**
 * Stands outside ClientsOnly, as FXRate does, so a relationship manager can open it.
 */
const Setting = lazyPage(async () => (await import('./category/Setting')).Setting);
const AddCif = lazyPage(async () => (await import('./cifs/AddCif')).AddCif);
const ManageCif = lazyPage(async () => (await import('./cifs/ManageCif')).ManageCif);
/**
 * Shares one OtpGuard with StatementLanguage; the CIF and Sorvik pages have guards of their own in
 * their branches.
 */
const ChangePasswordPage = lazyPage(
  async () => (await import('./credentials/ChangePasswordPage')).ChangePasswordPage,
);
/**
 * Receives its type from the route, so the lazy wrapper has to pass props on.
 */
const ChangeUsername = lazyPage(async () => (await import('./credentials/ChangeUsername')).ChangeUsername);
const FXRate = lazyPage(async () => (await import('./fx-rates/FXRate')).FXRate);
const LoginSecurityReview = lazyPage(
  async () => (await import('./login-history/LoginSecurityReview')).LoginSecurityReview,
);
const ManageScreenShot = lazyPage(
  async () => (await import('./screenshots/ManageScreenShot')).ManageScreenShot,
);
const ConnectSorvikPage = lazyPage(
  async () => (await import('./sorvik/ConnectSorvikPage')).ConnectSorvikPage,
);
const SorvikPage = lazyPage(async () => (await import('./sorvik/SorvikPage')).SorvikPage);
const StatementLanguage = lazyPage(
  async () => (await import('./statement-language/StatementLanguage')).StatementLanguage,
);
const ManageSubscriptions = lazyPage(
  async () => (await import('./subscriptions/ManageSubscriptions')).ManageSubscriptions,
);
const ManageZvKey = lazyPage(async () => (await import('./zv-key/ManageZvKey')).ManageZvKey);

/** It stands outside the module's own guard, like the notices from which it is opened. */
export const openSettingsRoutes = (
  <Route element={<ClientsOnly />}>
    <Route path="alerts/manage" element={<ManageAlerts />} />
  </Route>
);

/**
 * An element and not a component, because React Router reads the tree itself and accepts only
 * Route and Fragment as children; a component around these routes would make it throw. The list
 * and the adding of a CIF lie below the same OtpGuard. The success addresses are matched apart
 * from them: "manage-cif/add/success/7" gives CifSuccess the cifId "7", while "manage-cif/add"
 * leads to the guarded page. ClientsOnly is added where settingsRoutes takes this branch in.
 */
const cifRoutes = (
  <Route path="manage-cif">
    <Route element={<OtpGuard />}>
      <Route index element={<ManageCif />} />
      <Route path="add" element={<AddCif />} />
    </Route>
    <Route path="add/success/:cifId" element={<CifSuccess type={Result.MANAGE_CIF_ADD} />} />
    <Route path="remove/success/:cifId" element={<CifSuccess type={Result.MANAGE_CIF_REMOVE} />} />
  </Route>
);

/**
 * SorvikGuard wraps the whole branch, success pages included, and has to stay outside OtpGuard:
 * the other way round, a client without the service would be sent a code for pages that are closed
 * to him. The success pages name "/sorvik" as the address to go on to, and that one is behind
 * OtpGuard again.
 */
const sorvikRoutes = (
  <Route path="sorvik" element={<SorvikGuard />}>
    <Route element={<OtpGuard />}>
      <Route index element={<SorvikPage />} />
      <Route path="connect" element={<ConnectSorvikPage />} />
    </Route>
    <Route
      path="connect/success"
      element={<SuccessResult type={Result.SORVIK_CONNECT} redirectTo="/sorvik" />}
    />
    <Route
      path="disconnect/success"
      element={<SuccessResult type={Result.SORVIK_DISCONNECT} redirectTo="/sorvik" />}
    />
  </Route>
);

/** The landing and the pages of settings and security. */
export const settingsRoutes = (
  <>
    <Route path="/" element={<ServicingLandingPage />}>
      <Route index element={null} />
      <Route path="choose-language" element={<ChooseLanguage />} />
      <Route path="deactivate-biometric" element={<DeactivateBiometric />} />
    </Route>
    <Route
      path="deactivate-biometric/touch-success"
      element={<SuccessResult type={Result.DEACTIVATE_BIOMETRIC_TOUCH} />}
    />
    <Route
      path="deactivate-biometric/face-success"
      element={<SuccessResult type={Result.DEACTIVATE_BIOMETRIC_FACE} />}
    />
    <Route path="post-otp-entry" element={<ServicingPostOtpEntry />} />
    <Route path="settings/:serviceId/:categoryId" element={<Setting />} />
    <Route path="fxRates" element={<FXRate />} />

    <Route element={<ClientsOnly />}>
      <Route path="biometric/manageBiometric" element={<ManageBiometric />} />
      <Route path="change-username" element={<ChangeUsername type="username" />} />
      <Route path="zv-key/manage" element={<ManageZvKey />} />
      <Route path="screenshot/manage" element={<ManageScreenShot />} />
      <Route path="login-history" element={<LoginSecurityReview />} />
      <Route path="alerts/manage/success" element={<SuccessResult type={Result.MANAGE_ALERTS} />} />
      <Route path="manage-subscriptions" element={<ManageSubscriptions />} />
      <Route
        path="manage-subscriptions/success"
        element={<SuccessResult type={Result.MANAGE_SUBSCRIPTIONS} />}
      />
      <Route element={<OtpGuard />}>
        <Route path="change-password" element={<ChangePasswordPage />} />
        <Route path="statement-language" element={<StatementLanguage />} />
      </Route>
      <Route path="change-password/success" element={<SuccessResult type={Result.CHANGE_CREDENTIAL} />} />
      <Route path="statement-language/success" element={<SuccessResult type={Result.STATEMENT_LANGUAGE} />} />
      {cifRoutes}
      {sorvikRoutes}
    </Route>
  </>
);
