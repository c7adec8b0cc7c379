/*
 * Builds the campaign part of a record. The builder first takes what was left in the session
 * storage, and reads the address of the page only when nothing was found there or the storage
 * can't be read. Whichever origin is used, an internal or external campaign that it lacks is
 * filled from the event's own data.
 */
import {
  EXTERNAL_CAMPAIGN,
  EXTERNAL_CAMPAIGN_KEY,
  INTERNAL_CAMPAIGN,
  INTERNAL_CAMPAIGN_KEY,
  INTERNAL_CAMPAIGN_OLD,
  OTHER_CAMPAIGN_KEY,
} from '../AnalyticsConstants';
import { PII_Utils } from '../masking/PII_Utils';
import { quietly } from '../quietly';
import type { Builder } from './TrackedEvent';

interface Campaign {
  campaignName: unknown;
  campaignValue: unknown;
}

interface Campaigns {
  internal?: Campaign | undefined;
  external?: Campaign | undefined;
  otherParams?: string | undefined;
}

/** Parameters that say nothing of a campaign, or too much of the client. */
const SKIPPED = new Set([
  INTERNAL_CAMPAIGN,
  EXTERNAL_CAMPAIGN,
  INTERNAL_CAMPAIGN_OLD,
  'sscode',
  'entrypoint',
  'uid',
  'ref',
]);
const isSkipped = (name: string) => SKIPPED.has(name) || name.includes('token');

const nameCampaign = (campaignName: string, campaignValue: string | null | undefined) =>
  campaignValue ? { campaignName, campaignValue } : undefined;

/** A campaign that another page of the bank left for the next record. */
function takeStored(): Campaigns | undefined {
  // A key is removed as soon as it is read, so a stored campaign goes into one record and not into
  // the ones after it.
  const [internal, external, other] = [INTERNAL_CAMPAIGN_KEY, EXTERNAL_CAMPAIGN_KEY, OTHER_CAMPAIGN_KEY].map(
    (key) => {
      const value = sessionStorage.getItem(key);
      if (value) sessionStorage.removeItem(key);
      return value;
    },
  );
  // One filled key is enough to return here, and then the address isn't read at all. With only the
  // other parameters stored, internal and external stay undefined and fall to the event's data.
  if (!internal && !external && !other) return undefined;
  return {
    internal: nameCampaign(INTERNAL_CAMPAIGN, internal),
    external: nameCampaign(EXTERNAL_CAMPAIGN, external),
    otherParams: other || undefined,
  };
}

export function readCampaignAddress({ hash, search }: Pick<Location, 'hash' | 'search'>): Campaigns {
  // A filled hash is taken before the search: `#/cards?Promo=A1` gives `?promo=a1`. Values are put
  // into lower case along with the names.
  const query = /\?.*$/s.exec(hash || search)?.[0].toLowerCase();
  const parameters = new URLSearchParams(query);
  // Names are in lower case by now, so `accessToken` is caught by the test for `token`, too.
  // Parameters without a value are dropped.
  const others = [...parameters].filter(([name, value]) => value && !isSkipped(name));
  return {
    internal: nameCampaign(INTERNAL_CAMPAIGN, parameters.get(INTERNAL_CAMPAIGN)),
    external: nameCampaign(EXTERNAL_CAMPAIGN, parameters.get(EXTERNAL_CAMPAIGN)),
    otherParams: others.map(([name, value]) => `${name}:${PII_Utils.validate(value)}`).join('|') || undefined,
  };
}

export const setCampaign: Builder = ({ data }) => {
  // A browser that blocks cookies denies the storage, too.
  const found = quietly(takeStored) ?? readCampaignAddress(window.location);
  const readOwn = (name: unknown, value: unknown): Campaign | undefined =>
    name ? { campaignName: name, campaignValue: value || '' } : undefined;
  // The two sides are filled independently: an internal campaign from the address can stand beside
  // an external one from the event. A name without a value is kept, with an empty value.
  const internal = found.internal ?? readOwn(data.internalCampaignName, data.internalCampaignValue);
  const external = found.external ?? readOwn(data.externalCampaignName, data.externalCampaignValue);
  const { otherParams } = found;
  if (!internal && !external && !otherParams) return undefined;
  return {
    campaign: {
      ...(internal && { internal }),
      ...(external && { external }),
      ...(otherParams && { otherParams }),
    },
  };
};
