/*
 * Puts the landing together: the profile card, the groups of services, the footer and the drawer
 * of useful links. The groups are requested once on mount and come back through useSystemSettings,
 * whose flags choose between skeleton, failure notice and neither. Each group is drawn by the
 * component registered for its id.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { LandingClientFooter } from '@/modules/shared/client-footer/LandingClientFooter';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { UsefulLinkDrawer } from '@/modules/shared/help/UsefulLinkDrawer';
import { useServicingStore } from '../stores/useServicingStore';
import { CustomerProfile } from './CustomerProfile';
import { DigitalServicesSection } from './DigitalServicesSection';
import { LandingSection } from './defaultServicingData';
import styles from './Landing.module.css';
import { LandingSkeleton } from './LandingSkeleton';
import { ServiceGroup } from './ServiceGroup';
import { useSystemSettings } from './useSystemSettings';

/**
 * Groups whose id isn't listed here are skipped, so a new kind of group needs an entry before it
 * shows. The key may be undefined because a service's id is optional.
 */
const SECTIONS = new Map<string | undefined, typeof ServiceGroup>([
  [LandingSection.DIGITAL_SERVICES, DigitalServicesSection],
  [LandingSection.OTHER_LINKS, ServiceGroup],
]);

/** The first page of the services tab. */
export function ServicingLanding() {
  const { getSystemSettings, systemData, systemLoaded, systemFailed } = useSystemSettings();
  const { activeCategory, setActiveCategory } = useServicingStore();

  // Before the first paint: the built-in groups need no skeleton.
  const load = useEffectEvent(() => void getSystemSettings());
  // The empty list makes this run once per mount. The effect event still calls the
  // getSystemSettings of the latest render, so it needn't be a dependency. A layout effect runs
  // before the browser paints, which a plain effect doesn't promise.
  useLayoutEffect(() => load(), []);

  return (
    <>
      <div className={styles.servicingLandingContainer}>
        <div className={styles.navigationCard}>
          <CustomerProfile />
        </div>
        <div className={styles.landingContainer}>
          {!systemLoaded &&
            (systemFailed ? (
              <FailureNotice className={styles.failure} onRetry={getSystemSettings} />
            ) : (
              <LandingSkeleton />
            ))}
          {systemData.map((service) => {
            // A capital letter is needed for JSX to take the variable as a component.
            const Section = SECTIONS.get(service.id);
            return Section && <Section key={service.id} serviceData={service} />;
          })}
          <LandingClientFooter />
        </div>
      </div>
      <UsefulLinkDrawer
        appendToRoot
        visible={activeCategory.id === 'about'}
        onClose={() => setActiveCategory({})}
      />
    </>
  );
}
