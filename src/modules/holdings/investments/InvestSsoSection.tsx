/*
 * Lists the group's investment accounts with the disclaimers beneath them, or shows the group's
 * error message in place of both.
 */
import { HoldingsErrorInfo } from '../common/HoldingsErrorInfo';
import type { ProductGroupItem } from '../model/ProductData';
import { InvestDisclaimer } from './InvestDisclaimer';
import { InvestSsoItem } from './InvestSsoItem';

/** Investment accounts, each kept by a system of its own. */
export function InvestSsoSection({ productGroupItem }: { productGroupItem: ProductGroupItem }) {
  const { errorMessage, productList = [], disclaimers } = productGroupItem;
  if (errorMessage) return <HoldingsErrorInfo errorMsg={errorMessage} errorSource="InvestSection" />;
  // The account name is the React key, so it has to be unique within the group. A missing list
  // counts as empty and leaves just the disclaimers.
  return (
    <>
      {productList.map((product) => (
        <InvestSsoItem key={product.displayAccountName} productItem={product} />
      ))}
      <InvestDisclaimer disclaimers={disclaimers} />
    </>
  );
}
