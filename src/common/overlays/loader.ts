import { LoadingController } from '@ionic/angular/loading-controller';
import { LogUtil } from '../util/log-util';
import { asMarkup } from '../util/markup';
import { openOverlays } from './open-overlays';

/** A loader that can be dismissed at any time, also before the framework has shown it. */
export class Loader {
  /** Settles when the loader has gone. */
  readonly closed: Promise<void>;
  private readonly element: Promise<HTMLIonLoadingElement>;
  private dismissed = false;
  private readonly free = openOverlays.add();

  constructor(controller: LoadingController, message: string, duration: number) {
    this.element = controller.create({
      message: asMarkup(message),
      // It fades in by its style: short waits end before it can be seen, and nobody waits for it to fade out.
      animated: false,
      ...(duration === -1 ? {} : { duration, backdropDismiss: false }),
    });
    this.closed = this.show().finally(this.free);
  }

  setText(message: string): void {
    void this.element.then((element) => (element.message = asMarkup(message)));
  }

  async dismiss(): Promise<void> {
    this.dismissed = true;
    // It holds nobody up any more, also when a slow phone has yet to draw it or take it away.
    this.free();
    await (await this.element).dismiss().catch(() => false);
    await this.closed;
  }

  private async show(): Promise<void> {
    const element = await this.element;
    if (this.dismissed) {
      element.remove();
      return;
    }
    const gone = element.onDidDismiss();
    await element.present();
    LogUtil.info('loader presented');
    if (this.dismissed) {
      await element.dismiss();
    }
    await gone;
    LogUtil.log('loader dismissed...');
  }
}
