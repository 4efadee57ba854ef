// Tab where the player gives pills to a general. Each kind of pill raises one attribute permanently, up to a limit.
#include <algorithm>

#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/items.h"
#include "data/tables/warriors.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/SolAddAttributeProp.h"
#include "handlers/Warrior.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"
#include "ui/Rows.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"
#include "ui/play_effect.h"

namespace {

constexpr std::array names{"Equip_info_attack", "Equip_info_defence", "Equip_info_clevers", "Equip_info_siege"};

// Returns the index in `names` of the attribute that the item raises, or -1 if the item isn't a pill.
int attributeOf(int item) {
  constexpr int firstEffect = 23;
  const auto* row = ConfigUtil::mConfigItemData[item];
  const int kind = row ? row->UseEffect - firstEffect : -1;
  return kind >= 0 && kind < int(names.size()) ? kind : -1;
}

class PillTab : public GeneralPanel {
public:
  explicit PillTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::AttributeEhancement) {}

  void load() override {
    screen.setOnClick([this] { ClickUse(1); }, screen.Btn_UseOne);
    screen.setOnClick([this] { ClickUse(10); }, screen.Btn_UseTen);
    screen.listen([this](const G2C_Warrior_ImproveInfo& answer) {
      items_ = answer.ListItem;
      AutomaticChooseProp();
    });
    screen.listen<G2C_Warrior_Improve>([this] { WarriorImprove(); });
  }

  void open(const CLS_WarriorInfo& general) override {
    GameMsgHandler::Send_C2G_Warrior_ImproveInfo(general.Id);
    show(general);
  }

  void show(const CLS_WarriorInfo& general) override {
    growth_.show(int(std::min(general.DictStremgthen.size(), names.size())), [&](SolGrowth& bar, int index) {
      const auto& [id, value] = *(general.DictStremgthen.begin() + index);
      bar.show(names[std::size_t(index)], value, limitOf(id));
    });
    for (auto& pill : items_) pill.Count = UserDataManagerClient::GetItemNumer(pill.Id);
    if (!items_.empty()) choose(chosen_);
  }

private:
  static std::string path(std::string_view control) {
    return fmt::format("Tran_HeroInfo/Tran_Attribute/Tran_intens/{}", control);
  }

  RowTemplate<SolGrowth> Sol_Growth{&screen, path("Tran_Growth/Sol_Growth")};
  RowTemplate<SolAddAttributeProp> Sol_AddAttributeProp{&screen, path("Tran_Pills/Sol_AddAttributeProp")};

  Rows<SolGrowth> growth_{Sol_Growth};
  Rows<SolAddAttributeProp> pills_{Sol_AddAttributeProp};
  std::vector<CLS_ItemInfo> items_;
  int chosen_ = 0;  // id of the selected pill, or 0
  // Index in `names` of the attribute that the selected pill raises. Static, so that the same kind of pill is selected when the
  // screen opens again.
  static inline int CurAddAttrType = 0;
  bool effictOb = false;  // true while the effect of a pill plays; the player can't use another pill then

  static int limitOf(int id) {
    const auto* row = ConfigUtil::mConfigWarriorStrengthenData[id];
    return row ? row->Limit : 0;
  }
  CLS_ItemInfo* item() {
    const auto at = std::ranges::find(items_, chosen_, &CLS_ItemInfo::Id);
    return at == items_.end() ? nullptr : &*at;
  }
  void AutomaticChooseProp();
  void choose(int id);
  void ClickUse(int num);
  void UseAddAttrProp(const CLS_ItemInfo& pill, int num);
  void ShowPropEffect(int itemId);
  void WarriorImprove();
};

void PillTab::AutomaticChooseProp() {
  const auto first = std::ranges::find(items_, CurAddAttrType, [](const CLS_ItemInfo& pill) { return attributeOf(pill.Id); });
  choose(first == items_.end() ? 0 : first->Id);
}

void PillTab::choose(int id) {
  chosen_ = id;
  pills_.show(items_, [this](SolAddAttributeProp& pill, const auto& shown) {
    pill.SetAddAttributeProp(shown, shown.Id == chosen_, [this, id = shown.Id] { choose(id); });
  });
  const auto* row = chosen_ ? ConfigUtil::mConfigItemData[chosen_] : nullptr;
  screen.Txt_NoPills.setActive(items_.empty());
  screen.Tran_Chosen.setActive(row);
  if (!row) return;
  CurAddAttrType = std::max(attributeOf(chosen_), 0);
  screen.Txt_AddGrowAttrPropName.say(row->Name);
  const bool held = item()->Count > 0;
  auto purpose = LanguageManager::GetTextByKey(row->Desc);
  if (!held) purpose += fmt::format(" <color=#FE2F2F>{}</color>", LanguageManager::GetTextByKey("Ins_20190829_021"));
  screen.Txt_AddGrowAttrIntr.show(purpose);
  for (const auto* button : {&screen.Btn_UseOne, &screen.Btn_UseTen})
    UIDataManager::SetButtonToGrey(**button, ButtonType::yellow5, held);
}

void PillTab::ClickUse(int num) {
  const auto* pill = item();
  if (effictOb || !pill) return;
  if (pill->Count < 1) return prompt("Ins_20190829_021");
  UseAddAttrProp(*pill, num);
  ShowPropEffect(chosen_);
}

void PillTab::ShowPropEffect(int itemId) {
  constexpr int firstPill = 64000201;  // item id of the attack pill; the pills for the other attributes have the next ids
  constexpr double length = 1;
  int item = firstPill;
  growth_.each([&](SolGrowth& bar) {
    if (item++ != itemId) return;
    playEffect(screen, "eff_ui_wj_shuxingtisheng", bar.Tran_GrowSlider.node(), length);
    effictOb = true;
    screen.delay(length, [this] { effictOb = false; });
  });
}

void PillTab::UseAddAttrProp(const CLS_ItemInfo& pill, int num) {
  const auto* row = ConfigUtil::mConfigItemData[pill.Id];
  const auto& growth = general().DictStremgthen;
  if (!row || CurAddAttrType >= int(growth.size())) return;
  const auto& [id, value] = *(growth.begin() + CurAddAttrType);
  const int limit = limitOf(id);
  if (int(value) >= limit) return prompt("WuJiang_Train_Full");

  const int count = std::min(num, pill.Count);
  const auto use = [id = general().Id, used = CLS_ItemInfo{pill.Id, count}] {
    GameMsgHandler::Send_C2G_Warrior_Improve(id, used);
  };
  if (int(value) + row->UseEffectArgs * count <= limit) return use();
  // Asks the player first, because the attribute would exceed its limit and a part of the effect would be lost.
  MainManager::UI().ShowPopUp("WuJiang_Train", ePopUpType::TypeOKCancel, use);
}

void PillTab::WarriorImprove() {
  MainManager::Music().Play(UIResidentSound::generals_ui_useitem);
  pills_.each([this](SolAddAttributeProp& pill) {
    if (pill.chosen()) playEffect(screen, "eff_ui_duanlian_icon", pill.node(), 1);
  });
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::pills(Page_General& screen) { return std::make_unique<PillTab>(screen); }
