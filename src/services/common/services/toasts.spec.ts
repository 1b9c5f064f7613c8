/*
 * Runs the notice service against a fake toast controller whose `open` list holds the messages on
 * screen. Presenting adds a message; dismissing removes it and settles the promise the service
 * waits for. The steps build on each other, each starting from what the one before left open.
 */
import { TestBed } from '@angular/core/testing';
import { ToastController } from '@ionic/angular/toast-controller';
import { Events } from '../../../common/util/events';
import { Toasts } from './toasts';

it('shows one notice at a time, the same words once, and lets it go with its page; an offer stays with its citizen', async () => {
  const open: string[] = [];
  const create = async ({ message }: { message: string }) => {
    let gone: () => void = () => undefined;
    const dismissed = new Promise<void>((done) => (gone = done));
    return {
      present: async () => open.push(message),
      onDidDismiss: () => dismissed,
      dismiss: async () => {
        open.splice(open.indexOf(message), 1);
        gone();
      },
    };
  };
  TestBed.configureTestingModule({ providers: [{ provide: ToastController, useValue: { create } }] });
  const toasts = TestBed.inject(Toasts);
  // A timer callback runs after the pending promise steps, so dismissing, creating and presenting
  // are through before each expectation.
  const settle = () => new Promise((done) => setTimeout(done));

  void toasts.show('no network');
  void toasts.show('no network');
  await settle();
  expect(open).toEqual(['no network']);
  void toasts.show('too large');
  await settle();
  expect(open).toEqual(['too large']);
  toasts.offer('receipt', () => undefined);
  toasts.pageChanged();
  await settle();
  expect(open).toEqual(['receipt']);
  // The page change also forgot this message; otherwise the same words would only return the old
  // toast.
  void toasts.show('too large');
  await settle();
  expect(open).toEqual(['receipt', 'too large']);
  TestBed.inject(Events).publish('stopSession');
  await settle();
  expect(open).toEqual(['too large']);
});
