/*
 * Shows the design system's sections one below another, each under its title and with its file
 * name as the id, or just the one that the address names.
 */
import { createRoot } from 'react-dom/client';
import '@/design-system/core-sheet/coreSheet';
import './gallery.css';
import { sections } from './gallerySections';

/** `?only=Button` shows one section alone: the file's name without its ending. */
const only = new URLSearchParams(location.search).get('only');
/**
 * Without the parameter everything is shown; a name that fits no file leaves the heading alone.
 */
const shown = sections.filter(({ name }) => only === null || name === only);

function Gallery() {
  return (
    <main className="gallery mf__css-core">
      <h1>Gallery</h1>
      {shown.map(({ name, title, Section }) => (
        <section key={name} id={name} aria-labelledby={`${name}-title`}>
          <h2 id={`${name}-title`}>{title}</h2>
          <Section />
        </section>
      ))}
    </main>
  );
}

const root = document.getElementById('root');
if (root) createRoot(root).render(<Gallery />);
