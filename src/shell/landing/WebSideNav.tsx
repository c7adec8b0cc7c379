import { joinClasses } from '@/design-system/styles/joinClasses';
import { Power } from '@/icons/Power';
import { ZvBrand } from '@/icons/ZvBrand';
import type { BarItem } from './barItems';
import styles from './WebSideNav.module.css';

export interface WebSideNavProps {
  barItems: readonly BarItem[];
  /** -1 when the page belongs to no entry. */
  activeIndex: number;
  showLogout: boolean;
  logoutLabel: string;
  onMenuClick: (item: BarItem) => void;
  onLogout: () => void;
}

/** The tabs at the left edge of a desktop browser. */
export function WebSideNav({
  barItems,
  activeIndex,
  showLogout,
  logoutLabel,
  onMenuClick,
  onLogout,
}: WebSideNavProps) {
  return (
    <nav aria-label="Desktop sidebar navigation" className={styles['web-side-nav']}>
      <div className={styles['web-side-nav__logo']}>
        <ZvBrand className={styles['web-side-nav__logo-img']} width={48} height={48} aria-hidden />
      </div>
      <div
        role="menubar"
        aria-orientation="vertical"
        data-testid="sidebar-web"
        className={styles['web-side-nav__items']}
      >
        {barItems.map((item, index) => (
          <div
            key={item.path}
            role="menuitem"
            tabIndex={0}
            title={item.title}
            aria-label={item.title}
            aria-current={index === activeIndex ? 'page' : undefined}
            data-testid={`sidebar-web-item-${index}`}
            data-path={item.path}
            className={joinClasses(
              styles['web-side-nav__item'],
              index === activeIndex && styles['web-side-nav__item--active'],
            )}
            onClick={() => onMenuClick(item)}
            onKeyDown={(event) => {
              if (event.key !== 'Enter' && event.key !== ' ') return;
              event.preventDefault();
              onMenuClick(item);
            }}
          >
            <span className={styles['web-side-nav__item-icon']}>{item.icon}</span>
            <span className={styles['web-side-nav__item-label']}>{item.title}</span>
          </div>
        ))}
      </div>
      {showLogout && (
        <div className={styles['web-side-nav__bottom']}>
          <button
            type="button"
            title={logoutLabel}
            aria-label={logoutLabel}
            className={styles['web-side-nav__logout']}
            onClick={onLogout}
          >
            <span className={styles['web-side-nav__logout-icon']}>
              <Power width={22} height={22} aria-hidden />
            </span>
            <span className={styles['web-side-nav__logout-label']}>{logoutLabel}</span>
          </button>
        </div>
      )}
    </nav>
  );
}
