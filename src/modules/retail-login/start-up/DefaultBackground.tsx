import styles from './DefaultBackground.module.css';

/** The picture behind every page of the module. */
export function DefaultBackground() {
  return <div className={styles.backgroundLayer} />;
}
