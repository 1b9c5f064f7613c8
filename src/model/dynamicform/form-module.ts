/** A tile of the home screen. */
export class formModule {
  /** Also chooses the department's rules for every form that is opened from here. */
  moduleId?: number;
  moduleName?: string;
  moduleDesc?: string;
  isActive?: number;
  /** 1: the tile opens its menu; 0: it stays blank. */
  isEnable?: number;
  restrictedULBs: unknown = [];
  isQuickService?: number;
  orderNo?: number;
  iconPath?: string;
}
