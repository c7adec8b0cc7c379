/** In CSS pixels. The page opens with the first. */
export const deviceSizes = [
  { value: 'iphone16-pro', label: 'iPhone 16 Pro', width: 402, height: 874 },
  { value: 'iphone16-pro-max', label: 'iPhone 16 Pro Max', width: 440, height: 956 },
  { value: 'samsung-S25', label: 'Samsung Galaxy S25', width: 360, height: 780 },
  { value: 'samsung-S25-Ultra', label: 'Samsung Galaxy S25 Ultra', width: 480, height: 1040 },
  { value: 'samsung-z-fold', label: 'Samsung Z Fold 5', width: 904, height: 1176 },
  { value: 'ipad-mini', label: 'iPad Mini', width: 744, height: 1133 },
  { value: 'ipad-air', label: 'iPad Air', width: 820, height: 1180 },
  { value: 'ipad-pro-11', label: 'iPad Pro 11-inch Portrait', width: 1024, height: 1366 },
  { value: 'ipad-pro-12', label: 'iPad Pro 12.9-inch Portrait', width: 1194, height: 1668 },
  { value: 'mac-14', label: 'Macbook 14-inch', width: 1512, height: 982 },
  { value: 'mac-16', label: 'Macbook 16-inch', width: 1728, height: 1117 },
] as const;
