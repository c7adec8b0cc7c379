import { useGlobalComponentsStore } from './useGlobalComponentsStore';

const { setLoading, setMessage, resetMessage } = useGlobalComponentsStore.getState();

const operations = {
  show: (message?: string): void => {
    setLoading(true);
    setMessage(message);
  },
  hide: (): void => {
    setLoading(false);
    resetMessage();
  },
};

/** The application's one loading overlay. Calls are not counted: one `hide` ends every `show`. */
export function useLoading() {
  return operations;
}
