/*
 * Turns a group's service items into the buttons that ServiceContainer draws. Items are first
 * fitted to the device, which may drop or relabel the biometric one, and then worded, given an
 * icon and marked as disabled for a relationship manager.
 */
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { BiometricType } from '@/services/bridge/records';
import { findServiceIcon } from '../common/serviceIconMap';
import { useIsRmUser } from '../common/useIsRmUser';
import type { Service, ServiceItem } from '../stores/serviceRecords';
import { ITEM_LABELS } from './defaultServicingData';
import { ServiceContainer } from './ServiceContainer';
import { useEnabledBiometricType } from './useEnabledBiometricType';
import { useServiceText } from './useServiceText';

/** The group of round buttons, as this user and this device can use them. */
export function DigitalServicesSection({ serviceData }: { serviceData: Service }) {
  const word = useServiceText();
  const isManager = useIsRmUser();
  const isDesktopWidth = useIsDesktopWidth();
  const biometricType = useEnabledBiometricType();

  // Returning an empty array makes flatMap drop the item. The biometric item is known by its
  // displayed text, not by its url, so it is left out on a wide screen and until the phone has
  // reported an enabled type.
  const fitToDevice = (item: ServiceItem): ServiceItem | [] => {
    if (word(item.label) !== word(`${ITEM_LABELS}.deactivateFaceId`)) return item;
    if (isDesktopWidth || !biometricType) return [];
    return biometricType === BiometricType.FACE
      ? { ...item, iconName: 'FaceIDDXA' }
      : { ...item, iconName: 'TouchIDDXA', label: `${ITEM_LABELS}.deactivateFingerprint` };
  };

  const serviceItems = (serviceData.serviceItems ?? [])
    .flatMap(fitToDevice)
    .map(({ iconName, label, url, rmEnable }) => {
      // For a manager an item without rmEnable stays in the list but is disabled, and its icon is
      // looked up under another name: LockKeyDXA becomes LockKeyDXA_DISABLE.
      const disabled = isManager && !rmEnable;
      return {
        icon: findServiceIcon(disabled ? `${iconName}_DISABLE` : iconName),
        label: word(label),
        url,
        disabled,
      };
    });

  return (
    <ServiceContainer
      serviceItems={serviceItems}
      title={word(serviceData.title)}
      innerTitle={word(serviceData.innerTitle)}
      innerTitleIcon={findServiceIcon(serviceData.innerTitleIconName)}
    />
  );
}
