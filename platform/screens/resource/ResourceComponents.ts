import { ResourceComments } from './ResourceComments';
import { ResourceContent } from './ResourceContent';

/** What a build puts its resource page together from */
export const ResourceComponents = { Content: ResourceContent, Comments: ResourceComments };
