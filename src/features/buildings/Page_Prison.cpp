// The prison. No message tells of prisoners yet, and so its cells are empty.
#include "app/Util.h"
#include "features/buildings/Com_BuildInfoNew.h"
#include "features/buildings/Com_BuildTag.h"
#include "ui/UIManager.h"

namespace {

// Builds its parts once on loading: the title, the building's info and the tabs. After that, only
// the callback of the tabs changes what is visible.
class Page_Prison : public UIBase {
  Tran Tran_UpLive{this, "Tran_UpLive"}, Tran_BtnList{this, "Tran_BtnList"}, Tran_TopBg{this, "Tran_TopBg"};
  Tran Tran_PrisonList{this, "Tran_PrisonList"};
  Text Txt_RoomNum{this, "Tran_PrisonList/Txt_RoomNum"};

  void OnLoadedUIObj() override {
    auto& manager = MainManager::UI();
    constexpr int place = 29;
    ShowTitle(*this, *Tran_TopBg, "Fieldbuild_hud_jianyu");
    manager.createUI<Com_BuildInfoNew>("Com_BuildInfoNew", *this, &Tran_UpLive.node()).ShowFieFBuildInfo(EBuildingType::演武场, place, false);
    manager.createUI<Com_BuildTag>("Com_BuildTag", *this, &Tran_BtnList.node())
        .SetTabs({{"levelup", "title_build_com_levelup"}, {"cell", "jail_cell"}, {"redeem", "jail_redeem"}}, [this](std::string_view tab) {
          Tran_UpLive.setActive(tab == "levelup");
          // The tabs "cell" and "redeem" share this panel and differ only in the text below, so it
          // is shown for every tab except "levelup".
          Tran_PrisonList.setActive(tab != "levelup");
          Txt_RoomNum->setText(tab == "cell" ? Util::StringFormat("jail_cell_Number", 0, 0) : LanguageManager::GetTextByKey("jail_redeem_none"));
        });
  }
};
// Stands after the class because it needs the complete type, which is local to this file.
const Screen<Page_Prison> screen;

}  // namespace
