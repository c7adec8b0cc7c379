import type { ReactNode } from 'react';
import styles from './LinkGroups.module.css';
import frame from './landingFrame.module.css';
import { withKeys } from './withKeys';

interface LinkGroupsProps<Link> {
  groups: readonly { title: ReactNode; links: readonly Link[] }[];
  /** `index` counts within the group. */
  renderLink: (link: Link, index: number) => ReactNode;
}

/** Lists of links under their headings, as both landings end with them. */
export function LinkGroups<Link>({ groups, renderLink }: LinkGroupsProps<Link>) {
  return (
    <div className={styles.groups}>
      {withKeys(groups).map(({ entry: { title, links }, key }) => (
        <section key={key}>
          {title && <h2 className={frame.panelTitle}>{title}</h2>}
          <ul className={styles.list}>
            {withKeys(links).map(({ entry: link, key: index }) => (
              <li key={index}>{renderLink(link, index)}</li>
            ))}
          </ul>
        </section>
      ))}
    </div>
  );
}
