/*
 * Fills the demo member's diary with body scans that show a steady change over a year. From
 * weight, fat share and score, one function derives the rest of a full scan record, with its
 * figures as text. The seed step then stores each record together with three of its figures as
 * test values.
 */
import type { InBodyScanRecord, Segment } from '@/api/diary/inBodyRecords';
import type { TestValue } from '@/api/diary/records';
import { type Db, day } from '../core/db';
import { addEntry } from '../diary/entries';
import { DEMO_ID } from '../user/members';

/** From the first to the latest: days ago, weight in kilograms, share of fat in per cent, and score. */
const scans = [
  [338, 73.4, 31.2, 68],
  [271, 72.6, 30.1, 70],
  [203, 72.1, 29.3, 71],
  [138, 71.2, 27.9, 74],
  [74, 69.9, 26.4, 76],
  [12, 68.6, 25.1, 79],
] as const;

/**
 * In centimetres; the body mass index needs metres, so it is divided by 100 there.
 */
const HEIGHT = 172;
const AGE = 35;

/** How much of the lean and of the fat mass a part of the body has, and what it has of its reference. */
const segments: [Segment, lean: number, fat: number, leanShare: number, fatShare: number][] = [
  ['LeftArm', 0.0475, 0.067, 96.2, 128.4],
  ['RightArm', 0.0482, 0.066, 98.1, 126.9],
  ['Trunk', 0.452, 0.49, 99.4, 158.3],
  ['LeftLeg', 0.152, 0.158, 100.7, 121.5],
  ['RightLeg', 0.1525, 0.157, 101.2, 120.8],
];

const one = (value: number) => value.toFixed(1);
/**
 * A negative number brings its own minus, so only the plus has to be added: -3.5 stays "-3.5", and
 * 0.4 becomes "+0.4".
 */
const signed = (value: number) => (value > 0 ? '+' : '') + one(value);

/**
 * The latest scan, 68.6 kg with 25.1 per cent fat, has 17.2 kg of fat and 51.4 kg of lean mass.
 * From these follow 28.3 kg of skeletal muscle, a body mass index of 23.2 and a visceral fat level
 * of 7.
 */
function scanOf(weight: number, percent: number, score: number): InBodyScanRecord {
  const fat = (weight * percent) / 100;
  const lean = weight - fat;
  const metres = HEIGHT / 100;
  const target = 65.1;
  // Each part of the body gives four fields named after it, merged into the record at the end. The
  // fat share of the table is scaled by the fat mass over 17.2, so it holds for the latest scan
  // and is higher before: the trunk's 158.3 becomes 210.8 in the first scan, with its 22.9 kg.
  const parts = segments.map(([segment, ofLean, ofFat, leanShare, fatShare]) => ({
    [`FFMof${segment}`]: (lean * ofLean).toFixed(2),
    [`FFM%of${segment}`]: one(leanShare),
    [`BFMof${segment}`]: one(fat * ofFat),
    [`BFM%of${segment}`]: one((fatShare * fat) / 17.2),
  }));
  return {
    ID: '910417-AB',
    Name: 'Alex Berg',
    Gender: 'F',
    Age: String(AGE),
    Height: `${HEIGHT} cm`,
    InBodyScore: String(score),
    Weight: one(weight),
    'LowerLimit(WeightNormalRange)': '54.1',
    'UpperLimit(WeightNormalRange)': '73.2',
    'SMM(SkeletalMuscleMass)': one(lean * 0.551),
    'LowerLimit(SMMNormalRange)': '24.0',
    'UpperLimit(SMMNormalRange)': '29.4',
    'BFM(BodyFatMass)': one(fat),
    'LowerLimit(BFMNormalRange)': '12.8',
    'UpperLimit(BFMNormalRange)': '20.4',
    'BMI(BodyMassIndex)': one(weight / metres ** 2),
    'LowerLimit(BMINormalRange)': '18.5',
    'UpperLimit(BMINormalRange)': '25.0',
    'PBF(PercentBodyFat)': one(percent),
    'LowerLimit(PBFNormalRange)': '18.0',
    'UpperLimit(PBFNormalRange)': '28.0',
    'VFL(VisceralFatLevel)': String(Math.round(fat / 2.6)),
    TargetWeight: one(target),
    WeightControl: signed(target - weight),
    BFMControl: signed(target - weight),
    FFMControl: '0.0',
    ...Object.assign({}, ...parts),
  };
}

/** Six scans within a year, which a scanner at the gym has sent. */
export function seedScans(db: Db): void {
  for (const [index, [ago, weight, percent, score]] of scans.entries()) {
    const scan = scanOf(weight, percent, score);
    // Read back from the finished scan rather than worked out again, so the values agree with the
    // record to the last rounded digit.
    const figures = [
      [184, 'Weight', 'kg', scan.Weight],
      [185, 'Skeletal muscle mass', 'kg', scan['SMM(SkeletalMuscleMass)']],
      [160, 'Percent body fat', '%', scan['PBF(PercentBodyFat)']],
    ] as const;
    const values = figures.map(
      ([id, name, unit, value]): TestValue => ({ id, name, type: 'value', value: Number(value), unit }),
    );
    // The ids run from 530 for the oldest scan to 535 for the latest.
    addEntry(db, DEMO_ID, 'test', {
      id: 530 + index,
      date: day(db, -ago),
      title: 'InBody',
      import_source: 'inbody',
      inbody_json: scan,
      values,
    });
  }
}
