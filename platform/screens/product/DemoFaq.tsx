export const DemoFaq = () => null;
