/** Everything that exists in the sandbox. What one person changes here, the others see. */
export class World {}
