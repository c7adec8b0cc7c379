import { useCredentialModeStore } from './useCredentialModeStore';

const { getCredentialMode, setCredentialMode, resetCredentialMode } = useCredentialModeStore.getState();
const operations = { getMode: getCredentialMode, setMode: setCredentialMode, resetMode: resetCredentialMode };

/** Which journey the client is on. */
export function useCredentialMode() {
  return operations;
}
