export { Subnavigation, type SubnavigationOption } from './Subnavigation';
export { TagsSection, type TopicTag } from './TagsSection';
export { NotClickableTags, TypeTag, TypeTagAE } from './TypeTag';
