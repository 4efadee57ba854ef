/*
 * Instantiates Codec for the task messages.
 */
#include "protocol/activity/Task.h"

#include "protocol/codec.h"

template struct Codec<C2G_Task_List>;
template struct Codec<G2C_Task_List>;
template struct Codec<C2G_Task_ListChapter>;
template struct Codec<G2C_Task_ListChapter>;
template struct Codec<C2G_Task_ListSprog>;
template struct Codec<G2C_Task_ListSprog>;
template struct Codec<C2G_Task_Get>;
// Holds awards only; the new task state isn't in it.
template struct Codec<G2C_Task_Get>;
template struct Codec<C2G_Task_GetAll>;
template struct Codec<G2C_Task_GetAll>;
template struct Codec<C2G_Task_Daily>;
template struct Codec<G2C_Task_Daily>;
template struct Codec<C2G_Task_DailyDayGet>;
// Returns the full CLS_DailyActivityInfo, so points and claimed boxes can be replaced together.
template struct Codec<G2C_Task_DailyDayGet>;
template struct Codec<C2G_Task_DailyWeekGet>;
template struct Codec<G2C_Task_DailyWeekGet>;
