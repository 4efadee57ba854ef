// Dialog that describes the strengths and weaknesses of the selected general's troop type.
#include "layouts/Page_Job.h"

#include "data/arms.h"
#include "data/tables/warriors.h"
#include "data/warrior_lists.h"
#include "stores/WarriorData.h"

class Page_Job : public layout::Page_Job<> {
  void OnLoadedUIObj() override {
    for (auto* close : {&Btn_closePop.node(), &Img_Shade.node()}) setOnClick(closer(), *close);
    ShowErjiTitle(Tran_title.node(), "LangIns_0222_18");
    const auto general = UIDataManager::GetAWarriorData(WarriorData::Instance().CurWariorData);
    const auto* row = general ? ConfigUtil::mConfigWarriorData[general->ConfigId] : nullptr;
    if (!row) return;
    Img_popJobIcon.show(soldierArm(row->Job).largeIcon);
    Txt_popJob.say(soldierArm(row->Job).name);
    if (row->Job < 1 || row->Job > 3) return;  // the layout already contains the texts for siege engines
    Txt_popJobDesc.say(fmt::format("Desc_story_101{}01", row->Job));
    Txt_popJobInfo.say(fmt::format("Desc_story_101{}02", row->Job));
  }
};

static const Screen<Page_Job> screen{EUIOderType::SupUI};
