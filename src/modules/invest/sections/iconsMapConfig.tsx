/*
 * Turns the icon name of a section record into a React element. The elements are created once,
 * when the module loads, and shared by the sections that show them. findIcon looks up a string in
 * the map and hands back anything else untouched, so a caller may pass a name, an element or
 * undefined without checking first. An unknown name gives undefined, which React renders as
 * nothing.
 */
import type { ReactElement } from 'react';
import { HeroAnalysis2 } from '@/icons/HeroAnalysis2';
import { HeroBond } from '@/icons/HeroBond';
import { HeroCNYConversion } from '@/icons/HeroCNYConversion';
import { HeroContactcentre } from '@/icons/HeroContactcentre';
import { HeroCryptocurrency4 } from '@/icons/HeroCryptocurrency4';
import { HeroDigtalService } from '@/icons/HeroDigtalService';
import { HeroEquities } from '@/icons/HeroEquities';
import { HeroEverdayUse } from '@/icons/HeroEverdayUse';
import { HeroFinancedata2 } from '@/icons/HeroFinancedata2';
import { HeroFreeRealtimeQuotes } from '@/icons/HeroFreeRealtimeQuotes';
import { HeroFunds } from '@/icons/HeroFunds';
import { HeroFX } from '@/icons/HeroFX';
import { HeroGrowth3 } from '@/icons/HeroGrowth3';
import { HeroHome } from '@/icons/HeroHome';
import { HeroInsurance } from '@/icons/HeroInsurance';
import { HeroInvest } from '@/icons/HeroInvest';
import { HeroLoans2 } from '@/icons/HeroLoans2';
import { HeroOnlinebanking } from '@/icons/HeroOnlinebanking';
import { HeroPortfolio2 } from '@/icons/HeroPortfolio2';
import { HeroSavingsAccount } from '@/icons/HeroSavingsAccount';
import { HeroSplityourBills } from '@/icons/HeroSplityourBills';
import { HeroStockmarket } from '@/icons/HeroStockmarket';
import { HeroStructuredDeposit } from '@/icons/HeroStructuredDeposit';
import { HeroStructuredInvestment } from '@/icons/HeroStructuredInvestment';
import { HeroStructuredProducts } from '@/icons/HeroStructuredProducts';
import { HeroTimeDeposit } from '@/icons/HeroTimeDeposit';
import { HeroTrading } from '@/icons/HeroTrading';
import type { InvestSectionItem } from '../stores/InvestSectionItem';

/**
 * The keys are the names that records carry, matched exactly and with their case, so renaming one
 * loses the icon for records that still use the old name. Some icons have two keys: MutualFunds
 * and HeroFunds give the same picture, as do TradeFx and HeroFX. Others have just the short one,
 * so "Equities" is found but "HeroEquities" is not. A Map has no inherited names, so "constructor"
 * finds nothing. Three entries set a size of their own, 50 or 40; the rest keep the default of
 * their component.
 */
const iconsMapConfig = new Map<string, ReactElement>(
  Object.entries({
    MutualFunds: <HeroFunds aria-hidden />,
    HeroFunds: <HeroFunds aria-hidden />,
    Equities: <HeroEquities aria-hidden />,
    Insurance: <HeroInsurance aria-hidden />,
    TradeFx: <HeroFX aria-hidden />,
    Crypto: <HeroCryptocurrency4 aria-hidden />,
    HeroFX: <HeroFX aria-hidden />,
    HeroStructuredDeposit: <HeroStructuredDeposit aria-hidden />,
    HeroCNYConversion: <HeroCNYConversion aria-hidden />,
    HeroFinancedata2: <HeroFinancedata2 width={50} height={50} aria-hidden />,
    HeroEverdayUse: <HeroEverdayUse width={50} height={50} aria-hidden />,
    HeroGrowth3: <HeroGrowth3 aria-hidden />,
    HeroOnlinebanking: <HeroOnlinebanking aria-hidden />,
    HeroContactcentre: <HeroContactcentre width={40} height={40} aria-hidden />,
    HeroStockmarket: <HeroStockmarket aria-hidden />,
    HeroBond: <HeroBond aria-hidden />,
    HeroStructuredProducts: <HeroStructuredProducts aria-hidden />,
    HeroStructuredInvestment: <HeroStructuredInvestment aria-hidden />,
    HeroTimeDeposit: <HeroTimeDeposit aria-hidden />,
    HeroHome: <HeroHome aria-hidden />,
    HeroFreeRealtimeQuotes: <HeroFreeRealtimeQuotes aria-hidden />,
    HeroLoans2: <HeroLoans2 aria-hidden />,
    HeroTrading: <HeroTrading aria-hidden />,
    HeroAnalysis2: <HeroAnalysis2 aria-hidden />,
    HeroSplityourBills: <HeroSplityourBills aria-hidden />,
    HeroInvest: <HeroInvest aria-hidden />,
    HeroSavingsAccount: <HeroSavingsAccount aria-hidden />,
    HeroPortfolio2: <HeroPortfolio2 aria-hidden />,
    HeroInsurance: <HeroInsurance aria-hidden />,
    HeroDigtalService: <HeroDigtalService aria-hidden />,
  }),
);

/** The icon that a record names or brings along; none for a name that is unknown. */
export const findIcon = (icon: InvestSectionItem['icon']) =>
  typeof icon === 'string' ? iconsMapConfig.get(icon) : icon;
