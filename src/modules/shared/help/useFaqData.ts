import { useEffect, useEffectEvent, useState } from 'react';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { useLocale } from '@/services/environment/useLocale';
import { useAssetQuery } from '@/services/http/useAssetQuery';
import { describeFailure } from '@/services/logging/describeFailure';
import { Convertor } from './Convertor';
import { useFaqStore } from './useFaqStore';

/** The help document; fetched when the caller appears before it has been read. */
export function useFaqData() {
  const { getConfigByKey } = useConfig();
  const { getMarket } = useEnvContext();
  const { getLocale } = useLocale();
  const { faqData, faqDataLoaded, setFAQData, setFAQDataLoaded } = useFaqStore();
  const [hasFailed, setHasFailed] = useState(false);
  const endpoint = getConfigByKey(ModuleName.COMMON, 'faqsEndPoint') ?? '';
  const { refetch } = useAssetQuery({ endpoint });

  const load = useEffectEvent(async () => {
    const market = getMarket();
    const { data: response, error } = endpoint ? await refetch() : {};
    if (error) console.error('The help document did not come:', describeFailure(error));
    if (market !== getMarket()) return;

    // The HTTP client has read JSON already.
    const body = response?.data;
    const text = typeof body === 'string' ? body : JSON.stringify(body ?? '');
    const data = response ? Convertor.get(market).convert(text, getLocale()) : null;
    setHasFailed(!data);
    if (data) {
      setFAQData(data);
      setFAQDataLoaded(true);
    }
  });
  useEffect(() => {
    if (!faqDataLoaded) void load();
  }, [faqDataLoaded]);

  return { faqData: faqDataLoaded ? faqData : null, hasFailed };
}
