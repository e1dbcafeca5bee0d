export { NewIndicator } from './NewIndicator';
export { palette } from './palette';
export { RightRoundedCardItem } from './RightRoundedCardItem';
export { SocializingTopicIconSvg } from './SocializingTopicIconSvg';
export { TavrelSwitch } from './TavrelSwitch';
export { concatTestIds, testIdProps } from './testIds';
