import { CollapsiblePanel } from '@/design-system/collapsible/CollapsiblePanel';
import { ShieldCheck } from '@/icons/ShieldCheck';
import { useModuleVersionStore } from '@/services/logging/useModuleVersionStore';
import styles from './ModuleVersions.module.css';
import { useDrawerTexts } from './useDrawerTexts';

/** What this build is made of. */
export function ModuleVersions() {
  const { t } = useDrawerTexts();
  const { moduleVersions } = useModuleVersionStore();
  return (
    <CollapsiblePanel
      title={t('about-drawer.module-versions.title')}
      leftIcon={<ShieldCheck aria-hidden />}
      expandElement={
        <dl className={styles.versions}>
          {Object.entries(moduleVersions).map(([name, version]) => (
            <div key={name} className={styles.row}>
              <dt>{name}</dt>
              <dd>{version}</dd>
            </div>
          ))}
        </dl>
      }
    />
  );
}
