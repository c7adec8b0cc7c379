/*
 * Lays out the button components by variant and state, so that the combinations can be compared
 * side by side. Lists of variants and states are mapped into elements, and each state object is
 * spread as props over its button; the dark variants sit on a dark panel. Single buttons after the
 * loops add what the lists leave out, such as icons and full width. The buttons get no click
 * handlers, and nothing here holds state.
 */
import { ActionButton } from '@/design-system/button/ActionButton';
import { Button } from '@/design-system/button/Button';
import { CurvedButton } from '@/design-system/button/CurvedButton';
import { PillButton } from '@/design-system/button/PillButton';
import { BellSimple } from '@/icons/BellSimple';
import { CaretRight } from '@/icons/CaretRight';
import { ChatCircleText } from '@/icons/ChatCircleText';
import { Velmark } from '@/icons/Velmark';

export const title = 'Buttons';

/**
 * Without as const, 'wrap' would widen to string, which the flexWrap style property does not
 * accept.
 */
const row = { display: 'flex', flexWrap: 'wrap', gap: 12, alignItems: 'center', padding: 16 } as const;
const column = { display: 'grid', gap: 12, padding: 16, maxWidth: 400 } as const;
/**
 * Spread after row or column to add the dark panel; it shares no key with them, so their layout
 * stays as it is.
 */
const onDark = { background: '#020b43', borderRadius: 16 } as const;

/**
 * Each object serves twice: as the props of a button and, through JSON.stringify, as its key or
 * part of it. The empty object is the plain state. Entries must differ in a value that JSON keeps;
 * two that differ only by a function would get the same key.
 */
const STATES = [{}, { isLoading: true }, { isDisabled: true }];
/**
 * Each palette gets a row of its own, so four palettes by three states give twelve buttons.
 */
const PALETTES = ['lightPrimary', 'lightSecondary', 'overlayPrimary', 'overlaySecondary'];
/**
 * Both dark palettes share one row of six buttons, so the key needs the variant in front of the
 * state; the state alone would occur twice among siblings.
 */
const DARK_PALETTES = ['darkPrimary', 'darkSecondary'];

/**
 * Variants and radii reach the buttons as plain strings, so the compiler does not catch a misspelt
 * one; the sizes keep their literal types through as const. The pill loop passes percentage 55 to
 * all three variants, not just to lightScroll, which makes 3 × 3 = 9 pills.
 */
export function Section() {
  return (
    <>
      {PALETTES.map((variant) => (
        <div key={variant} style={row}>
          {STATES.map((state) => (
            <Button key={JSON.stringify(state)} variant={variant} {...state}>
              Continue
            </Button>
          ))}
        </div>
      ))}
      <div style={{ ...row, ...onDark }}>
        {DARK_PALETTES.flatMap((variant) =>
          STATES.map((state) => (
            <Button key={variant + JSON.stringify(state)} variant={variant} {...state}>
              Continue
            </Button>
          )),
        )}
      </div>
      <div style={row}>
        {(['compact', 'small', 'medium', 'large'] as const).map((size) => (
          <Button key={size} size={size}>
            {size}
          </Button>
        ))}
        {['fullCorner', 'oppositeCorner', 'asymCorner'].map((radius) => (
          <Button key={radius} radius={radius} size="compact">
            Corner
          </Button>
        ))}
      </div>

      <div style={row}>
        {['lightPrimary', 'lightSecondary', 'lightScroll'].flatMap((variant) =>
          STATES.map((state) => (
            <PillButton key={variant + JSON.stringify(state)} variant={variant} percentage={55} {...state}>
              Agree and continue
            </PillButton>
          )),
        )}
        <PillButton variant="lightSecondary" leftIcon={<BellSimple />} rightContent={<CaretRight />}>
          Alerts
        </PillButton>
        <PillButton isFullWidth>Log in</PillButton>
      </div>

      <div style={column}>
        {['lightPrimary', 'lightSecondary', 'overlayPrimary', 'overlaySecondary', 'blueSecondary'].map(
          (variant) => (
            <CurvedButton key={variant} variant={variant} leftIcon={<Velmark />}>
              Confirm transfer
            </CurvedButton>
          ),
        )}
        <CurvedButton variant="overlayPrimary" isLoading>
          Confirm transfer
        </CurvedButton>
        <CurvedButton isDisabled leftIcon={<Velmark />} rightIcon={<CaretRight />}>
          Confirm transfer
        </CurvedButton>
        <CurvedButton variant="overlayScroll" percentage={40} leftIcon={<Velmark />}>
          I have read the terms
        </CurvedButton>
      </div>
      <div style={{ ...column, ...onDark }}>
        <CurvedButton variant="darkPrimary" leftIcon={<Velmark />}>
          Log in
        </CurvedButton>
        <CurvedButton variant="darkPrimary" leftIcon={<Velmark />} isDisabled>
          Log in
        </CurvedButton>
        <CurvedButton variant="darkPrimary" isLoading>
          Log in
        </CurvedButton>
        <CurvedButton variant="darkSecondary" leftIcon={<Velmark />}>
          Not now
        </CurvedButton>
        <CurvedButton variant="darkScroll" percentage={40} leftIcon={<Velmark />}>
          I have read the terms
        </CurvedButton>
      </div>

      <div style={row}>
        <ActionButton icon={<ChatCircleText />} actionLabel="Message your adviser today" />
        <ActionButton icon={<BellSimple />} actionLabel="Alerts" actionBgColor="green" isDisabled />
        <ActionButton variant="roundedAction" icon={<BellSimple />} actionLabel="Alerts" />
        <ActionButton
          variant="heroAction"
          icon={<BellSimple width={24} height={24} />}
          actionLabel="Alerts"
        />
      </div>
    </>
  );
}
