/*
 * Requests the defenders of one treasure and lists them when the answer arrives. refresh() stores
 * the uid and sends the request, and show() turns the answer into rows. A row is filled by
 * InitData() from a player's army, or by InitCfg() from the configured stage if the answer has no
 * armies. News about the same treasure repeats the request.
 */
#include "features/exile/Page_ThuntDef.h"

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/countries.h"
#include "data/tables/battles.h"
#include "data/tables/world.h"
#include "engine/format.h"
#include "engine/split.h"
#include "features/exile/hunt_looks.h"
#include "handlers/Thunt.h"
#include "resources/LoadSpriteManager.h"
#include "stores/ThuntData.h"
#include "ui/Com_HeroHeadIcon.h"

static const Screen<Page_ThuntDef> screen{EUIOderType::SupUI};

using namespace huntLooks;
using LanguageManager::GetTextByKey;

void SolThuntDefList::show(const std::string& head, int countryId, const std::string& name, const std::string& clan) {
  MainManager::LoadSprite().setImageSprite(*Img_HeadIcon, head);
  showCountry(Img_Coutry, countryId);
  Txt_Text2->setPlain(name);
  Txt_Text3->setPlain(clan);
  // addGeneral() appends icons, so a row that is filled again would otherwise keep those of its
  // previous army. Both Init methods therefore call show() first.
  Tran_RankAward->removeChildren();
}

Com_HeroHeadIcon& SolThuntDefList::addGeneral() { return MainManager::UI().createUI<Com_HeroHeadIcon>(*this, *Tran_RankAward); }

void SolThuntDefList::InitData(const CLS_TreasureArmy& data, int countryId) {
  constexpr int firstReserve = 6;
  show(UIDataManager::GetHeadIconName(data.HeadIndex), countryId, data.Name,
       data.GuildName.empty() ? GetTextByKey("LangIns_279") : data.GuildName);
  std::int64_t power = 0;
  for (const auto& [slot, general] : data.DictWarrior) {
    // Slots 0 to 5 count and the rest are reserves, left out of both the icons and the power. With
    // slots 0, 2 and 6, two generals are shown and summed. Stopping here relies on the slots
    // coming in ascending order.
    if (slot >= firstReserve) break;
    addGeneral().SetHeroHeadIcon(general, false, false);
    power += general.CombatPower;
  }
  Txt_T5.show(power);
}

void SolThuntDefList::InitCfg(std::int64_t TreasureUid) {
  constexpr std::size_t mostShown = 4;
  const auto& grade = ThuntData::Instance().GetThuntCfgByUid(TreasureUid);
  // Country 0 hides the flag, as guards belong to no country.
  show(grade.StageIcon, 0, GetTextByKey("MoJin_30"), "");
  Txt_T5.show(grade.Battleforce);
  const auto* stage = ConfigUtil::mConfigStageData[grade.StageId];
  if (!stage) return;
  // The name is a list separated by '|', and the part of each entry before '_' is the key of a
  // monster. "12_3|15_1" would give the monsters 12 and 15. An entry without '_' is used whole,
  // and one with an unknown key adds no icon.
  auto enemies = split(stage->Name, '|');
  enemies.resize(std::min(enemies.size(), mostShown));
  for (const auto enemy : enemies)
    if (const auto* monster = ConfigUtil::mConfigMonsterData[enemy.substr(0, enemy.find('_'))])
      addGeneral().SetHeroHeadIcon(monster->Warriorid, monster->Level);
}

void Page_ThuntDef::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_ErjiDing, "title_Function_TreasureHunt_defender");
  setOnClick(closer(), Btn_Close);
  listen([this](const G2C_Thunt_ListSeize& answer) { show(answer); });
  listen([this](const G2C_Thunt_TreasureNotify& news) {
    if (news.InfoTreasure.TreasureUid == uid_) refresh(uid_);
  });
}

void Page_ThuntDef::refresh(const std::int64_t& TreasureUid) {
  uid_ = TreasureUid;
  GameMsgHandler::Send_Thunt_ListSeize(uid_);
}

void Page_ThuntDef::show(const G2C_Thunt_ListSeize& answer) {
  const auto& hunt = ThuntData::Instance();
  // An empty list still needs one row, for the guards, and is counted as one defender.
  const int defenders = std::max(int(answer.ListArmy.size()), 1);
  Txt_DefNum2.show(formatText("{0}/{1}", defenders, hunt.GetThuntCfgByUid(answer.TreasureUid).DefenderNum));
  mScroll.show(
      defenders,
      [answer, country = hunt.mDictTreasure.get(answer.TreasureUid).SeizeCountryId](SolThuntDefList& row, int i) {
        if (answer.ListArmy.empty()) row.InitCfg(answer.TreasureUid);
        else row.InitData(answer.ListArmy[std::size_t(i)], country);
      },
      mScroll.switchTo(answer.TreasureUid));
}
