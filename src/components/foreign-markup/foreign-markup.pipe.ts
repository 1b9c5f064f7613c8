import { Pipe, PipeTransform } from '@angular/core';

/**
 * A server's markup for `innerHTML`, which takes out what could run: without the classes and ids with which it could
 * pass for a part of the app, and with links that open beside it.
 */
@Pipe({ name: 'foreignMarkup' })
export class ForeignMarkupPipe implements PipeTransform {
  transform(text: string): string {
    const { body } = new DOMParser().parseFromString(text, 'text/html');
    body.querySelectorAll('*').forEach((element) => element.getAttributeNames()
      .filter((name) => name !== 'href').forEach((name) => element.removeAttribute(name)));
    body.querySelectorAll('a').forEach((link) => Object.assign(link, { target: '_blank', rel: 'noopener' }));
    return body.innerHTML;
  }
}
