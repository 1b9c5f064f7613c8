import { DebugElement, Type, provideZoneChangeDetection } from '@angular/core';
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { AbstractControl, FormGroup, NgControl } from '@angular/forms';
import { By } from '@angular/platform-browser';
import { AlertController } from '@ionic/angular/alert-controller';
import { IonNav } from '@ionic/angular/ion-nav';
import { LoadingController } from '@ionic/angular/loading-controller';
import { ToastController } from '@ionic/angular/toast-controller';
import { of } from 'rxjs';
import { PAGE_REGISTRY, PageParams } from '../common/nav/page-stack';
import { isSame } from '../common/util/values';
import { SearchableChoice } from '../components/searchable-choice/searchable-choice.component';
import { FormSlides } from '../components/slides/form-slides.component';
import { NETWORK } from '../config/common/common.config';
import { DropDown } from '../model/common/drop-down';
import { LoginResponse } from '../model/login/login-response';
import { formControls } from '../model/dynamicform/form-control';
import { DynamicFormComponent } from '../pages/dynamicform/dynamic-form.page';
import { RowPlace } from '../pages/dynamicform/open-form';
import { Sqlite } from '../platform/sqlite/sqlite';
import { Backend, Reply } from '../services/common/http/backend';
import { SqlStorage } from '../services/common/db/sql-storage';
import { LookUps } from '../services/common/services/look-ups';
import { cmnServices } from '../services/common/services/services.service';
import { DynamicFormService } from '../services/dynamicform/dynamicform.service';
import { LoginService } from '../services/login/login.service';
import { MemorySqlite } from './memory-database';

const TURNS = 10;
const CITIZEN: Partial<LoginResponse> = {
  userId: '7', userName: '9000000001', fullName: 'Asha Verma', mobileNo: '9000000001', emailId: 'asha@example.com',
  ulbCode: '46', langId: '1',
};

export interface FormOptions {
  /** What the server answers, by the name of the operation; a function is given the request. Others get no answer. */
  answers?: Record<string, Reply | ((request: Reply) => Reply | undefined) | undefined>;
  citizen?: Partial<LoginResponse>;
  /** Of a form that continues another one: its own row names none. */
  moduleId?: number;
  /** The fields of the page that an earlier form would give it: `preloadedFormData`, `originalRes`. */
  params?: PageParams;
}

/**
 * A dynamic form as citizens get it: from the rows of the local database, with the rules of its department, but without
 * a browser and a server.
 *
 *     const form = await openForm(13, { answers: { getWards: { Result: '1', wards: [...] } } });
 *     await form.choose('cityId', '999');
 *     expect(form.values['wardId']).toBe('');
 */
export async function openForm(
  appId: number, { answers = {}, citizen, params, moduleId }: FormOptions = {},
): Promise<OpenedForm> {
  const opened = new OpenedForm(answers);
  await prepare(opened, citizen);
  const { langId = '1' } = TestBed.inject(LoginService).getUserDetails();
  const [applicationMenu] = TestBed.inject(DynamicFormService).populateMenuForModule(
    await TestBed.inject(LookUps).getApplicationsFromAppId(appId, langId));
  if (!applicationMenu) {
    throw new Error(`there is no open application ${appId}`);
  }
  applicationMenu.moduleId ??= moduleId;
  const drawn = TestBed.createComponent(DynamicFormComponent);
  Object.assign(drawn.componentInstance, { applicationMenu, ...params });
  await opened.show(drawn);
  return opened;
}

/**
 * The same for a hand-written form: `await openPage(WaterConnectionPage, { answers })`, then `type` and `choose` in its
 * fields, by their names, as the citizen does.
 */
export async function openPage<Page extends WrittenPage>(
  page: Type<Page>, { answers = {}, citizen, params }: Omit<FormOptions, 'moduleId'> = {},
): Promise<OpenedPage<Page>> {
  const opened = new OpenedPage<Page>(answers);
  await prepare(opened, citizen);
  const drawn = TestBed.createComponent(page);
  Object.assign(drawn.componentInstance, params);
  await opened.show(drawn);
  return opened;
}

/** Everything around a page: the local database is real, the server and the other pages are not. */
async function prepare(opened: Opened<{ form: FormGroup }>, citizen?: Partial<LoginResponse>): Promise<void> {
  TestBed.configureTestingModule({ providers: [
    provideZoneChangeDetection(),
    { provide: Sqlite, useClass: MemorySqlite },
    { provide: Backend, useValue: { post: (_: unknown, request: Reply) => of(opened.answer(request)) } },
    { provide: AlertController, useValue: { create: (alert: Overlay) => opened.overlay(alert) } },
    { provide: ToastController, useValue: { create: (toast: Overlay) => opened.overlay(toast) } },
    { provide: LoadingController, useValue: { create: async () => overlayElement() } },
    { provide: PAGE_REGISTRY, useValue: { load: byName, loadForMetadata: byName } },
    { provide: IonNav, useValue: {
      push: async (page: string, given: PageParams) => opened.pages.push([page, given]),
      pop: async () => opened.pages.push(['back', {}]), canGoBack: async () => true, getByIndex: async () => undefined,
    } },
  ] });
  NETWORK.isNetworkAvailable = true;
  TestBed.inject(LoginService).setUserDetails(Object.assign(new LoginResponse(), CITIZEN, citizen));
  const storage = TestBed.inject(SqlStorage);
  await storage.createDB();
  await storage.ready();
  TestBed.inject(cmnServices).translate();
}

const byName = async (name: string) => name;

interface Overlay {
  message?: string;
  buttons?: { text: string; handler?: (value?: unknown) => void }[];
}

class Opened<Page extends { form: FormGroup }> {
  /** What the citizen was told, the newest last. */
  readonly told: string[] = [];
  /** What was asked of the server, the newest last. */
  readonly requests: Reply[] = [];
  /** Pages that were opened, by name, with what they were given; "back" for those that were closed. */
  readonly pages: [name: string, params: PageParams][] = [];
  /** The text of the button that is tapped in the next messages; the last one of each without it. */
  tap?: string;
  page!: Page;
  protected drawn!: ComponentFixture<Page>;

  constructor(readonly answers: NonNullable<FormOptions['answers']>) {}

  get form(): FormGroup {
    return this.page.form;
  }

  get values(): Reply {
    return this.form.getRawValue();
  }

  /** Database and server answer at once here, so that a few turns are enough for all that follows from a tap. */
  async settle(): Promise<void> {
    for (let turn = 0; turn < TURNS; turn++) {
      this.drawn.detectChanges();
      await new Promise((next) => setTimeout(next));
    }
  }

  async show(drawn: ComponentFixture<Page>): Promise<void> {
    this.drawn = drawn;
    this.page = drawn.componentInstance;
    // What listens to the whole document outlives its test, and would keep every page.
    drawn.componentRef.onDestroy(() => Object.assign(this, { drawn: undefined, page: undefined }));
    // A page gets to know its slides while it is drawn.
    drawn.detectChanges(false);
    await this.settle();
  }

  answer(request: Reply): Reply | undefined {
    this.requests.push(structuredClone(request));
    const answer = this.answers[request['serviceName']];
    return typeof answer === 'function' ? answer(request) : answer;
  }

  async overlay({ message, buttons = [] }: Overlay) {
    this.told.push(String(message));
    const chosen = buttons.find(({ text }) => text === this.tap) ?? buttons.at(-1);
    return overlayElement(() => chosen?.handler?.());
  }
}

export class OpenedForm extends Opened<DynamicFormComponent> {
  /** The texts of a list, in its order. */
  options(key: string): string[] {
    return this.page.getControlDetails(key)?.dropDown.map(({ dropdownValue }) => dropdownValue) ?? [];
  }

  /** The fields that the slide of this one still asks for. */
  missingBeside(key: string): string[] {
    const slide = this.page.kelmoraGroup.find((records) => records.some(({ controlKey }) => controlKey === key))!;
    const missing: formControls[] = [];
    for (let fault = this.page['validity'].faultOn(slide); fault; fault = this.page['validity'].faultOn(slide)) {
      const field = slide.find(({ controlKey }) => controlKey === fault!.field?.split('/')[0])!;
      missing.push(Object.assign(field, { ignoreValidationChk: 1 }));
    }
    return missing.map((field) => Object.assign(field, { ignoreValidationChk: 0 }).controlKey!);
  }

  /** Chooses from a list as the citizen does, also in a row: what hangs on it follows. */
  async choose(key: string, value: unknown, row?: RowPlace): Promise<void> {
    this.enter(key, value, row);
    this.page.onChangeDropDown(this.page.getControlDetails(key, row?.addrowKey)!, row);
    await this.settle();
  }

  /** Fills a field and leaves it. */
  async type(key: string, value: unknown, row?: RowPlace): Promise<void> {
    this.enter(key, value, row);
    this.page.controlEventHandler(this.page.getControlDetails(key, row?.addrowKey)!, row);
    await this.settle();
  }

  private enter(key: string, value: unknown, { addrowKey, position }: RowPlace = {}): void {
    const control = this.form.get(addrowKey ? [addrowKey, position!, key] : [key])!;
    control.markAsDirty();
    control.setValue(value);
  }

  /** Sends the form and says yes to the question. */
  async submit(): Promise<void> {
    this.page.onSubmit();
    await this.settle();
  }

  override async show(drawn: ComponentFixture<DynamicFormComponent>): Promise<void> {
    drawn.detectChanges();
    await vi.waitUntil(() => drawn.componentInstance.ready || this.told.length, { timeout: 20_000 });
    await super.show(drawn);
  }
}

interface WrittenPage {
  form: FormGroup;
  /** What the lists offer that are drawn from a table: these tell the page of every answer. */
  lists?: Record<string, DropDown[]>;
  onAnswer?(field: string, group: FormGroup): void;
  onClickSubmit?(): Promise<void>;
}

export class OpenedPage<Page extends WrittenPage> extends Opened<Page> {
  /** Chooses from a list as the citizen does. Says whether it offers that; nothing when the field has no list. */
  async choose(name: string, value: unknown, group = this.form): Promise<boolean | undefined> {
    const inTable = this.page.onAnswer && this.page.lists?.[name];
    if (inTable) {
      const isOffered = inTable.some(({ dropdownId }) => isSame(dropdownId, value));
      await (isOffered && this.type(name, value, group));
      return isOffered;
    }
    const list = this.listOf(group.controls[name]);
    if (!list) {
      return undefined;
    }
    const before = this.pages.length;
    list.query(By.css('button')).nativeElement.click();
    await this.settle();
    const [, { dropDown = [], callback } = {}] = this.pages.splice(before).at(-1) ?? [];
    const chosen = (dropDown as DropDown[]).find(({ dropdownId }) => isSame(dropdownId, value));
    if (chosen) {
      (callback as (chosen: { id: unknown }) => void)({ id: chosen.dropdownId });
      await this.settle();
    }
    return !!chosen;
  }

  /** On whatever slide it stands: each is drawn when it is first reached. */
  private listOf(control: AbstractControl): DebugElement | undefined {
    const { debugElement } = this.drawn;
    const find = () => debugElement.queryAll(By.directive(SearchableChoice))
      .find(({ injector }) => injector.get(NgControl).control === control);
    const slides = debugElement.query(By.directive(FormSlides))?.componentInstance as FormSlides | undefined;
    const here = slides?.getActiveIndex() ?? 0;
    let list = find();
    for (let i = 0; !list && i < (slides?.length() ?? 0); i++) {
      slides?.slideTo(i);
      this.drawn.detectChanges();
      list = find();
    }
    slides?.slideTo(here);
    return list;
  }

  /** Fills a field, or one of a row, and leaves it; or chooses from its list. */
  async type(name: string, value: unknown, group = this.form): Promise<void> {
    group.controls[name].markAsDirty();
    group.controls[name].setValue(value);
    this.page.onAnswer?.(name, group);
    await this.settle();
  }

  async submit(): Promise<void> {
    void this.page.onClickSubmit?.();
    await this.settle();
  }
}

function overlayElement(shown?: () => void) {
  let dismiss!: () => void;
  const gone = new Promise<void>((done) => (dismiss = done));
  return {
    present: async () => {
      if (shown) {
        shown();
        dismiss();
      }
    },
    dismiss: async () => dismiss(),
    remove: dismiss,
    onDidDismiss: () => gone,
  };
}
