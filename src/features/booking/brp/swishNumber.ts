/** A Swedish telephone number without what people and phones write in it. The country goes along by itself. */
export const swishNumber = (typed: string): string => typed.replace(/[^\d+]/g, '').replace(/^(\+|00)46/, '');
