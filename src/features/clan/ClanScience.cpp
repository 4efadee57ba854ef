// Panel that lists the clan's sciences. They give bonuses to all members. The leader spends the clan's funds to raise the level
// of a science.
#include "layouts/ClanScience.h"

#include "data/tables/clans.h"
#include "features/clan/ClanPanel.h"
#include "handlers/GuildServices.h"
#include "net/current_request.h"
#include "ui/ChoiceList.h"
#include "ui/RowAction.h"

namespace {
using namespace clan;
using LanguageManager::GetTextByKey;

// Returns the table row of the science's next level. Null means that there is no further level;
// the callers then show the highest-level text and a cost of 0.
const ConfigCityScience* nextOf(const ConfigCityScience& science) {
  return ConfigUtil::mConfigCityScienceData.find(science.NextId);
}

// Returns the requirement for the next level if the clan doesn't meet it yet, otherwise an empty text.
std::string missingRequirement(const ConfigCityScience& science) {
  // The requirement for a level is stored in that level's own row, but the cost of reaching it in
  // the row before. To go from level 3 to 4, the clan must meet ConditionBuild of row 4 and pay
  // ResourceCost of row 3.
  const auto* next = nextOf(science);
  return next && own().Level < next->ConditionBuild ? GetTextByKey(next->ConditionDesc) : "";
}

}  // namespace

class SolClanScienceItem : public layout::SolClanScienceItem<> {
public:
  RowAction<> ClickScienceObj{this};

  void SetClanScienceItem(const ConfigCityScience& science, bool chosen) {
    Img_Clan_Science_Icon.show(science.Icon);
    Txt_Clan_Science_Name.say(science.Name);
    Txt_Clan_Science_Condition.show(getTextColorString(missingRequirement(science), "9CF33FFF"));
    Txt_Clan_Science_Count.show(formatText("{0}/{1}", science.Level, science.Maxlevel));
    Txt_Clan_Science_effect.show(GetTextByKey("LangGuildAcademy_03") + " :" + GetTextByKey(science.Introduce));
    Tran_ChooseFrame.setActive(chosen);
  }
};

// ClanScienceInfoRet() gives the list its table rows. The list then calls `fill` for its rows and
// `chosen` for the details of the selected science. The entries are pointers into the
// configuration table, so a level-up swaps a pointer and changes no data.
class ClanScience : public layout::ClanScience<ClanPanel> {
  // The chosen science is identified by its name, because each level of a science is a table row with its own id.
  ChoiceList<SolClanScienceItem, const ConfigCityScience*, &ConfigCityScience::Name> sciences_{*this, Tran_Clan_Science_Area,
                                                                                               Sol_Clan_Science_Item};

  void OnLoadedUIObj() override {
    sciences_.fill = [this](SolClanScienceItem& row, const ConfigCityScience* science, bool isChosen) {
      row.SetClanScienceItem(*science, isChosen);
      // The action keeps the name and not the pointer, because the entry points to a different
      // table row after a level-up.
      row.ClickScienceObj = [this, name = science->Name] { sciences_.choose(name); };
    };
    // The argument points to a list entry, which is itself a pointer, hence the double
    // dereference. It is null if nothing is chosen, and the details are hidden then.
    sciences_.chosen = [this](const auto* science) {
      Tran_Info.setActive(science != nullptr);
      if (science) SetScienceDetailedInfo(**science);
    };
    setOnClick([this] { ClickClanScienceStudy(); }, Btn_Clan_Science_Info_Study);
    listen(&ClanScience::ClanScienceInfoRet);
    listen<G2C_Guild_ScienceLevelUp>(&ClanScience::ClanClanScienceInfoStudy);
  }

  void ClanScienceInfoRet(const G2C_Guild_ScienceInfo& answer) {
    std::vector<const ConfigCityScience*> sciences;
    // Ids without a row in the table are left out, so the entries are never null.
    for (const auto id : answer.ListTechnology)
      if (const auto* science = ConfigUtil::mConfigCityScienceData[id]) sciences.push_back(science);
    // The result is ignored on purpose of the flow below: during a background refresh OpenUi()
    // changes nothing, but the list still gets the new data.
    screen().OpenUi(node(), "LangGuildAcademy_01");
    Btn_Clan_Science_Info_Study.setActive(ClanDataManager::isLeader());
    sciences_.open(std::move(sciences));
  }

  void SetScienceDetailedInfo(const ConfigCityScience& science) {
    Img_Clan_Science_Info_Icon.show(science.Icon);
    Txt_Clan_Science_Info_Name.say(science.Name);
    Txt_Clan_Science_Info_Lv.show(std::to_string(science.Level) + GetTextByKey("LangIns_0222_16"));
    Txt_Clan_Science_Info_ClanMoney.show(own().Fund);
    const auto* next = nextOf(science);
    Txt_Clan_Science_Info_Cost.show(next ? science.ResourceCost : 0);
    Txt_Clan_Science_Info_Now_Effect.show(bonusOf(science));
    Txt_Clan_Science_Info_Next_Effect.show(next ? bonusOf(*next) : GetTextByKey("已满级"));
  }

  void ClickClanScienceStudy() {
    const auto& science = **sciences_.selected();
    // With ConditionBuild 5 and a clan of level 4, the player sees the requirement and no request
    // is sent. At the highest level there is no requirement to miss, so this check doesn't stop
    // the request.
    if (const auto lack = missingRequirement(science); !lack.empty()) return prompt(lack);
    GameMsgHandler::Send_CollegeLevelUp(science.Id);
  }

  // Moves the science that was raised to its next level without asking for the list again. The id
  // comes from the request that is being answered. If the request was for ID 103 and the NextId of
  // row 103 is 104, the entry that pointed to row 103 then points to row 104.
  void ClanClanScienceInfoStudy() {
    const auto learnt = currentRequest<C2G_Guild_ScienceLevelUp>();
    auto sciences = sciences_.entries();
    // The loop variable is a reference to the pointer, so the assignment changes the copied list,
    // which update() then takes over.
    for (const auto*& science : sciences)
      if (learnt && science->Id == learnt->ID && nextOf(*science)) science = nextOf(*science);
    sciences_.update(std::move(sciences));
  }
};

const ClanPanel::Registration<ClanScience> registration{"Tran_Clan_Science"};
