/*
 * Turns the parts of a product into the sections of an accordion, in a fixed order: ingredients,
 * questions, resources, then drawers. A part without content adds no section, so a product with
 * none of them gives an empty array.
 */
import type { FaqSection } from '@/platform/components/faq/FAQAccordion';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { Product } from './ProductContext';

const { resourcesAccordionTitle } = platformConfigStore.platformConstants.product.faq;
const accordion = 'pages.productDetails.sections.howToDemo.accordion';

/** What people ask about a product. The ingredients are first: other parts of the page lead there. */
export function useFAQSections({ ingredients, faq, resources, drawers }: Product): FaqSection[] {
  const { f } = useTranslations();
  const sections: FaqSection[] = [];
  if (ingredients?.overview || ingredients?.keyIngredients) {
    // The type comes after the spread, so a field of that name among the ingredients could not
    // replace it.
    sections.push({ title: f(`${accordion}.ingredients.title`), content: { ...ingredients, type: 'ingredients' } });
  }
  if (faq?.length) sections.push({ title: f(`${accordion}.frequentlyAskedQuestions.title`), content: { type: 'questions', faq } });
  if (resources?.length) sections.push({ title: f(resourcesAccordionTitle), content: { type: 'resources', resources } });
  if (platformConfigStore.applicationType.monobrandKey) {
    // A drawer needs both a title and a text. Its title is shown as it comes, without passing
    // through f.
    for (const { title, text } of drawers ?? []) if (title && text) sections.push({ title, content: { type: 'drawers', doorText: text } });
  }
  return sections;
}
