const getProductData = async (): Promise<void> => {};

export function useProductData() {
  return { getProductData };
}
