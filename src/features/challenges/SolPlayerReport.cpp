/*
 * Fills one battle report row, where the score change and the arrows belong to ladder battles
 * only.
 */
#include "features/challenges/SolPlayerReport.h"

#include "ui/LordHead.h"

void SolPlayerReport::Init(const CLS_TheaterReport& info) {
  const bool ladder = info.TheaterType == ETheaterType::天梯;
  Txt_TypeofMoshi.say(ladder ? "Drill_ladder" : "Drill_practice");
  Txt_PlayerScor.show(ladder ? std::to_string(info.ScoreModify) : "");
  // In a practice battle `ladder` is false, so both arrows stay hidden whatever the result.
  Img_UporUp.setActive(ladder && info.Win);
  Img_UporDown.setActive(ladder && !info.Win);
  Txt_ItemName_Player->setPlain(info.OppName);
  Txt_ItemName_Grid->setPlain(info.OppGuildName);
  Tran_backwin.setActive(info.Win);
  Tran_backloss.setActive(!info.Win);
  Img_Icon_Player.show(lordHead(info.OppHeadIndex));
}
