import { FormControl, FormGroup } from '@angular/forms';
import { SameAs } from './same-as';

/** A house and an area above, the same below; the area below may be closed. */
function scene(values: string[], isTicked = false, isAreaClosed = false) {
  const names = ['house', 'area', 'house2', 'area2'];
  const controls = Object.fromEntries(names.map((name, i) => [name, new FormControl(values[i])]));
  const form = new FormGroup(controls) as FormGroup;
  if (isAreaClosed) {
    form.controls['area2'].disable();
  }
  const page = {
    form, isSeen: true,
    enableControl: (all: string[]) => all.forEach((name) => form.controls[name].enable()),
    disbleControl: (all: string[]) => all.forEach((name) => form.controls[name].disable()),
  };
  const box = new SameAs(page, {
    copies: ['house2', 'area2'], sources: ['house', 'area'], isAtWork: () => page.isSeen,
  }, isTicked);
  const copies = () => ['house2', 'area2'].map((name) => form.controls[name])
    .map(({ value, enabled }) => `${value}${enabled ? ' (open)' : ''}`);
  return { form, page, box, copies };
}

describe('a "same as" box', () => {
  it('closes its copies, which follow until it is unticked, and opens what was open', () => {
    const { form, box, copies } = scene(['1', 'Old Town', '2', 'Harbour'], false, true);
    form.controls['house2'].markAsTouched();
    box.tick(true);
    expect(copies()).toEqual(['1', 'Old Town']);
    form.patchValue({ area: 'New Town', area2: 'Elsewhere' });
    expect(copies()).toEqual(['1', 'New Town']);
    box.tick(false);
    expect([copies(), form.controls['house2'].touched]).toEqual([[' (open)', ''], false]);
    form.patchValue({ house: '3' });
    expect(copies()).toEqual([' (open)', '']);
  });

  it('leaves what is stored until a source changes, but for what is missing', () => {
    const { form, copies } = scene(['1', 'Old Town', '1a', ''], true);
    expect(copies()).toEqual(['1a', 'Old Town']);
    form.patchValue({ area: 'New Town' });
    expect(copies()).toEqual(['1', 'New Town']);
  });

  it('does nothing while nobody sees it', () => {
    const { form, page, box, copies } = scene(['1', 'Old Town', '2', 'Harbour']);
    page.isSeen = false;
    box.tick(true);
    expect(copies()).toEqual(['2 (open)', 'Harbour (open)']);
    page.isSeen = true;
    form.patchValue({ house: '3' });
    expect(copies()).toEqual(['3', 'Old Town']);
  });
});
