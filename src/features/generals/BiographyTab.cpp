// The bonds between generals that he is part of, and how he is best led.
#include <algorithm>
#include <map>

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/warriors.h"
#include "engine/split.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/warrior_texts.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/ScrollList.h"
#include "ui/TextColorManager.h"

namespace {

class SolwarriorcombinationItem : public UIBase {
public:
  void SetData(const CLS_WarriorCollect& bond);

private:
  Text Txt_combinationName{this, "Txt_combinationName"}, Txt_members{this, "Txt_combinationName1"};
  Text Txt_combinationproperty{this, "Txt_combinationproperty"};
};

void SolwarriorcombinationItem::SetData(const CLS_WarriorCollect& bond) {
  const auto* row = ConfigUtil::mConfigWarriorCollectData[bond.CollectId];
  if (!row) return;
  Txt_combinationName->setText(LanguageManager::GetTextByKey(row->CollectName1));
  Txt_combinationName->setColor(TextColorManager::GetColorByQuality(row->Quality));

  std::map<std::int32_t, bool> members;
  for (const auto& [id, owned] : bond.DictHas) members[id] = owned;
  std::string names;
  for (const auto& [id, owned] : members)
    if (const auto* member = ConfigUtil::mConfigWarriorData[id])
      names += fmt::format("{}<color=#{}>{}</color>", names.empty() ? "" : "、", owned ? "FBD69B" : "8D7A5C", LanguageManager::GetTextByKey(member->Name));
  Txt_members->setText(names);

  std::map<int, int> gains;
  for (const auto entry : split(row->CollectData, '|'))
    if (const auto pair = splitInts(entry, '_'); pair.size() == 2) gains[pair[0]] = pair[1];
  std::string lines;
  for (const auto& [attribute, value] : gains)
    lines += fmt::format("{} +{}  ", LanguageManager::GetTextByKey(fmt::format("Attribute_{}", attribute)), value);
  Txt_combinationproperty->setText(lines);
  Txt_combinationproperty->setColor(bond.Valid ? Color{156, 243, 63} : Color{181, 159, 122});
}

class BiographyTab : public GeneralPanel {
public:
  explicit BiographyTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::WarriorBiography) {}

  void show(const CLS_WarriorInfo& general) override {
    const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
    if (row) SetRaiderInfoByData(*row);
    bonds_.clear();
    for (const auto& [id, bond] : general.DictWarriorCollect) bonds_.push_back(bond);
    std::ranges::sort(bonds_, {}, &CLS_WarriorCollect::CollectId);
    Tran_NoFetter.setActive(bonds_.empty());
    combinations_.show(int(bonds_.size()), [this](SolwarriorcombinationItem& card, int index) { card.SetData(bonds_[std::size_t(index)]); });
  }

private:
  static std::string path(std::string_view control) { return fmt::format("Tran_HeroInfo/Tran_Biography/{}", control); }

  Text Txt_TrainDes{&screen, path("Tran_Raider/Txt_TrainDes")}, Txt_PostionDes{&screen, path("Tran_Raider/Txt_PostionDes")};
  Text Txt_MainAttributesDes{&screen, path("Tran_Raider/Txt_MainAttributesDes")};
  Text Txt_PartnerDescDetails{&screen, path("Tran_Raider/Txt_PartnerDescDetails")};
  Tran Tran_Partners{&screen, path("Tran_Partners")};
  Tran Tran_combinationScrollArea{&screen, path("Tran_combinationScrollArea")};
  Tran Tran_NoFetter{&screen, path("Tran_NoFetter")};
  RowTemplate<SolwarriorcombinationItem> Sol_warriorcombinationItem{&screen, path("Sol_warriorcombinationItem")};

  ScrollList<SolwarriorcombinationItem> combinations_{screen, Tran_combinationScrollArea, Sol_warriorcombinationItem};
  std::vector<CLS_WarriorCollect> bonds_;
  std::vector<Ref<Com_HeroHeadIconBig>> partners_;

  void SetRaiderInfoByData(const ConfigWarrior& row);
};

// Who goes well with him is gray until the player has him.
void BiographyTab::SetRaiderInfoByData(const ConfigWarrior& row) {
  Txt_TrainDes->setText(LanguageManager::GetTextByKey(row.TrainOrder));
  Txt_PostionDes->setText(textsOf(row.WarriorPosition2));
  Txt_MainAttributesDes->setText(textsOf(row.WarriorProperty));
  Txt_PartnerDescDetails->setText(LanguageManager::GetTextByKey(row.CollocationTips));

  std::vector<int> partners;
  for (const int id : splitInts(row.RecommendCollocation, '|'))
    if (ConfigUtil::mConfigWarriorData.find(id)) partners.push_back(id);
  while (partners_.size() < partners.size())
    partners_.push_back(MainManager::UI().createUI<Com_HeroHeadIconBig>("Com_HeroHeadIconBig", screen, &Tran_Partners.node()));
  for (std::size_t i = 0; i < partners_.size(); ++i) {
    partners_[i]->node().setActive(i < partners.size());
    if (i >= partners.size()) continue;
    const bool have = std::ranges::any_of(UserDataManagerClient::GetWarriorData(),
                                          [&](const Warrior& one) { return one->ConfigId == partners[i]; });
    partners_[i]->SetHeroHeadIcon(partners[i], {}, have);
  }
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::biography(Page_General& screen) { return std::make_unique<BiographyTab>(screen); }
