/*
 * Builds the hub's icons once, when the module loads, and keeps them in a Map under the names the
 * back end uses. Small helpers turn a shared drawing into a Drawing of a given size; the table
 * pairs each name with one, and createIcon makes the component. A Map finds only its own entries,
 * so an inherited name such as "constructor" yields nothing.
 */
import type { ReactNode } from 'react';
import { type Brush, createIcon } from '@/icons/createIcon';
import { BLUE, filled, GREEN } from './filledDrawings';
import { outlines } from './lineDrawings';
import { drawPayBills, drawUpi } from './pictureDrawings';

/**
 * What varies from icon to icon. The kind and the stroke width are the same for all and are added
 * where the components are made.
 */
interface Drawing {
  size: readonly [width: number, height: number];
  /**
   * The brush supplies the line style and the ids for gradients and masks; drawings that need
   * neither ignore it.
   */
  draw: (brush: Brush) => ReactNode;
}

/** A filled drawing, made on a square of 48, in the middle of an icon of this size. */
const centre = (drawing: ReactNode, width: number, height = width): Drawing => ({
  size: [width, height],
  // The scale follows the height, so only the width can leave room to share out. For 44 by 43 the
  // drawing shrinks by 43/48 and moves right by 0.5; for 32 by 32 it shrinks by two thirds and
  // does not move.
  draw: () => <g transform={`translate(${(width - height) / 2}) scale(${height / 48})`}>{drawing}</g>,
});

/**
 * Full size, moved right by 0.5 to sit in the middle of the extra unit of width.
 */
const card = (drawing: ReactNode) => centre(drawing, 49, 48);
const entry = (drawing: ReactNode) => centre(drawing, 32);
const action = (drawing: ReactNode) => centre(drawing, 44, 43);
/**
 * One finished Drawing, at the same small size wherever a name uses it, and so not passed through
 * card, entry or action.
 */
const arrows = centre(filled.arrows, 24);

/**
 * Takes outlines made on a square of 24 and draws them unscaled, unlike centre.
 */
const line = (outline: string, color: string): Drawing => ({
  size: [24, 24],
  // The stroke comes after the spread so that this colour wins over any the brush may carry.
  draw: (brush) => <path d={outline} {...brush.line} stroke={color} />,
});

/**
 * The gradient runs straight down, blue at the top and green at the bottom. A width of 25 widens
 * the icon only; the outline is neither moved nor scaled.
 */
const gradientLine = (outline: string, width = 24): Drawing => ({
  size: [width, 24],
  // The gradient's id and the reference to it both come from the brush under the key 'line'. The
  // two keys must stay the same, or the stroke loses its paint.
  draw: (brush) => (
    <>
      <linearGradient id={brush.id('line')} x2="0" y2="1">
        <stop stopColor={BLUE} />
        <stop offset="1" stopColor={GREEN} />
      </linearGradient>
      <path d={outline} {...brush.line} stroke={brush.url('line')} />
    </>
  ),
});

const LINE_BLUE = '#2772C7';

/**
 * The keys are matched letter for letter, and the component names are derived from them:
 * Payment_SubMenu_PayUAETaxes becomes SvgPaymentSubMenuPayUaeTaxes, with UAE lowered to Uae and
 * the underscores dropped. An abbreviation not in that pattern keeps its capitals. Several names
 * may share a drawing, yet each gets a component of its own.
 */
const DRAWINGS: Record<string, Drawing> = {
  Payment_Navigation_AddPayeesBillers: card(filled.addPerson),
  Payment_Navigation_BetweenAccounts: card(filled.exchange),
  Payment_Navigation_InternationalTransfer: card(filled.globe),
  Payment_Navigation_LocalTransfer: arrows,
  Payment_Navigation_PayBills: { size: [49, 48], draw: drawPayBills },
  Payment_Navigation_PayExternalCreditCard: card(filled.cards),
  Payment_Navigation_QRScan: card(filled.scan),
  Payment_Navigation_RequestMoney: card(filled.hand),
  Payment_Navigation_ScheduleTransfer: centre(filled.calendar, 48),
  Payment_Navigation_SendMoney: card(filled.paperPlane),
  Payment_Navigation_UPI: { size: [49, 48], draw: drawUpi },
  Payment_Navigation_Payment: card(filled.wallet),
  Payment_Navigation_GlobalAccountLink: card(filled.links),
  Payment_Navigation_FXIntraBankTransfer: entry(filled.ring),
  Payment_Navigation_ForeignExchange: card(filled.exchange),
  Payment_Navigation_FXRemittances: card(filled.globe),

  Payment_SubNavigation_AccountLink: gradientLine(outlines.cardLink, 25),
  Payment_SubNavigation_AddPayeesBillers: gradientLine(outlines.addPerson, 25),
  Payment_SubNavigation_RequestsApprovals: gradientLine(outlines.cardClock),
  Payment_SubNavigation_AddPayees: line(outlines.addPerson, LINE_BLUE),
  Payment_SubNavigation_SplitBill: gradientLine(outlines.cardOverHand),
  Payment_SubNavigation_PositivePay: line(outlines.cardArrow, LINE_BLUE),
  Payment_SubNavigation_UtilitiesAutoPayInquiryAndMaintenance: line(outlines.pageSearch, LINE_BLUE),

  Payment_SubMenu_AddNewBiller: entry(filled.addBill),
  Payment_SubMenu_Billers: entry(filled.bill),
  Payment_SubMenu_FromIndia: entry(filled.paperPlane),
  Payment_SubMenu_InternationalPayees: entry(filled.globe),
  Payment_SubMenu_LocalPayees: arrows,
  Payment_SubMenu_OneTimeBillPay: entry(filled.bill),
  Payment_SubMenu_OneTimeTransfer: arrows,
  Payment_SubMenu_PayCreditCard: entry(filled.cards),
  Payment_SubMenu_PayMyPayees: entry(filled.person),
  Payment_SubMenu_PaySavedBiller: entry(filled.wallet),
  Payment_SubMenu_PayUAETaxes: entry(filled.percent),
  Payment_SubMenu_ToIndia: entry(filled.house),
  Payment_SubMenu_QRCash: entry(filled.scan),
  Payment_SubMenu_TaxPayment: entry(filled.ring),
  Payment_SubMenu_ChunghwaTelecomBill: entry(filled.phone),
  Payment_SubMenu_PayViaOtherBankAccount: entry(filled.bank),
  Payment_SubMenu_TimeDeposit: entry(filled.clock),

  Payment_Detail_DeleteTransaction: action(filled.houseOnBar),
  Payment_Detail_EditTransaction: action(filled.houseOnBar),
  Payment_Detail_LocalTransfer: arrows,
  Payment_Detail_Mortgage: action(filled.houseOnBar),
  Payment_Detail_RepeatTransfer: action(filled.repeat),
  Payment_Detail_CancelTransaction: action(filled.cancel),

  Payment_Payee_AccountNumber: line(outlines.personGear, 'black'),
  Payment_Payee_IssuerName: line(outlines.bank, 'black'),
  Payment_Payee_Name: line(outlines.person, 'black'),
  Payment_Payee_Type: line(outlines.personInCircle, 'black'),
};

/** "Payment_Navigation_QRScan" is drawn by SvgPaymentNavigationQrScan. */
const toComponentName = (name: string) =>
  `Svg${name.replace(/QR|FX|UPI|UAE/g, (word) => word[0] + word.slice(1).toLowerCase()).replaceAll('_', '')}`;

/** The hub's icons, by the names under which the back end asks for them. */
export const DynamicIconMap = new Map(
  Object.entries(DRAWINGS).map(([name, drawing]) => [
    name,
    createIcon({ name: toComponentName(name), kind: 'fixed', strokeWidth: 1.5, ...drawing }),
  ]),
);
