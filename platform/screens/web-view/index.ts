export { LrsWebView } from './LrsWebView';
export { WebViewScreen } from './WebViewScreen';
