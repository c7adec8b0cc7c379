import { useTranslation } from 'react-i18next';
import { Route, Routes, useNavigate } from 'react-router';
import { PageWithTopBar } from '@/design-system/page-layout/PageWithTopBar';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { Notice } from './Notice';

/** The root of every module that has none of its own yet. */
export function UnbuiltModule() {
  const { t } = useTranslation(undefined, { keyPrefix: 'modules.unbuilt' });
  const { back } = useRouterDirection(useNavigate());
  const notice = <Notice title={t('title')} message={t('message')} />;
  return (
    <Routes>
      <Route index element={notice} />
      <Route
        path="*"
        element={
          <PageWithTopBar mode="L2" showBell={false} showChat={false} onBack={() => back()}>
            {notice}
          </PageWithTopBar>
        }
      />
    </Routes>
  );
}
