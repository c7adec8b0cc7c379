import styles from './Switch.module.css';

/** The classes for a switch's size and position. */
export function _getClassesFromArgs(iconSize: string | undefined, checked: boolean) {
  const size = iconSize === 'S' || iconSize === 'L' ? iconSize : '';
  return {
    switchSizeClass: styles[`switch${size}`],
    thumbSizeClass: styles[`switchThumbSize${size}`],
    thumbCheckClass: checked ? styles[`switchThumbChecked${size}`] : '',
  };
}
