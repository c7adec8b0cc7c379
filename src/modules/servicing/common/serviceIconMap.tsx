/*
 * Turns the name of an icon into a drawn element, and an unknown name into nothing. The elements
 * are made once, when the module loads, and every place that asks for a name gets the same one.
 * They are hidden from screen readers, so whoever shows one has to supply the words beside it. The
 * keys are a contract of their own and need not match the component: PinChangeLinkBlack gives
 * NewspaperClipping, and CreditCardColored gives PanelColored. Renaming a component therefore must
 * not rename its key.
 */
import type { ComponentType, ReactNode } from 'react';
import {
  ContactUsDrawing,
  DisclosureDrawing,
  FightingFraudDrawing,
  HouseLineDrawing,
  LatestMarketInsightsDrawing,
  OnlineGuideDrawing,
  SecurityTipsDrawing,
  TermOfUseDrawing,
  UsefulLinksDrawing,
} from '@/assets/servicing/linkDrawings';
import { AlarmColored } from '@/icons/AlarmColored';
import { BellSimple } from '@/icons/BellSimple';
import { CaretRight } from '@/icons/CaretRight';
import { ChatCircleColored } from '@/icons/ChatCircleColored';
import { ChatCircleText } from '@/icons/ChatCircleText';
import { CommonError } from '@/icons/CommonError';
import { DollarCircleColored } from '@/icons/DollarCircleColored';
import { ESG } from '@/icons/ESG';
import { FaceID } from '@/icons/FaceID';
import { Fingerprint } from '@/icons/Fingerprint';
import { HeroEquities } from '@/icons/HeroEquities';
import { HeroFX } from '@/icons/HeroFX';
import { Herolightbulb } from '@/icons/Herolightbulb';
import { HeroMail } from '@/icons/HeroMail';
import { HeroPayBills } from '@/icons/HeroPayBills';
import { HeroPortfolio3 } from '@/icons/HeroPortfolio3';
import type { IconProps } from '@/icons/IconProps';
import { InfoColored } from '@/icons/InfoColored';
import { LoanColored } from '@/icons/LoanColored';
import { LockKey } from '@/icons/LockKey';
import { Megaphone } from '@/icons/Megaphone';
import { NewspaperClipping } from '@/icons/NewspaperClipping';
import { NewspaperColored } from '@/icons/NewspaperColored';
import { NoteScroll } from '@/icons/NoteScroll';
import { PanelColored } from '@/icons/PanelColored';
import { QuestionColored } from '@/icons/QuestionColored';
import { ShieldCheck } from '@/icons/ShieldCheck';
import { SorvikTransfer } from '@/icons/SorvikTransfer';
import { Translate } from '@/icons/Translate';
import { UserColored } from '@/icons/UserColored';
import { UserSquare } from '@/icons/UserSquare';

/**
 * Colours the names that end in DXA, apart from HeroPortfolio3DXA, which passes no colour. The
 * plain name, such as BellSimple, draws the same icon without this colour.
 */
const ACTIVE = '#DBA121';
/**
 * Colours the names that end in _DISABLE. Nothing derives such a name from its active twin: each
 * is an entry of its own, so a service that can be disabled needs both.
 */
const DISABLED = '#CCCBCB';

/**
 * Without a colour the icon receives undefined, which leaves the choice to the icon itself. To set
 * only the size, undefined has to fill the colour's place, as for CaretRight with 16. CommonError
 * and UsefulLinksDrawing stand in the map without this helper, so they are given no size here.
 */
const draw = (Icon: ComponentType<IconProps>, color?: string, size = 24) => (
  <Icon width={size} height={size} color={color} aria-hidden />
);

/** The icons that services name, by the names that the back end knows. */
const serviceIconMap: Readonly<Record<string, ReactNode>> = {
  AlarmColored: draw(AlarmColored),
  CaretRight: draw(CaretRight, undefined, 16),
  ShieldCheck: draw(ShieldCheck),
  PinChangeLinkBlack: draw(NewspaperClipping),
  FaceID: draw(FaceID),
  FingerPrint: draw(Fingerprint),
  QuestionColored: draw(QuestionColored),
  ChatCircle: draw(ChatCircleColored),
  UserColored: draw(UserColored),
  Megaphone: draw(Megaphone),
  DollarCircleColored: draw(DollarCircleColored),
  CreditCardColored: draw(PanelColored),
  LoanColored: draw(LoanColored),
  InfoColored: draw(InfoColored),
  NewspaperColored: draw(NewspaperColored),
  BellSimple: draw(BellSimple),
  CommonError: <CommonError aria-hidden />,
  LatestMarketInsights: draw(LatestMarketInsightsDrawing),
  OnlineGuide: draw(OnlineGuideDrawing),
  FXRates: draw(HeroFX),
  TermOfUse: draw(TermOfUseDrawing),
  SecurityTips: draw(SecurityTipsDrawing),
  FightingFraud: draw(FightingFraudDrawing),
  ContactUs: draw(ContactUsDrawing),
  Disclosure: draw(DisclosureDrawing),
  ESG: draw(ESG, '#38D200'),
  HouseLine: draw(HouseLineDrawing),
  SorvikTransfer: draw(SorvikTransfer),
  UsefulLinks: <UsefulLinksDrawing aria-hidden />,
  HeroPayBills: draw(HeroPayBills),
  HeroMail: draw(HeroMail),
  Herolightbulb: draw(Herolightbulb),
  HeroEquities: draw(HeroEquities),
  TranslateDXA: draw(Translate, ACTIVE),
  ShieldCheckDXA: draw(ShieldCheck, ACTIVE),
  NoteScrollDXA: draw(NoteScroll, ACTIVE),
  UserSquareDXA: draw(UserSquare, ACTIVE),
  ChatCircleTextDXA: draw(ChatCircleText, ACTIVE),
  BellSimpleDXA: draw(BellSimple, ACTIVE),
  LockKeyDXA: draw(LockKey, ACTIVE),
  FaceIDDXA: draw(FaceID, ACTIVE),
  TouchIDDXA: draw(Fingerprint, ACTIVE),
  ShieldCheckDXA_DISABLE: draw(ShieldCheck, DISABLED),
  NoteScrollDXA_DISABLE: draw(NoteScroll, DISABLED),
  UserSquareDXA_DISABLE: draw(UserSquare, DISABLED),
  ChatCircleTextDXA_DISABLE: draw(ChatCircleText, DISABLED),
  BellSimpleDXA_DISABLE: draw(BellSimple, DISABLED),
  LockKeyDXA_DISABLE: draw(LockKey, DISABLED),
  FaceIDDXA_DISABLE: draw(FaceID, DISABLED),
  TouchIDDXA_DISABLE: draw(Fingerprint, DISABLED),
  HeroPortfolio3DXA: draw(HeroPortfolio3, undefined, 17),
};

/** Nothing for a name that the map lacks. */
export function findServiceIcon(name: string | null | undefined): ReactNode {
  // The check for an own key matters because the name comes from outside: 'toString' or
  // 'constructor' would otherwise find what every object inherits, a function that React cannot
  // draw. Null, undefined and an empty name fail the first test and give undefined as well.
  return name && Object.hasOwn(serviceIconMap, name) ? serviceIconMap[name] : undefined;
}
