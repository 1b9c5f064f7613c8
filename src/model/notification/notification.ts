/** One notice of the local inbox. */
export class NotificationBean {
  notificationId!: number;
  notificationTitle?: string;
  notificationValue?: string;
  /** 1 while nobody has read it. */
  isNotificationNew = 0;
}
