/**
 * The one style sheet of the design system, linked by the page that imports this file first: tokens and base rules,
 * then the components. What other components are made of comes before them, so that a component can restyle its parts;
 * the sheets of feature modules load later and can restyle everything.
 */
import '../styles/tokens.css';
import '../styles/formTypography.css';
import '../styles/typeface.css';
import '../styles/base.css';
import '../label/Label.module.css';
import '../spinner/Spinner.module.css';
import '../button/Button.module.css';
import './componentSheets';
