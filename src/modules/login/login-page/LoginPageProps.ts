import type { ReactNode } from 'react';

/** What the two forms of the log-in page arrange. */
export interface LoginPageProps {
  header: ReactNode;
  form: ReactNode;
  footer: ReactNode;
  /** While somebody is being logged in, nothing on the page can be reached. */
  isLoading: boolean;
}
