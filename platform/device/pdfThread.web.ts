// A thread has built-ins of its own.
import './builtIns.web';
import 'pdfjs-dist/legacy/build/pdf.worker.min.mjs';
