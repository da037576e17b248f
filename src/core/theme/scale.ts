import { Dimensions } from 'react-native';

// Sizes are designed on a frame of 414 by 896 points; on tablets the width stops growing at 576.
const window = Dimensions.get('window');
const widthFactor = Math.min(window.width, 576) / 414;
const heightFactor = window.height / 896;

export const width = (x: number): number => x * widthFactor;
export const height = (y: number): number => y * heightFactor;
export const fontSize = (x: number): number => x * widthFactor;
