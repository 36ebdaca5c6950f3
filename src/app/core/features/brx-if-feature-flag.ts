import { computed, Directive, effect, inject, input, TemplateRef, untracked, ViewContainerRef } from '@angular/core';
import { BrxApp } from '../app-context/brx-app';

/** `<section *brxIfFeatureFlag="'autobackup'">` is there while the feature is on. */
@Directive({ selector: '[brxIfFeatureFlag]' })
export class BrxIfFeatureFlag {
  readonly brxIfFeatureFlag = input.required<string>();

  constructor() {
    const brxApp = inject(BrxApp);
    const container = inject(ViewContainerRef);
    const template = inject(TemplateRef);
    const isOn = computed(() => brxApp.features[this.brxIfFeatureFlag()] === true);
    effect(() => {
      container.clear();
      if (isOn()) untracked(() => container.createEmbeddedView(template));
    });
  }
}
