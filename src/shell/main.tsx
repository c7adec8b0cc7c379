import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';

function EmptyFrame() {
  return (
    <main style={{ maxWidth: 402, margin: '0 auto', padding: 24, fontFamily: 'sans-serif' }}>
      <h1>Private Banking</h1>
      <p>This build has no screens yet.</p>
    </main>
  );
}

const root = document.getElementById('root');
if (root) {
  createRoot(root).render(
    <StrictMode>
      <EmptyFrame />
    </StrictMode>,
  );
}
