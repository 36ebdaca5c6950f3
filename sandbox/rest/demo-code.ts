/** The code that every mail and text message of the sandbox holds. */
export const demoCode = '12345';
