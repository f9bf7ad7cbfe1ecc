/** The parts of the body that the scanner measures by themselves. */
export type Segment = 'Trunk' | 'LeftArm' | 'RightArm' | 'LeftLeg' | 'RightLeg';

type ScanKey =
  | 'ID'
  | 'Name'
  | 'Gender'
  | 'Age'
  | 'Height'
  | 'InBodyScore'
  | 'Weight'
  | 'SMM(SkeletalMuscleMass)'
  | 'BFM(BodyFatMass)'
  | 'BMI(BodyMassIndex)'
  | 'PBF(PercentBodyFat)'
  | `${'Lower' | 'Upper'}Limit(${'Weight' | 'SMM' | 'BFM' | 'BMI' | 'PBF'}NormalRange)`
  | `${'FFM' | 'BFM'}${'' | '%'}of${Segment}`
  | 'VFL(VisceralFatLevel)'
  | 'TargetWeight'
  | 'WeightControl'
  | 'BFMControl'
  | 'FFMControl';

/** A body-composition scan under the scanner's own names. All values are texts, and masses are in kilograms. */
export type InBodyScanRecord = Partial<Record<ScanKey, string>>;
