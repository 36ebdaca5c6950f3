/** Some records lack a part of the name, and nobody is called "Emma null". */
export const joinName = (...parts: readonly (string | null | undefined | false)[]) => parts.filter(Boolean).join(' ');
