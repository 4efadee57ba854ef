/*
 * Binds the server's answers about limited-time events to operation names and UI announcements.
 * The seven-day answers also go into the shared SevenDayTasks store, one as the task list and one
 * as the award list.
 */
#include "handlers/Acitvity.h"

#include "data/task_lists.h"
#include "net/Handlers.h"

namespace {

void firstWeekReceived(const Received<G2C_Acitvity_7Day>& answer) {
  // The list must be stored first, because SevenDayListTaskDataPro gets no argument from here.
  SevenDayTasks::Instance().SevenDayListTask = answer.body.ListTask;
  UIDataManager::SevenDayListTaskDataPro();
}

const Handlers handlers{
    on<G2C_Acitvity_List>("ReciveAcitvity_List").reads().announce("UI_Acitvity_List"),
    on<G2C_Acitvity_RebateInfo>("ReciveAcitvityRebate").reads().announce("UI_Acitvity_Rebate"),

    on<G2C_Acitvity_7Day>("Receive_Acitvity_7Day", firstWeekReceived).reads(),
    on<G2C_Acitvity_7DayGet>("Receive_Acitvity_7DayGet",
                             [](const auto& answer) { SevenDayTasks::Instance().SevenDayListAward = answer.body.ListAward; })
        .announce("UI_C2G_Acitvity_7DayGet"),

    on<G2C_Acitvity_WoundedInfo>("ReceiveWoundedInfo").reads().announce("UI_G2C_Wounded_Info"),
    on<G2C_Acitvity_WoundedDailyGet>("ReceiveGetWoundedInfo").announce("UI_G2C_Wounded_GetAward"),
    on<G2C_Acitvity_WoundedTotalGet>("ReceiveGetWoundedTotalAward").announce("UI_G2C_Wounded_GetTotalAward"),
};

}  // namespace
