/*
 * Shows the reports of the player's arena battles, one row each. The screen sends no request;
 * refresh must be called with the server's answer, and it fills the list or shows the note that
 * there are no reports.
 */
#include "features/arena/Page_Arena_Battlefield.h"

#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "engine/format.h"
#include "features/arena/ArenaFighter.h"
#include "ui/TextColorManager.h"

static const Screen<Page_Arena_Battlefield> screen{EUIOderType::SupUI};

using LanguageManager::GetTextByKey;

void SolArenaBattlefield::OnLoadedUIObj() {
  setOnClick([] { prompt("Ins_20190829_009"); }, Btn_replaye);
}

void SolArenaBattlefield::SetLabel(const CLS_ArenaBattleReport& rInfo) {
  Img_att.setActive(rInfo.IsAttack);
  Img_def.setActive(!rInfo.IsAttack);
  // Built from just the fields that matter here, so that an opponent without a name gets the name
  // and portrait of the keeper at that rank.
  const ArenaFighter opponent({.Rank = rInfo.CurRank, .Name = rInfo.MatchPlayerName, .HeadIndex = rInfo.MatchPlayerHeadIndex});
  Txt_defName->setPlain(opponent.Name);
  Img_defHead.show(opponent.portrait);
  Txt_defTip->setPlain(rInfo.GuildName.empty() ? GetTextByKey("LangWorkshop_28") : rInfo.GuildName);

  const int change = cutToInt(rInfo.Rank);
  // The direction comes from the result of the battle, not from the sign of the number. A change
  // of 3 after a victory shows the up arrow and "3"; a change of 0 shows neither arrow nor number.
  Img_up.setActive(change != 0 && rInfo.Victory);
  Img_down.setActive(change != 0 && !rInfo.Victory);
  Txt_rankChange.show(change != 0 ? std::to_string(change) : "");
  Txt_Store.show(rInfo.CurRank);
  Txt_Result.say(rInfo.Victory ? "LangWorkshop_27" : "LangWorkshop_34");
  for (const auto* text : {&Txt_Result, &Txt_Store})
    (*text)->setColor(TextColorManager::GetColorByIndex(rInfo.Victory ? textColor::green : textColor::red));
}

void Page_Arena_Battlefield::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_erji, "LangWorkshop_26");
  for (const auto* button : {&Btn_Close, &Btn_Close1}) setOnClick(closer(), *button);
}

void Page_Arena_Battlefield::refresh(const G2C_ArenaBattleReport& answer) {
  const auto& reportList = answer.ArenaBattleReportList;
  Txt_NoReports.setActive(reportList.empty());
  BattleItemScroll.show(reportList, &SolArenaBattlefield::SetLabel);
}
