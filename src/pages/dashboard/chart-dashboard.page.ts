/*
 * Draws three Chart.js charts from fixed figures: applications by month, applications by module,
 * and payments by month. The first two are bar charts from one shared helper, the last is a line
 * chart. Icons and chart parts are registered in the constructor, the charts are made once the
 * view has its canvases, and they are destroyed with the page.
 */
import { AfterViewInit, Component, ElementRef, OnDestroy, ViewChild, inject } from '@angular/core';
import { IonContent, IonIcon } from '@ionic/angular';
import { Chart, ChartDataset, registerables } from 'chart.js';
import { addIcons } from 'ionicons';
import { apps, calculator, calendar, chatbubbles, checkmark, clipboard, flame, person, time, water }
  from 'ionicons/icons';
import { PageHeader } from '../../components/header/page-header.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { APPLICATION_SERIES, APPLICATION_SUMMARY, MODULE_ICONS, MONTHS, PAYMENT_SERIES } from './chart-dashboard.data';

/** A demonstration of applications and payments in charts, on three pages side by side. */
@Component({
  selector: 'page-dashboard',
  imports: [IonContent, IonIcon, PageHeader, TranslatePipe],
  templateUrl: './chart-dashboard.page.html',
  styleUrl: './chart-dashboard.page.css',
})
export class dashboardPage implements AfterViewInit, OnDestroy {
  private readonly common = inject(cmnServices);
  /**
   * The canvas queries are resolved by the time `ngAfterViewInit` runs; the constructor can't use
   * them yet.
   */
  @ViewChild('barCanvas') private readonly barCanvas!: ElementRef<HTMLCanvasElement>;
  @ViewChild('doughnutCanvas') private readonly doughnutCanvas!: ElementRef<HTMLCanvasElement>;
  @ViewChild('lineCanvas') private readonly lineCanvas!: ElementRef<HTMLCanvasElement>;

  readonly applicationSummery = APPLICATION_SUMMARY;
  /**
   * Keys and values come in the same order, so one index fits both and the icons: 1 gives
   * 'Property Tax', ['800', '550', '250'] and 'calculator'.
   */
  readonly ApplicationList = Object.keys(APPLICATION_SUMMARY);
  readonly applicationSummeryActivityList = Object.values(APPLICATION_SUMMARY);
  readonly applicationSummeryIcons = MODULE_ICONS;
  barChart?: Chart;
  doughnutChart?: Chart;
  lineChart?: Chart;

  constructor() {
    // Icons used by name must be registered, so a new name in `MODULE_ICONS` has to be added here
    // as well.
    addIcons({ apps, calculator, calendar, chatbubbles, checkmark, clipboard, flame, person, time, water });
    // Chart.js refuses a chart type whose controller is not registered, so this has to precede the
    // first chart.
    Chart.register(...registerables);
    this.common.translate();
  }

  ngAfterViewInit(): void {
    this.barChart = this.bars(this.barCanvas, MONTHS, 'months');
    // A bar chart too, whatever the field is called, with one group of bars for each module.
    this.doughnutChart = this.bars(this.doughnutCanvas, this.ApplicationList, 'modules');
    this.lineChart = new Chart(this.lineCanvas.nativeElement, {
      type: 'line',
      data: { labels: MONTHS, datasets: PAYMENT_SERIES.map(({ label, colour, months }) => ({
        label, data: months, borderColor: colour, fill: false, tension: 0.1, pointBackgroundColor: '#fff',
        pointRadius: 1, pointHoverRadius: 5, pointHitRadius: 10,
      })) },
      options: { maintainAspectRatio: false },
    });
  }

  ngOnDestroy(): void {
    // Frees the canvases and the listeners that Chart.js holds. The `?.` covers a page that goes
    // before its charts were made.
    [this.barChart, this.doughnutChart, this.lineChart].forEach((chart) => chart?.destroy());
  }

  /**
   * `values` picks the array of each series, and `labels` must match it in length and order.
   */
  private bars(canvas: ElementRef<HTMLCanvasElement>, labels: string[], values: 'months' | 'modules'): Chart {
    const datasets: ChartDataset<'bar'>[] = APPLICATION_SERIES.map((series) => ({
      label: series.label, data: series[values], backgroundColor: series.colour, borderColor: series.colour,
      borderWidth: 1,
    }));
    // Bars start at zero so that their lengths compare fairly, and `autoSkip: false` keeps every
    // module name on the axis even when space is short.
    return new Chart(canvas.nativeElement, {
      type: 'bar',
      data: { labels, datasets },
      options: { maintainAspectRatio: false, scales: { y: { beginAtZero: true }, x: { ticks: { autoSkip: false } } } },
    });
  }
}
