export { Subnavigation, type SubnavigationOption } from './Subnavigation';
export { TagsSection } from './TagsSection';
export { NotClickableTags, TypeTag, TypeTagAE } from './TypeTag';
