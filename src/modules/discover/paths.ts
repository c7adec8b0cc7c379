/** Where the application mounts the module. */
export const DISCOVER_PATH = '/landing/discover';

export const PRODUCTS_PATH = '/products';
export const PRE_LOGIN_PATH = '/pre-login';
export const PRE_LOGIN_PRODUCTS_PATH = '/pre-login/products';

/** Only the standalone build has them. */
export const DiscoverVirtualRoutesPath = { PRODUCT_DETAIL: 'product-details' } as const;
