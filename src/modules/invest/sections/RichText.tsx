import { SafeHtml } from '@/design-system/text/SafeHtml';
import styles from './RichText.module.css';

/** A record's text with its markup and its line feeds. */
export function RichText({ text }: { text: string | undefined }) {
  return <SafeHtml className={styles.text} html={text?.replaceAll('\n', '<br>') ?? ''} />;
}
