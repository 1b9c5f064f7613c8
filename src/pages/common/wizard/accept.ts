import { leadTo } from '../../../common/nav/focus';
import { PageStack } from '../../../common/nav/page-stack';
import { findField } from '../../../components/slides/find-field';
import { Fault } from '../../../services/common/services/fault';
import { cmnServices } from '../../../services/common/services/services.service';

/**
 * What `accepts` is to a wizard, for forms on one screen: true when nothing is wrong. A fault is said, unless that was
 * done, and the page leads to its field.
 */
export function acceptOn({ element }: PageStack, common: cmnServices, fault: Fault | undefined): boolean {
  if (fault?.message) {
    void common.tell(fault.message);
  }
  if (fault?.field) {
    leadTo(findField(element, fault.field));
  }
  return !fault;
}
