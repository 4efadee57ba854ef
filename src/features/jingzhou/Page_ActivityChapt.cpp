/*
 * Fills the details of the event's current station and starts its battle. The station isn't passed
 * in: it comes from the shared ActivityLevelData, so whoever opens the screen sets it there first.
 * Init runs on loading, on every refresh and when belongings change, which keeps the owned amounts
 * current. The cost shown and the check behind the button follow the same split: tokens in a hard
 * section, attempts in the others.
 */
#include "features/jingzhou/Page_ActivityChapt.h"

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/player_news.h"
#include "data/tables/items.h"
#include "data/tables/levels.h"
#include "handlers/FirstActivity.h"
#include "resources/LoadSpriteManager.h"
#include "stores/ActivityLevelData.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"
#include "ui/levels.h"

static const Screen<Page_ActivityChapt> screen{EUIOderType::SupUI};

void Page_ActivityChapt::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_Notice, "name_money_snatch_battle_8");
  setOnClick([this] { OnGoBtnClick(); }, Btn_Go);
  setOnClick(closer(), Btn_Close);
  listen<BelongingsChanged>([this] { Init(); });
  Init();
}

void Page_ActivityChapt::Init() {
  const auto& data = ActivityLevelData::Instance();
  const auto* station = data.GetCurrentStationConfig();
  if (!station) return;
  Tran_conditionGrid->show(*station, data.starsOf(station->Id));
  LoadCostText(station->ItemCost);
  Txt_Name.say(station->DungeonName);
  MainManager::LoadSprite().setImageSprite(*Img_Icon, station->DungeonPic2);
  // Joins both award strings with "|" into one list, with the necessary awards first.
  Tran_Item->show(parseAwards(station->NecessaryAward + "|" + station->AwardShow));
}

// `token` counts only in a hard section. Elsewhere the owned amount is the number of attempts
// left, and the token picture is hidden.
void Page_ActivityChapt::LoadCostText(std::int32_t token) {
  const auto& data = ActivityLevelData::Instance();
  const bool hard = data.CheckIsHardSection();
  const auto owned = hard ? UserDataManagerClient::GetItemNumer(token) : data.GetCurrentChallengeTimes();
  Txt_ConsumDes.say(hard ? "Info_lingpaicost" : "Info_timecost");
  Txt_tiliTip.show(LanguageManager::GetProgressString(1, owned, 1, true));
  Img_Token.setActive(hard);
  if (const auto* item = hard ? ConfigUtil::mConfigItemData[data.GetJingZhouTokenItemId()] : nullptr) Img_Token.show(item->Icon);
}

void Page_ActivityChapt::OnGoBtnClick() {
  const auto& data = ActivityLevelData::Instance();
  const bool hard = data.CheckIsHardSection();
  // With nothing left to pay with, control goes to the matching Add function and the screen stays
  // open. One token or one attempt is enough to go on.
  if (hard && data.GetTokenItemNum() <= 0) return data.AddJingZhouToken();
  if (!hard && data.GetCurrentChallengeTimes() <= 0) return data.AddChallengeTimes();
  MainManager::UI().CloseUI(*this);
  // The screen is already closed here, so neither callback captures `this`. The station's id is
  // copied, so the request still names this station if the shared one changes later.
  levels::goToBattle(
      ETeamType::荆州急报, [station = data.CurrentStationId] { GameMsgHandler::RequestJingZhouDispatchBattle(station); },
      [] { MainManager::OpenUI().OpenActivityLevel({}, false); });
}
