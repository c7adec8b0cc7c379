/*
 * Describes the client for both layouts: nested under user.userInfo in the default one, directly
 * under userInfo in the CEDDL one. Most fields are looked up in the event, then in the context,
 * then in a default. The client's id has a lookup of its own that can end in the session storage,
 * so that it is current for each record.
 */
import {
  CUSTOMER_ANALYTICS_ID,
  Events,
  LoginStatusEnum,
  LoginTypeEnum,
  UserStatusEnum,
  UserTypeEnum,
} from '../AnalyticsConstants';
import { firstFilled, pickFilled } from '../fields';
import { quietly } from '../quietly';
import type { Builder, TrackedEvent } from './TrackedEvent';

/** The event's own value, else that of the context, else the given one. */
const readUserField =
  ({ data, context }: TrackedEvent) =>
  (name: string, ...otherwise: string[]) =>
    firstFilled(data[name], context[name], ...otherwise);

/** Null and the empty text are an answer, and hide what else is known of the client. */
const readCustomerId = ({ data, context }: TrackedEvent, name: string): unknown =>
  data[name] !== undefined
    ? data[name]
    : firstFilled(
        context[name],
        quietly(() => sessionStorage.getItem(CUSTOMER_ANALYTICS_ID)),
      );

/**
 * The event's name shapes the record: a successful logout has a logoutType in place of the
 * loginType, and a successful login also has a deviceType. With nothing known, the client is a
 * GUEST of type NTB.
 */
export const setUser: Builder = (event) => {
  const { eventName, data } = event;
  const read = readUserField(event);
  return {
    user: {
      userInfo: {
        userStatus: read('userStatus', UserStatusEnum.GUEST),
        userType: read('userType', UserTypeEnum.NTB),
        userID: readCustomerId(event, 'userID'),
        ...(eventName === Events.LOGOUT_SUCCESS
          ? { logoutType: read('logoutType') }
          : { loginType: read('loginType', LoginTypeEnum.CREDENTIALS) }),
        ...(eventName === Events.LOGIN_SUCCESS && { deviceType: read('deviceType') }),
        segment: read('segment'),
        customerSegment: read('customerSegment'),
        ...pickFilled(data, ['accountActivityType', 'entryPoint', 'userProductType', 'productHoldings']),
      },
    },
  };
};

/**
 * Here the id is looked up as ferrowID, not userID, though both fall back to the same key of the
 * session storage. The entryPoint can also come from the context, while setUser takes it from the
 * event alone.
 */
export const setUserUsingCEDDL: Builder = (event) => {
  const read = readUserField(event);
  return {
    userInfo: {
      ferrowID: readCustomerId(event, 'ferrowID'),
      loginStatus: read('loginStatus', LoginStatusEnum.GUEST),
      segment: read('segment'),
      entryPoint: read('entryPoint'),
      userType: read('userType', UserTypeEnum.NTB),
      customerSegment: read('customerSegment'),
      ...pickFilled(event.data, ['userProductType', 'productHoldings']),
    },
  };
};
