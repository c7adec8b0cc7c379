import { CaretLeft } from '@/icons/CaretLeft';

/** On desktops the header of a form has no buttons of its own; this one goes into its sidebar. */
export function SidebarBackButton({ label = 'Back', onClick }: { label?: string; onClick: () => void }) {
  return (
    <button
      type="button"
      className="nalvo-ui__FormLayout-module__backButton"
      aria-label={label}
      onClick={onClick}
    >
      <CaretLeft width={24} height={24} color="white" aria-hidden />
    </button>
  );
}
