import { TestBed } from '@angular/core/testing';
import { ActionSheetController } from '@ionic/angular';
import { ChoiceSheet } from './choice-sheet';

it('opens once for two quick taps, and again when it has closed', async () => {
  let close: () => void = () => undefined;
  const present = vi.fn(async () => undefined);
  const create = async () => ({ present, onWillDismiss: () => new Promise<void>((closed) => (close = closed)) });
  TestBed.configureTestingModule({ providers: [{ provide: ActionSheetController, useValue: { create } }] });
  const sheet = TestBed.inject(ChoiceSheet);
  const first = sheet.show('Select', []);
  await sheet.show('Select', []);
  expect(present).toHaveBeenCalledTimes(1);
  close();
  await first;
  void sheet.show('Select', []);
  await new Promise((done) => setTimeout(done));
  expect(present).toHaveBeenCalledTimes(2);
});
