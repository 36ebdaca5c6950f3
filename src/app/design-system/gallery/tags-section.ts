import { Component } from '@angular/core';
import { ComponentStatusType } from '../component-status-type';
import { Label } from '../label/label';
import { Pill } from '../pill/pill';
import { PillColor } from '../pill/pill-types';
import { Specimen } from './specimen';

@Component({
  selector: 'bxs-tags-section',
  imports: [Label, Pill, Specimen],
  template: `
    <bxs-specimen name="Pill: colours">
      @for (color of colors; track color) {
        <bxs-pill [color]="color">{{ color }}</bxs-pill>
      }
    </bxs-specimen>
    <bxs-specimen name="Pill: shapes and sizes">
      <bxs-pill color="saphire" variant="rectangle">Rectangle</bxs-pill>
      <bxs-pill color="saphire" small>Small</bxs-pill>
      <bxs-pill color="saphire" small platform="mobile" variant="rectangle">Small, mobile</bxs-pill>
      <bxs-pill color="tropical-blue" icon="fa-light fa-triangle-exclamation">With an icon</bxs-pill>
      <bxs-pill color="navy" badge="12">With a count</bxs-pill>
      <bxs-pill color="navy" platform="mobile" badge="3">On a phone</bxs-pill>
      <bxs-pill color="lavender" removable>Can be removed</bxs-pill>
      <bxs-pill color="lavender" removable disabled>Disabled</bxs-pill>
      <bxs-pill color="lavender" disabled [selectable]="false">Disabled, not selectable</bxs-pill>
      <bxs-pill color="extra-warning">Arbeitnehmerüberlassungsvertragsverlängerung noch nicht unterschrieben</bxs-pill>
    </bxs-specimen>
    <bxs-specimen name="Pill: choosing">
      <bxs-pill role="button" tabindex="0" color="navy" badge="8" aria-pressed="true">Favourites</bxs-pill>
      <bxs-pill role="button" tabindex="0" badge="3" aria-pressed="false">Payroll</bxs-pill>
    </bxs-specimen>
    <bxs-specimen name="Label" stacked>
      @for (status of statuses; track status) {
        <bxs-label icon="circle-info" [status]="status">{{ status }}</bxs-label>
      }
      <bxs-label icon="circle-exclamation" iconType="thin" status="danger">
        Das Ende liegt vor dem Beginn, und die Arbeitszeit überschreitet die gesetzliche Höchstarbeitszeit
      </bxs-label>
      <bxs-label icon="sparkles" iconRight class="title">Title with an icon after it</bxs-label>
    </bxs-specimen>
  `,
})
export class TagsSection {
  readonly colors = Object.values(PillColor);
  readonly statuses = Object.values(ComponentStatusType);
}
