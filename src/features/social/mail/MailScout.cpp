/*
 * Fills the view of one scouting report. show() sets the header, the portrait or city and the
 * troop numbers, and hands over to showResources() and showGenerals() only if the scouting
 * succeeded. The mail type decides which of the three outcomes is shown, and ScoutLevel, compared
 * with the thresholds below, decides how much detail the player sees. show() also keeps the
 * position in _exileIndex, from which PositionClick() later takes its target.
 */
#include "features/social/mail/MailScout.h"

#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/countries.h"
#include "data/tables/buildings.h"
#include "features/exile/ExileArmyManager.h"
#include "resources/LoadSpriteManager.h"
#include "stores/ExileArmyTool.h"
#include "ui/UIManager.h"

using LanguageManager::GetTextByKey;

namespace {

// Lowest CLS_MailInfoScout::ScoutLevel at which the report contains the power, the resources and the generals.
constexpr int powerKnown = 2, resourcesKnown = 3, generalsKnown = 4;

// Returns a text that tells the player which level his fortress needs for more details in the report. `buildingRow`:
// ConfigBuilding::Id of the fortress at this level.
std::string hint(int buildingRow) {
  // A level without a table row puts 0 into the text instead of reading through a null pointer.
  const auto* fortress = ConfigUtil::mConfigBuildingData[buildingRow];
  return Util::StringFormat("LiuWangJun_50", fortress ? fortress->Level : 0);
}
std::string resourcesHint() { return hint(21130907); }
std::string generalsHint() { return hint(21130910); }

}  // namespace

void MailScout::OnLoadedUIObj() {
  setOnClick([this] { PositionClick(); }, Txt_PositionClick);
}

void MailScout::show(EMailType type, const CLS_MailInfoScout& report) {
  // At most one of these is true. Both are false after the player's own failed scouting: the city
  // is shown, but with "- -" for the numbers.
  const bool succeeded = type == EMailType::侦查邮件侦查成功, wasScouted = type == EMailType::侦查邮件被侦查;
  const std::string clan = "[" + (report.GuildName.empty() ? GetTextByKey("Friend_info2") : report.GuildName) + "]";
  node().get<ui::ScrollView>()->setVerticalPosition(1);
  _exileIndex = report.ExileIndex;
  Txt_Clan->setPlain(clan);
  Txt_Name->setPlain(report.Name);
  Txt_Position2.show(ExileArmyTool::mapName(_exileIndex));
  LoadSpriteManager::Instance().setImageSprite(&*Img_InvestigationResult, succeeded ? "ui_lwj_chenggong" : "ui_lwj_shibai");
  if (wasScouted) LoadSpriteManager::Instance().setImageSprite(&*Img_Head, UIDataManager::GetHeadIconName(report.HeadIndex));

  // A report about enemy scouts shows the portrait of the player who sent them. Other reports show the scouted base.
  Img_HeadIcon.setActive(wasScouted);
  for (const ControlBase* ofCity :
       std::initializer_list<const ControlBase*>{&Img_City, &Txt_Troops1, &Txt_Troops2, &Txt_Power1, &Txt_Power2})
    ofCity->setActive(!wasScouted);
  Txt_Troops2.show(succeeded ? std::to_string(report.Soldier) : "- -");
  // Needs success and level 2. A successful report of level 1 shows the number of soldiers but "-
  // -" for the power.
  Txt_Power2.show(succeeded && report.ScoutLevel >= powerKnown ? std::to_string(report.CombatPower) : "- -");

  Txt_DeceteFailTip.setActive(!succeeded);
  Txt_DeceteFailTip->setPlain(wasScouted ? Util::StringFormat("LiuWangJun_49", clan, report.Name)
                                         : GetTextByKey("LiuWangJun_48"));
  Tran_PlunderableResources.setActive(succeeded);
  Tran_StationedGeneral.setActive(succeeded);
  // Both panels are hidden by now, so the lists may keep the contents of an earlier report.
  if (!succeeded) return;
  showResources(report);
  showGenerals(report);
}

void MailScout::showResources(const CLS_MailInfoScout& report) {
  std::vector<CLS_AwardItem> unsafe{{EAwardType::木材, 0, report.UnsafeWood},
                                    {EAwardType::粮草, 0, report.UnsafeFood},
                                    {EAwardType::铁矿, 0, report.UnsafeIron}};
  // Drops zero amounts so that an empty list means that there is nothing to show. The level only
  // picks the tip for that case: at level 3 the text for no resources, at level 2 the fortress
  // level that is needed.
  std::erase_if(unsafe, [](const CLS_AwardItem& award) { return award.Count == 0; });
  Tran_PlunderableResourcesList.show(unsafe);
  Tran_PlunderableResourcesList.setActive(!unsafe.empty());
  Txt_InsufficientLvTip1.setActive(unsafe.empty());
  Txt_InsufficientLvTip1.show(report.ScoutLevel >= resourcesKnown ? GetTextByKey("LiuWangJun_Mail_noresource") : resourcesHint());
}

void MailScout::showGenerals(const CLS_MailInfoScout& report) {
  const bool known = report.ScoutLevel >= generalsKnown, shown = known && !report.DictWarrior.empty();
  // The icons have to be destroyed before the vector is cleared, because it holds the references
  // through which they are reached.
  for (const auto& icon : generals) icon->node().destroy();
  generals.clear();
  if (shown)
    for (const auto& [id, warrior] : report.DictWarrior) {
      auto& icon = MainManager::UI().createUI<Com_HeroHeadIcon>(*this, *Tran_StationedGeneralList);
      icon.SetHeroHeadIcon(warrior, false, false);
      generals.push_back(icon);
    }
  Tran_StationedGeneralList.setActive(shown);
  Txt_InsufficientLvTip2.setActive(!shown);
  Txt_InsufficientLvTip2.show(known ? GetTextByKey("LiuWangJun_Mail_nohero") : generalsHint());
}

void MailScout::PositionClick() {
  MainManager::UI().ShowPopUp("LiuWangJun_Mail_Position", ePopUpType::TypeOKCancel,
                              [place = _exileIndex, owner = Txt_Name->text()] {
                                auto& map = MainManager::ExileArmy();
                                map.EnterExileAfterMsgRecive(place, [&map, owner] { map.JumpToUserCity(owner); });
                              });
}
