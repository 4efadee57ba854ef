#include "features/challenges/SolPlayerReport.h"

#include "app/CommonTool.h"
#include "app/MainManager.h"
#include "ui/LordHead.h"

void SolPlayerReport::Init(const CLS_TheaterReport& info) {
  const bool ladder = info.TheaterType == ETheaterType::天梯;
  CommonTool::SetString(*Txt_TypeofMoshi, ladder ? "Drill_ladder" : "Drill_practice");
  Txt_PlayerScor->setText(ladder ? std::to_string(info.ScoreModify) : "");
  Img_UporUp.setActive(ladder && info.Win);
  Img_UporDown.setActive(ladder && !info.Win);
  Txt_ItemName_Player->setPlain(info.OppName);
  Txt_ItemName_Grid->setPlain(info.OppGuildName);
  Tran_backwin.setActive(info.Win);
  Tran_backloss.setActive(!info.Win);
  MainManager::LoadSprite().setImageSprite(*Img_Icon_Player, lordHead(info.OppHeadIndex));
}
