/*
 * Finds the season of the player's server and fills the panel from two table rows: the activity's
 * row gives the descriptions, the season's row gives bonuses and generals. A text with the wrong
 * number of parts is logged and ends the loading of bonuses, but the generals are still listed.
 */
#include "features/activities/city_board/SeasonBenefits.h"

#include "app/CommonTool.h"
#include "app/UTLog.h"
#include "app/Util.h"
#include "data/TVCharacterDataPro.h"
#include "data/WarriorHelper.h"
#include "data/global_constants.h"
#include "data/tables/events.h"
#include "data/tables/lord.h"
#include "engine/split.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/UIManager.h"

namespace {

// Integer division drops the remainder, so 1250 is shown as 12.
std::string withPercent(std::string_view key, int ofTenThousand) {
  return Util::StringFormat(std::string(key), ofTenThousand / 100);
}

}  // namespace

void SeasonBenefits::LoadSeasonActivityInfo(const ConfigCityActivity& activity, const Tapped& tapped) {
  const auto* server = ConfigUtil::mConfigServerGameData.find(TVCharacterDataPro::Instance().GameServerConfigId);
  // Uses season 1 if the server has no row. If the season has no row either, the panel stays
  // unfilled.
  const auto* welfare = ConfigUtil::mConfigSeasonWelfareData[server ? server->SeasonNum : 1];
  if (!welfare) return;
  LoadBenifitInfo(activity, *welfare);
  LoadRecommendWarriorList(*welfare, tapped);
}

void SeasonBenefits::LoadBenifitInfo(const ConfigCityActivity& activity, const ConfigSeasonWelfare& welfare) {
  // Three descriptions, followed by the text key for the third bonus, whose value is a global
  // constant.
  const auto parts = split(activity.Desc2, '|');
  if (parts.size() != 4) return UTLog::Warn("城池活动配置错误,1011的Des2应该有四个描述");
  for (std::size_t i = 0; i < 3; ++i) CommonTool::SetString(*descriptions_[i], parts[i]);
  benefits_[2]->setText(withPercent(parts[3], UIDataManager::constant(EGlobalId::赛季武将属性加成)));

  const auto texts = split(welfare.SeasonInDes, '|'), bonuses = split(welfare.SeasonInSen, '|');
  if (texts.size() != 2) return UTLog::Warn("赛季福利配置错误,赛季{}属性加成描述应该有2个", welfare.Id);
  if (bonuses.size() != 2) return UTLog::Warn("赛季福利配置错误,赛季{}属性加成数值应该有2个", welfare.Id);
  // The second number is the bonus: "3_1500" gives 1500 and shows 15. With fewer than two numbers,
  // the text isn't set.
  for (std::size_t i = 0; i < 2; ++i)
    if (const auto bonus = splitInts(bonuses[i], '_'); bonus.size() > 1) benefits_[i]->setText(withPercent(texts[i], bonus[1]));
}

void SeasonBenefits::LoadRecommendWarriorList(const ConfigSeasonWelfare& welfare, const Tapped& tapped) {
  constexpr std::size_t inTheFirstRow = 3;
  for (const auto& warrior : WarriorHelper::CreateWarriorList(welfare.SeasonWu)) {
    // Fills the first row up to three heads, then the second: five generals are split into 3 and
    // 2. Heads from an earlier call aren't removed and would count too.
    const auto& row = Tran_RecommendWarrior1->children().size() < inTheFirstRow ? Tran_RecommendWarrior1 : Tran_RecommendWarrior2;
    auto& head = MainManager::UI().createUI<Com_HeroHeadIconBig>(*this, *row);
    head.SetHeroHeadIcon(warrior, [tapped, warrior](const auto&, Node&) { tapped(warrior); });
    head.showStars(warrior);
  }
}
