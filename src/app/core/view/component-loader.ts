import {
  Directive,
  effect,
  inject,
  input,
  output,
  type OutputRef,
  type Type,
  untracked,
  ViewContainerRef,
} from '@angular/core';

interface EmittingComponent {
  readonly componentEventEmitted?: OutputRef<unknown>;
}

/** Shows a component that is chosen at run time, and passes its events on. */
@Directive({ selector: '[componentLoader]' })
export class ComponentLoader {
  readonly component = input<Type<EmittingComponent>>();
  readonly componentEventEmitted = output<unknown>();

  constructor() {
    const container = inject(ViewContainerRef);
    effect(() => {
      const component = this.component();
      if (component) untracked(() => this.show(component, container));
    });
  }

  private show(component: Type<EmittingComponent>, container: ViewContainerRef): void {
    container.clear();
    const { instance } = container.createComponent(component);
    instance.componentEventEmitted?.subscribe((event) => this.componentEventEmitted.emit(event));
  }
}
