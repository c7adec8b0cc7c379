import { mx_editor } from './editor';

window.mx_editor = mx_editor;
