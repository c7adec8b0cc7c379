/** The class attribute from the classes that apply; missing ones are skipped. */
export function joinClasses(...classes: (string | false | null | undefined)[]): string {
  return classes.filter(Boolean).join(' ');
}
