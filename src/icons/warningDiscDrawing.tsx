/** A disc with a white exclamation mark. */
export function warningDiscDrawing(color: string) {
  return (
    <>
      <circle cx="8" cy="8" r="6" fill={color} stroke={color} />
      <path d="M8 4.25a.6.6 0 0 1 .6.6v3.8a.6.6 0 0 1-1.2 0v-3.8a.6.6 0 0 1 .6-.6Z" fill="white" />
      <circle cx="8" cy="11.1" r=".8" fill="white" />
    </>
  );
}
