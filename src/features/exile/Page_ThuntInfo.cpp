/*
 * Shows one treasure: the players who compete for it, its awards and its place. refresh() requests
 * the details, and show() combines the answer with the stored record of the treasure. News about
 * the same treasure triggers a new request. The buttons lead on to the defenders, the line-up, the
 * ranking or a message to the clan.
 */
#include "features/exile/Page_ThuntInfo.h"

#include <algorithm>

#include "app/prompt.h"
#include "data/tables/world.h"
#include "features/exile/ExileArmyManager.h"
#include "features/exile/share_place.h"
#include "handlers/Thunt.h"
#include "protocol/battle/Pve.h"
#include "stores/ThuntData.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"

static const Screen<Page_ThuntInfo> screen{EUIOderType::SupUI};

using namespace huntLooks;

void SolThuntTopInfo::InitData(const CLS_TreasureTop& data, int idex, bool award) {
  // An entry with Puid 0 is padding added by Page_ThuntInfo::show(). It keeps its rank number but
  // gets a placeholder name and no flag. `idex` counts from 0.
  if (data.Puid != 0) show(idex + 1, data.CountryId, data.Name, holdingTimeText(data.TicksSpan));
  else show(idex + 1, 0, LanguageManager::GetTextByKey("MoJin_18"), "");
  Img_Max.setActive(data.IsLimited);
  Img_Award.setActive(award);
}

void Page_ThuntInfo::OnLoadedUIObj() {
  const auto close = closer();
  ShowErjiTitle(*Tran_ErjiDing, "MoJin_1");
  setOnClick(close, Btn_Close);
  setOnClick([this] { MainManager::OpenUI().OpenWith("Page_ThuntDef", uid_); }, Btn_Def);
  // Closes this dialog before the line-up opens. lineUp() isn't passed the uid of the treasure.
  setOnClick([close] { close(), ExileArmyManager::lineUp(ETeamType::摸金寻宝); }, Btn_Att);
  setOnClick([close] { close(), MainManager::Goto().OnGoTo("Function_TreasureHunt_Rank"); }, Btn_Rank);
  setOnClick([this] { share(); }, Btn_Share);
  listen([this](const G2C_Thunt_Treasure& answer) { show(answer); });
  listen([this](const G2C_Thunt_TreasureNotify& news) {
    if (news.InfoTreasure.TreasureUid == uid_) refresh(uid_);
  });
  everySecond([this] { Txt_Time1.show(huntEndsText("close")); });
}

void Page_ThuntInfo::refresh(const std::int64_t& TreasureUid) {
  uid_ = TreasureUid;
  GameMsgHandler::Send_Thunt_Treasure(TreasureUid);
}

void Page_ThuntInfo::show(const G2C_Thunt_Treasure& answer) {
  const auto* treasure = ThuntData::Instance().mDictTreasure.find(answer.TreasureUid);
  // The treasure may have disappeared between the request and the answer.
  if (!treasure) {
    prompt("MoJin_newtips1");
    return MainManager::UI().CloseUI(*this);
  }
  // Marks the player who would get the treasure now: the first in the list who hasn't reached his daily limit.
  const auto first = std::ranges::find(answer.ListTop, false, &CLS_TreasureTop::IsLimited);
  // If the first two players have reached their limit and the third hasn't, this is 2. If nobody
  // qualifies it is -1, which matches no row.
  const int winner = first == answer.ListTop.end() ? -1 : int(first - answer.ListTop.begin());
  mThuntTopData = answer.ListTop;
  // The winner was found in the unpadded list, so a padding row can't be marked.
  if (mThuntTopData.size() < 3) mThuntTopData.resize(3);
  mScroll.show(
      mThuntTopData, [winner](SolThuntTopInfo& row, const auto& entry, int i) { row.InitData(entry, i, i == winner); },
      mScroll.switchTo(answer.TreasureUid));
  Tran_Award.show(answer.ListAward);

  showGrade(Txt_T3, treasure->Level);
  showCountry(Img_County, treasure->SeizeCountryId);
  Img_Res.show(ThuntData::GetThuntCfg(treasure->Level).Resource);
  Img_Res.setActive(true);
  Txt_Pos.show(ExileArmyTool::mapName(treasure->Pos));
  Txt_Num1.show(awardsLeftText());
  Txt_Num2.show(ThuntData::awardsTaken());
}

void Page_ThuntInfo::share() {
  const auto link = treasureLink(uid_);
  // The link is empty if no map is found for the treasure.
  if (link.empty()) return prompt("MoJin_newtips1");
  shareWithClan(scope(), link);
}
