import { Radio } from '../../common/util/metadata-text';

/** A menu entry, and the description of the form or the hand-written page that it opens. */
export class formApplicationMenu {
  staticPageParam: Radio[] | undefined = [];
  staticPageName?: string;
  appId?: number;
  parentId?: number;
  moduleId?: number;
  /** "static" for a hand-written page or a hook, "searchlist" for a list of results, else a form. */
  appType?: string;
  appName?: string;
  appDesc?: string;
  onLoadServiceName?: string;
  onSaveServiceName?: string;
  additionalPerameters?: string;
  /** The key under which the values travel; without it they are the request itself. */
  beanName?: string;
  nextPageAppId?: number;
  /** 1: values travel as one list per field. */
  serviceType?: number;
  keysOutsideBean: string[] | undefined = [];
  needActionButton?: number;
  ULBKeyInControl?: string;
  loadResponseKeyToReceive?: string;
  saveResponseKeyToReceive?: string;
  onSaveFunctionList: string[] | undefined = [];
  onLoadFunctionList: string[] | undefined = [];
  isActive?: number;
  runtimePerameters: unknown[] = [];
}
