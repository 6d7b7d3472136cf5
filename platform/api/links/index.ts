export { authLink } from './authLink';
export { bffLink } from './bffLink';
export { errorLinkCreator } from './errorLink';
export { closeWebSocket, wsLink } from './wsLink';
