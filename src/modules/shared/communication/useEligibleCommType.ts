import { useSystemPreferenceStore } from '@/services/navigation/useSystemPreferenceStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { isFields } from '@/services/unknownValues';

/** The codes of the ways in which a client may reach the bank. */
const ContactUsCategory = {
  relvo: 'C2RM',
  c2Chat: 'CHAT',
  c2Call: 'CALL',
  c2Video: 'VIDEO',
  mail: 'MAIL',
} as const;

/** Reads a list such as "S|CHAT|CALL|PRI"; codes that are no way to reach the bank stand in it too. */
export function readChannels(communicationType: unknown) {
  const codes: readonly string[] = typeof communicationType === 'string' ? communicationType.split('|') : [];
  return {
    showRelvo: codes.includes(ContactUsCategory.relvo),
    showC2Chat: codes.includes(ContactUsCategory.c2Chat),
    showMail: codes.includes(ContactUsCategory.mail),
    showC2Call: codes.includes(ContactUsCategory.c2Call),
    showC2Video: codes.includes(ContactUsCategory.c2Video),
  };
}

/** The ways in which this client may reach the bank; before the log-in those that are open to everybody. */
export function useEligibleCommType() {
  const isLoggedOut = useAuthStatusStore(({ status }) => status === AuthStatus.UNAUTHENTICATED);
  const ofClient = useUserContextStore(({ commonContext }) => commonContext.communicationType);
  const hub = useSystemPreferenceStore(({ systemPreference }) => systemPreference.communicationHub);
  const ofEverybody = isFields(hub) && isFields(hub.prelogin) ? hub.prelogin.communicationType : undefined;
  return readChannels(isLoggedOut ? ofEverybody : ofClient);
}
