const LANGUAGES = new Map([
  ['en', 'English'],
  ['cn', 'Traditional Chinese'],
  ['scn', 'Simplified Chinese'],
]);

const TRANSACTIONS = [
  ['Description', 'Debit', 'Credit', 'Balance'],
  ['Opening balance', '', '', '250000.00'],
  ['Dividend received', '', '1840.00', '251840.00'],
  ['Custody fee', '312.50', '', '251527.50'],
];

/** The built-in font knows no other characters, and brackets and backslashes would end the text. */
const toPdfText = (text) => `(${text.replace(/[^ -~]/g, '?').replace(/[()\\]/g, '\\$&')})`;

/** One A4 page with a heading and lines of text under it. */
function createPdf(heading, lines) {
  const drawing = [
    '0.02 0.11 0.2 rg 0 742 595 100 re f',
    `BT 1 g /F 24 Tf 56 782 Td ${toPdfText(heading)} Tj ET`,
    `BT 0 g /F 13 Tf 24 TL 56 714 Td ${lines.map((line) => `${toPdfText(line)} '`).join(' ')} ET`,
    `BT 0.4 g /F 10 Tf 56 56 Td ${toPdfText('Demonstration document. It describes no real account.')} Tj ET`,
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>',
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  let places = '0000000000 65535 f \n';
  for (const [index, object] of objects.entries()) {
    places += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const size = objects.length + 1;
  return `${file}xref\n0 ${size}\n${places}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

const clientDocument = (heading) => ({
  type: 'application/pdf',
  disposition: `inline; filename="${heading}.pdf"`,
  createFile(query) {
    const language = query.get('language') ?? '';
    return createPdf(heading, [
      `Date: ${query.get('date') ?? ''}`,
      `Language: ${LANGUAGES.get(language) ?? language}`,
    ]);
  },
});

const DOWNLOADS = new Map([
  ['/mock-api/statement/downloadStatement', clientDocument('eStatement')],
  ['/mock-api/advice/downloadAdvice', clientDocument('eAdvice')],
  [
    '/mock-api/see/cashTransactionHistoryDownloadPDF',
    {
      type: 'application/pdf',
      disposition: 'attachment; filename="AccountTransactions.pdf"',
      createFile: () =>
        createPdf(
          'Account transactions',
          TRANSACTIONS.slice(1).map(
            ([text, debit, credit, balance]) => `${text}: ${debit || credit || balance}`,
          ),
        ),
    },
  ],
  [
    '/mock-api/see/cashTransactionHistoryDownloadCSV',
    {
      type: 'text/csv; charset=utf-8',
      disposition: 'attachment; filename="AccountTransactions.csv"',
      createFile: () => TRANSACTIONS.map((row) => `${row.join(',')}\r\n`).join(''),
    },
  ],
]);

/**
 * The browser fetches documents itself, past the mock server in the page. This middleware answers those addresses of
 * the mock environment and leaves every other request to `next`.
 */
export function answerMockDownload(request, response, next) {
  const { pathname, searchParams } = new URL(request.url, 'http://localhost');
  const download = DOWNLOADS.get(pathname);
  if (!download) return next();
  response.writeHead(200, {
    'Content-Type': download.type,
    'Content-Disposition': download.disposition,
    'Cache-Control': 'no-store',
  });
  response.end(download.createFile(searchParams));
}

/** Gives a development server the downloads. */
export function mockDownloads() {
  return {
    name: 'mock-downloads',
    configureServer(server) {
      server.middlewares.use(answerMockDownload);
    },
  };
}
