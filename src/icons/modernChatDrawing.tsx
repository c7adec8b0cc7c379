/** A speech bubble with a short bar, for the top bars. */
export function modernChatDrawing(color: string) {
  return (
    <>
      <path
        d="M7.5 3.5h9a5 5 0 0 1 5 5v4a5 5 0 0 1-5 5H9.75L6.5 20.25V17.4a5 5 0 0 1-4-4.9v-4a5 5 0 0 1 5-5Z"
        stroke={color}
        strokeWidth="2"
      />
      <line x1="16.75" y1="9" x2="16.75" y2="12" stroke={color} strokeWidth="1.5" strokeLinecap="round" />
    </>
  );
}
