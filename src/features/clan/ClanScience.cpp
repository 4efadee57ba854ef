// What the clan has learnt. Its leader spends the fund on the next levels.
#include "layouts/ClanScience.h"

#include "data/tables/clans.h"
#include "features/clan/ClanPanel.h"
#include "handlers/GuildServices.h"
#include "ui/RowAction.h"

namespace {
using namespace clan;
using LanguageManager::GetTextByKey;

const ConfigCityScience* nextOf(const ConfigCityScience& science) {
  return science.NextId ? ConfigUtil::mConfigCityScienceData[science.NextId] : nullptr;
}

// What the next level waits for; empty where the clan is high enough.
std::string lackOf(const ConfigCityScience& science) {
  const auto* next = nextOf(science);
  return next && own().Level < next->ConditionBuild ? GetTextByKey(next->ConditionDesc) : "";
}

}  // namespace

class SolClanScienceItem : public layout::SolClanScienceItem<> {
public:
  RowAction<> ClickScienceObj;

  void SetClanScienceItem(const ConfigCityScience& science) {
    Img_Clan_Science_Icon.show(science.Icon);
    Txt_Clan_Science_Name.say(science.Name);
    Txt_Clan_Science_Condition.show(getTextColorString(lackOf(science), "9CF33FFF"));
    Txt_Clan_Science_Count.show(formatText("{0}/{1}", science.Level, science.Maxlevel));
    Txt_Clan_Science_effect.show(GetTextByKey("LangGuildAcademy_03") + " :" + GetTextByKey(science.Introduce));
    Tran_ChooseFrame.setActive(data().chooseClanScienceConfigId == science.Id);
  }

private:
  void OnLoadedUIObj() override {
    setOnClick([this] { ClickScienceObj(); }, node());
  }
};

class ClanScience : public layout::ClanScience<ClanPanel> {
  ScrollList<SolClanScienceItem> rows{*this, Tran_Clan_Science_Area, Sol_Clan_Science_Item};

  std::vector<const ConfigCityScience*> sciences_;
  std::size_t chosen_ = 0;

  void OnLoadedUIObj() override {
    setOnClick([this] { ClickClanScienceStudy(); }, Btn_Clan_Science_Info_Study);
    listen(&ClanScience::ClanScienceInfoRet);
    listen<G2C_Guild_ScienceLevelUp>(&ClanScience::ClanClanScienceInfoStudy);
  }

  void ClanScienceInfoRet(const G2C_Guild_ScienceInfo& answer) {
    sciences_.clear();
    for (const auto id : answer.ListTechnology)
      if (const auto* science = ConfigUtil::mConfigCityScienceData[id]) sciences_.push_back(science);
    screen().OpenUi(node(), "LangGuildAcademy_01");
    Btn_Clan_Science_Info_Study.setActive(ClanDataManager::isLeader());
    rows.show(int(sciences_.size()), [this](SolClanScienceItem& row, int index) {
      row.SetClanScienceItem(*sciences_[std::size_t(index)]);
      row.ClickScienceObj = [this, index] { SetScienceDetailedInfo(std::size_t(index)); };
    });
    Tran_Info.setActive(!sciences_.empty());
    if (!sciences_.empty()) SetScienceDetailedInfo(isBackgroundRefresh() && chosen_ < sciences_.size() ? chosen_ : 0);
  }

  void SetScienceDetailedInfo(std::size_t index) {
    chosen_ = index;
    const auto& science = *sciences_[index];
    data().chooseClanScienceConfigId = science.Id;
    rows.refill();
    Img_Clan_Science_Info_Icon.show(science.Icon);
    Txt_Clan_Science_Info_Name.say(science.Name);
    Txt_Clan_Science_Info_Lv.show(std::to_string(science.Level) + GetTextByKey("LangIns_0222_16"));
    Txt_Clan_Science_Info_Cost.show(science.ResourceCost);
    Txt_Clan_Science_Info_ClanMoney.show(own().Fund);
    const auto* next = nextOf(science);
    Txt_Clan_Science_Info_Now_Effect.show(bonusOf(science));
    Txt_Clan_Science_Info_Next_Effect.show(next ? bonusOf(*next) : GetTextByKey("已满级"));
  }

  void ClickClanScienceStudy() {
    const auto& science = *sciences_[chosen_];
    if (const auto lack = lackOf(science); !lack.empty()) return prompt(lack);
    GameMsgHandler::Send_CollegeLevelUp(science.Id);
  }

  void ClanClanScienceInfoStudy() {
    if (chosen_ >= sciences_.size()) return;
    if (const auto* next = nextOf(*sciences_[chosen_])) sciences_[chosen_] = next;
    SetScienceDetailedInfo(chosen_);
  }
};

const ClanPanel::Joins<ClanScience> joins{"Tran_Clan_Science"};
