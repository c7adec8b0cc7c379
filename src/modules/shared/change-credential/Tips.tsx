import { useEffect, useEffectEvent, useId, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { describeFailure } from '@/services/logging/describeFailure';
import type { CredentialType } from './records';
import styles from './Tips.module.css';
import { useChangeUsernamePasswordAPI } from './useChangeUsernamePasswordAPI';

const TIPS_ID: Record<CredentialType, string> = { username: 'M002001', password: 'M003001' };
const ITEMS = [1, 2, 3, 4, 5].map((place) => `form.tips.list.item-${place}`);

/** What a good password or user name is: the back end's text, or the list of markets that have one. */
export function Tips({ type }: { type: CredentialType }) {
  const { t } = useTranslation(undefined, { keyPrefix: `shared-modules.change-${type}` });
  const { isConfigEnabled } = useConfig();
  const isFetched = isConfigEnabled(ModuleName.LOGIN, 'enableChangePassTipsFromBackend');
  const { html, isLoading } = useFetchedTips(type, isFetched);
  const titleId = useId();

  if (isLoading) return <TipsSkeleton />;
  const items = isFetched ? [] : ITEMS.map((key) => t(key, '')).filter(Boolean);
  if (!html && items.length === 0) return null;
  return (
    <section className={styles.tips} aria-labelledby={titleId}>
      <h2 id={titleId} className={styles.title}>
        {t('form.tips.title')}
      </h2>
      {html ? (
        <SafeHtml html={html} />
      ) : (
        <ul className={styles.list}>
          {items.map((item) => (
            <li key={item}>{item}</li>
          ))}
        </ul>
      )}
    </section>
  );
}

function TipsSkeleton() {
  return (
    <div aria-hidden="true">
      <Skeleton width="30%" />
      <Skeleton count={4} />
    </div>
  );
}

function useFetchedTips(type: CredentialType, isFetched: boolean) {
  const [html, setHtml] = useState('');
  const [isLoading, setIsLoading] = useState(isFetched);
  const { getTips } = useChangeUsernamePasswordAPI();

  const fetchTips = useEffectEvent(async () => {
    try {
      setHtml(await getTips({ tipsId: TIPS_ID[type] }));
    } catch (error) {
      console.error('Failed to fetch tips from backend:', describeFailure(error));
    }
    setIsLoading(false);
  });
  useEffect(() => {
    if (isFetched) void fetchTips();
  }, [isFetched]);

  return { html, isLoading };
}
