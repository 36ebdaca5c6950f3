import { signal } from '@angular/core';

/** How many dialogs people see. While one waits for them, nothing below it is going on. */
export const dialogsOnScreen = signal(0);
