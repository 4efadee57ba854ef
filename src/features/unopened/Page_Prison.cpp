// Screen of the prison. The servers don't send prisoners yet, so the cells are empty.
#include "layouts/Page_Prison.h"

#include "features/buildings/Com_BuildInfoNew.h"
#include "features/buildings/Com_BuildTag.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

namespace {
class Page_Prison : public layout::Page_Prison<> {
  void OnLoadedUIObj() override {
    auto& manager = MainManager::UI();
    constexpr int place = 29;
    ShowTitle(*Tran_TopBg, "Fieldbuild_hud_jianyu");
    manager.createUI<Com_BuildInfoNew>(*this, Tran_UpLive.node()).ShowFieFBuildInfo(EBuildingType::演武场, place, false);
    // The keys in these tabs come back to ChangeTran as `tab`, so a renamed key must be changed in
    // the comparisons there too.
    manager.createUI<Com_BuildTag>(*this, Tran_BtnList.node())
        .SetTabs({{"levelup", "title_build_com_levelup"}, {"cell", "jail_cell"}, {"redeem", "jail_redeem"}},
                 [this](std::string_view tab) { ChangeTran(tab); });
    Txt_RoomNum.say("jail_cell_Number", 0, 0);
    Txt_NeedGodAll.show("0");
    UIDataManager::SetButtonToGrey(*Btn_BackAll, ButtonType::yellow5, false);  // there are no prisoners to release
  }

  // "cell" and "redeem" share one list and differ in which text is active. For "redeem",
  // Tran_UpLive and Txt_RoomNum go off while Tran_PrisonList and Txt_NeedGodAll go on.
  void ChangeTran(std::string_view tab) {
    Tran_UpLive.setActive(tab == "levelup");
    Tran_PrisonList.setActive(tab != "levelup");
    Txt_RoomNum.setActive(tab == "cell");
    Txt_NeedGodAll.setActive(tab == "redeem");
    // A key other than "cell" gets the redeem label, so "levelup" sets it as well.
    Txt_BackAll.say(tab == "cell" ? "jail_cell_ReleaseAll" : "jail_redeem_all");
  }
};
const Screen<Page_Prison> screen;

}  // namespace
