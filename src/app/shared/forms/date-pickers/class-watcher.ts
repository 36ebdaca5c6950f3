/** Tells when an element gets and loses a class. */
export class ClassWatcher {
  private readonly observer: MutationObserver;
  /**
   * The state last seen. Other classes wake the observer, too, and comparing with this keeps them
   * from being told.
   */
  private isThere: boolean;

  constructor(element: Element, name: string, added: () => void, removed: () => void) {
    // A class that is there from the start isn't told as added.
    this.isThere = element.classList.contains(name);
    this.observer = new MutationObserver(() => {
      const isThere = element.classList.contains(name);
      if (isThere === this.isThere) return;
      this.isThere = isThere;
      (isThere ? added : removed)();
    });
    this.observer.observe(element, { attributeFilter: ['class'] });
  }

  disconnect(): void {
    this.observer.disconnect();
  }
}
