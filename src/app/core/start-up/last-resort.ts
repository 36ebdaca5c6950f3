declare global {
  interface Window {
    /** Stands in index.html: it needs no other file, no storage and no server. */
    sayWhyNothingStarts?: (reason: 'storage' | 'files') => void;
  }
}

/** For when not even an error page can open. */
export function sayWhyNothingStarts(): void {
  window.sayWhyNothingStarts?.(canStore() ? 'files' : 'storage');
}

/** Browsers can forbid it, for all pages or for those in a frame. */
function canStore(): boolean {
  try {
    localStorage.setItem('canStore', '');
    localStorage.removeItem('canStore');
    return !!sessionStorage;
  } catch {
    return false;
  }
}
