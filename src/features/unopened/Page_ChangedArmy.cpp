// Screen where the player will arrange his generals in armies by dragging them. The servers don't store such armies yet, so
// dropping a general changes nothing.
#include "layouts/Page_ChangedArmy.h"

#include "data/tables/warriors.h"
#include "data/warrior_lists.h"
#include "ui/DragUI.h"
#include "ui/Rows.h"

namespace {
class SolchangeHeroItem : public UIBase {
public:
  // If the player doesn't have this general, the slot stays empty.
  void Init(std::int64_t warriorId, Node& canvas, DragUI::OnEndDragCallback dropped) {
    const auto general = UIDataManager::GetAWarriorData(warriorId);
    const auto* row = general ? ConfigUtil::mConfigWarriorData[general->ConfigId] : nullptr;
    Img_heroIcon.setActive(row);
    if (row) Img_heroIcon.show(row->SmallIcon, true);
    node().getOrAdd<DragUI>().Init(canvas, [this, row] { return row ? Img_heroIcon.get() : nullptr; }, std::move(dropped));
  }

private:
  Image Img_heroIcon{this, "Img_heroIcon"};
};

class SolArmyList : public UIBase {
public:
  void initTest(int number, Node& canvas, const DragUI::OnEndDragCallback& dropped) {
    constexpr int places = 4;
    Txt_index.show(number);
    mHeroItemList.show(places, [&](SolchangeHeroItem& place, int index) { place.Init(index, canvas, dropped); });
    if (!mLaderItem) mLaderItem = Sol_changeHeroItem.make(*Tran_leaderIcon);
  }

private:
  Text Txt_index{this, "Txt_index"}, Txt_power{this, "Txt_power"}, Txt_att{this, "Txt_att"}, Txt_speed{this, "Txt_speed"};
  Tran Tran_leaderIcon{this, "Img_leaderObj/Tran_leaderIcon"};
  RowTemplate<SolchangeHeroItem> Sol_changeHeroItem{this, "Tran_iconList/Sol_changeHeroItem"};
  Rows<SolchangeHeroItem> mHeroItemList{Sol_changeHeroItem};
  Ref<SolchangeHeroItem> mLaderItem;
};

}  // namespace

class Page_ChangedArmy : public layout::Page_ChangedArmy<> {
  RowTemplate<SolArmyList> Sol_ArmyList{this, "Tran_list/Sol_ArmyList"};
  Rows<SolArmyList> mArmyList{Sol_ArmyList};

  void OnLoadedUIObj() override {
    ShowTitle(Tran_TopBg.node(), "LangIns_2701");
    listen("UI_G2C_Army_Change", [this] { refreshData(); });
    refreshData();
  }

  void refreshData() {
    constexpr int armies = 5;
    mArmyList.show(armies, [this](SolArmyList& army, int index) {
      army.initTest(index + 1, *mUIShowObj, [this](Node& self, Node& tag) { ImageEndDrag(self, tag); });
    });
  }

  void ImageEndDrag(Node& /*self*/, Node& /*tag*/) {}  // runs when the player has dropped the general `self` on `tag`
};

static const Screen<Page_ChangedArmy> screen;
