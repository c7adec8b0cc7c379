/** In a file of its own, since the bundler moves such imports to the top of the file that they stand in. */
import.meta.glob('../{button,skeleton,text-input,choice}/*.module.css', { eager: true });
import.meta.glob('../*/*.module.css', { eager: true });
