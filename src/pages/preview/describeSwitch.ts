const PRODUCTION_PORT = '8001';
const BETA_PORT = '8011';

const SWITCHES: Readonly<Record<string, { text: string; port: string } | undefined>> = {
  [PRODUCTION_PORT]: { text: "🔁 Switch to Core's Beta Version", port: BETA_PORT },
  [BETA_PORT]: { text: "🔁 Switch to Core's Prod Version", port: PRODUCTION_PORT },
};
const FROM_ELSEWHERE = { text: '🔁 Switch to BETA', port: BETA_PORT };

/** The link to the same page of the other build, which is told by its port. */
export function describeSwitch(address: string): { text: string; href: string } {
  const url = new URL(address);
  const { text, port } = SWITCHES[url.port] ?? FROM_ELSEWHERE;
  url.port = port;
  return { text, href: url.href };
}
