/**
 * Where strokes touch so that the tool can't tell which ink is whose: a character, the number of a stroke, and that
 * stroke's way. A point is two digits across and two down, in hundredths of the contact sheet's square.
 */
export const pinned = `
鹰 8 6819 6624
鹰 14 4549 4255
跳 10 4062 5553
谢 4 4124 4058
谢 9 6444 5364 3187
喜 5 3339 7238 6946
喜 6 3250 7349
蕉 6 5427 5135
满 5 4811 5034
满 6 7009 6834
满 10 5140 5061 4770 3982
满 12 6839 6661 6372 5583
舅 10 5043 4958
舅 13 4965 4574 3584 1191
鲨 7 7627 6036 3042
鲨 8 4543 3350 1859
鲨 9 4548 6248 5355
麦 5 4251 3463 1675
夏 8 4158 3467 1578
冰 6 6235 7053 9378
在 3 2743 2890
不 3 4733 4890
杯 7 6435 6591
坏 6 6134 6290
紫 8 6747 3067 7365
紫 11 3675 1688
热 1 1329 3827
热 5 4527 7326 7064 8765 8849
`;

/**
 * Where the font doesn't write as the school does: a character and the number of its stroke, the same for the stroke
 * that takes its place, and two corners of its box.
 */
export const borrowed = `
七 2 电 5 3811 9188
虎 6 紫 6 4531 8557
推 6 学 2 6411 7627
谁 5 学 2 6412 7528
蕉 6 鸭 8 4525 5634
鹰 8 鸭 8 6117 7024
`;
