import { InjectionToken } from '@angular/core';
import type { DynamicFormComponent } from './dynamic-form.page';

/** The form that a control stands in. */
export const OPEN_FORM = new InjectionToken<DynamicFormComponent>('the open form');
