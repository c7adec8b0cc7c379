import { createContext, type ReactNode, use, useMemo } from 'react';

interface ServiceContextValue {
  expBaseUrl: string;
  cslBaseUrl: string;
  assetBaseUrl: string;
}

const ServiceContext = createContext<ServiceContextValue>({
  expBaseUrl: '',
  cslBaseUrl: '',
  assetBaseUrl: '',
});

export interface ServiceContextProviderProps {
  expBaseUrl: string;
  cslBaseUrl?: string;
  assetBaseUrl?: string;
  /** Lets these base URLs win over those of an enclosing provider. */
  override?: boolean;
  children?: ReactNode;
}

/** Hands the base URLs down the tree. What an enclosing provider has set stays, unless `override` is given. */
export function ServiceContextProvider({
  expBaseUrl,
  cslBaseUrl = '',
  assetBaseUrl = '',
  override = false,
  children,
}: ServiceContextProviderProps) {
  const outer = useService();
  const kept = override ? undefined : outer;
  const value = {
    expBaseUrl: kept?.expBaseUrl || expBaseUrl,
    cslBaseUrl: kept?.cslBaseUrl || cslBaseUrl,
    assetBaseUrl: kept?.assetBaseUrl || assetBaseUrl,
  };
  const stableValue = useMemo(
    () => ({
      expBaseUrl: value.expBaseUrl,
      cslBaseUrl: value.cslBaseUrl,
      assetBaseUrl: value.assetBaseUrl,
    }),
    [value.expBaseUrl, value.cslBaseUrl, value.assetBaseUrl],
  );
  return <ServiceContext value={stableValue}>{children}</ServiceContext>;
}

/** The base URLs in force here. */
export function useService(): ServiceContextValue {
  return use(ServiceContext);
}
