// Lists the items that raise a general's experience. A tap uses one item. If the player has ticked the checkbox, a tap uses as
// many as the general needs for his next level.
#include "layouts/Page_UpgradeMaterial.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/tables/items.h"
#include "data/tables/warriors.h"
#include "data/warrior_lists.h"
#include "engine/split.h"
#include "handlers/Warrior.h"
#include "stores/WarriorData.h"
#include "ui/Com_DecTipItemVertical.h"
#include "ui/Com_PropIcon.h"
#include "ui/UIManager.h"

class Page_UpgradeMaterial : public layout::Page_UpgradeMaterial<> {
  std::vector<Ref<Com_PropIcon>> itemlist;

  void OnLoadedUIObj() override {
    setOnClick(closer(), Img_UpgradeMaterialBg);
    setOnClick([this] { useGenerals(); }, Btn_UseGenerals);
    listen<GeneralsChanged, BagChanged>([this] { CreateMaterialList(); });
    CreateMaterialList();
  }
  void onRefresh(const Payload&) override { CreateMaterialList(); }

  static Warrior general() {
    const auto& taught = WarriorData::Instance().ImproveWarriorInfo;
    return taught ? UIDataManager::GetAWarriorData(taught->Id) : nullptr;
  }

  void CreateMaterialList();
  void use(int item);
  void useGenerals();
};

static const Screen<Page_UpgradeMaterial> screen{EUIOderType::SupUI};

namespace {
// Returns how many units of `item` the general needs for his next level, but at most as many as the player has.
int GetUseNumByWarriorExp(const CLS_WarriorInfo& general, int item) {
  const auto* level = ConfigUtil::mConfigWarriorExpData[general.Satr * 100LL + general.Level];
  const auto* row = ConfigUtil::mConfigItemData[item];
  const int needed = level ? level->TotalExp - general.Exp : 0, each = row ? row->UseEffectArgs : 0;
  const int count = needed > 0 && each > 0 ? (needed + each - 1) / each : 1;
  return std::min(count, UserDataManagerClient::GetItemNumer(item));
}

}  // namespace

void Page_UpgradeMaterial::CreateMaterialList() {
  constexpr int manyFrom = 15;  // if the general has this level or more, a checkbox lets the player use several items at once
  const auto taught = general();
  if (!taught) return MainManager::UI().CloseUI(*this);
  Tog_ImprovreOneLv.setActive(taught->Level >= manyFrom);
  Txt_Level.show(fmt::format("{} {}{}", LanguageManager::GetTextByKey(taught->MarkName),
                             LanguageManager::GetTextByKey("LangWarrior_24"), taught->Level));

  const auto items = splitInts(UIDataManager::GetGlobalConfigData(EGlobalId::武将经验道具), '|');
  for (std::size_t i = 0; i < items.size(); ++i) {
    if (itemlist.size() <= i) itemlist.push_back(MainManager::UI().createUI<Com_PropIcon>(*this, Tran_MateriaScrr.node()));
    itemlist[i]->SetIconInUpgrade(items[i], EAwardType::道具, Com_PropIcon::ClickType::click,
                                  UserDataManagerClient::GetItemNumer(items[i]),
                                  [this, item = items[i]](const auto&, Node&) { use(item); });
  }
}

void Page_UpgradeMaterial::use(int item) {
  const auto taught = general();
  if (!taught) return;
  if (UserDataManagerClient::GetItemNumer(item) == 0) {
    // Shows a list of places where the player can get the item. Because of UpgradethenToSweep, a tap on a battle of the
    // story in this list opens the battle directly.
    UIDataManager::choices().UpgradethenToSweep = true;
    return FloatingTip::open<Com_DecTipItemVertical>(*this, Tran_Pos.node()).LoadInfo(item);
  }
  auto& shared = WarriorData::Instance();
  shared.WarriorLvBeforeUpgrade = taught->Level;
  shared.WarriorUpgradeUsePropId = item;
  const bool wholeLevel = Tog_ImprovreOneLv->node().activeSelf() && Tog_ImprovreOneLv->on();
  const int count = wholeLevel ? GetUseNumByWarriorExp(*taught, item) : 1;
  GameMsgHandler::SendRequestImproveWarriorLv(taught->Id, std::vector{CLS_ItemInfo{item, count}});
}

// Opens the screen where the player uses up other generals to raise this general's level.
void Page_UpgradeMaterial::useGenerals() {
  auto& manager = MainManager::UI();
  const auto taught = general();
  manager.CloseUI(*this);
  if (!taught) return;
  manager.open("Page_WarUpLv");
  manager.refreshUI("Page_WarUpLv", *taught);
}
