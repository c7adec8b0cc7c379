/** The first page, as wide as the frame, without the viewer's side panes. */
const PDF_OPEN_PARAMS = ['page=1', 'view=FitH,0', 'zoom=page-width', 'pagemode=none', 'navpanes=0'];
const PDF_VIEW_PARAM_NAMES = ['page', 'view', 'zoom', 'nameddest', 'viewrect', 'pagemode', 'navpanes'];

/** The address with our way of opening in its fragment, in place of any other. */
export function withPdfOpenParams(url: string): string {
  const [address, fragment = ''] = url.split('#');
  const others = fragment
    .split('&')
    .filter((piece) => piece && !PDF_VIEW_PARAM_NAMES.includes(piece.replace(/=.*/s, '').toLowerCase()));
  return `${address}#${[...PDF_OPEN_PARAMS, ...others].join('&')}`;
}
