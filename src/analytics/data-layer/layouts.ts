import { setCampaign } from './campaignFields';
import {
  setArticle,
  setBanner,
  setCalculator,
  setCustomData,
  setCustomLink,
  setCustomLinkUsingCEDDL,
  setError,
  setEventName,
  setFilters,
  setFundInfo,
  setMediaInfo,
  setPayee,
  setProducts,
  setProductsUsingCEDDL,
  setSearch,
} from './contentFields';
import { setForm, setFormUsingCEDDL } from './formFields';
import { setAtPageInfo, setPageDetails, setPageDetailsUsingCEDDL } from './pageFields';
import type { Builder } from './TrackedEvent';
import { setUser, setUserUsingCEDDL } from './userFields';

/** What a record is built from, in this order: a later field replaces an earlier one of its name. */
export const DEFAULT_LAYOUT: readonly Builder[] = [
  setUser,
  setProducts,
  setCampaign,
  setCustomLink,
  setForm,
  setFilters,
  setError,
  setCalculator,
  setPayee,
  setPageDetails,
  setEventName,
  setFundInfo,
  setSearch,
  setBanner,
  setCustomData,
  setMediaInfo,
  setArticle,
];

export const CEDDL_LAYOUT: readonly Builder[] = [
  setUserUsingCEDDL,
  setProductsUsingCEDDL,
  setCustomLinkUsingCEDDL,
  setPageDetailsUsingCEDDL,
  setCampaign,
  setError,
  setEventName,
  setFormUsingCEDDL,
  setSearch,
];

/** A view that Adobe Target is told of. */
export const TARGET_LAYOUT: readonly Builder[] = [setAtPageInfo];
