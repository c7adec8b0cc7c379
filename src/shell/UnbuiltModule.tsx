/*
 * Shows a translated notice in place of a module: bare at the root of a tab, and elsewhere inside
 * a page whose top bar offers a way back.
 */
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { PageWithTopBar } from '@/design-system/page-layout/PageWithTopBar';
import { Notice } from '@/modules/shared/frame/Notice';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useActiveTab } from './landing/useActiveTab';

/** The root of every module that has none of its own yet. */
export function UnbuiltModule() {
  // With the prefix, `t('title')` looks up `modules.unbuilt.title`; `undefined` keeps the default
  // namespace.
  const { t } = useTranslation(undefined, { keyPrefix: 'modules.unbuilt' });
  const { back } = useRouterDirection(useNavigate());
  const { isTabRoot } = useActiveTab();
  const notice = <Notice title={t('title')} message={t('message')} />;
  return isTabRoot ? (
    notice
  ) : (
    <PageWithTopBar mode="L2" backLabel={t('back')} showBell={false} showChat={false} onBack={() => back()}>
      {notice}
    </PageWithTopBar>
  );
}
