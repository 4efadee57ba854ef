#include "battle/lineup/SolSoldiersProgress.h"

#include <algorithm>

#include "data/arms.h"
#include "engine/log.h"
#include "resources/LoadSpriteManager.h"
#include "stores/PreBattleData.h"
#include "ui/GameGotoManager.h"
#include "ui/TextColorManager.h"

void SolSoldiersProgress::OnLoadedUIObj() {
  setOnClick([this] { RecruitClick(); }, Btn_Add);
}

void SolSoldiersProgress::RefreshData(int job) {
  mJob = job;
  const std::int64_t stock = soldierArm(job).owned(), need = PreBattleData::Instance().GetHp(job);
  MainManager::LoadSprite().setImageSprite(*Img_JobIcon, soldierArm(job).icon);
  Txt_Need->setText(fmt::format("/{}", need));
  Txt_Cur->setText(std::to_string(stock));
  Txt_Cur->setColor(TextColorManager::GetColorByIndex(stock < need ? 11 : 1));
  Img_Progress->setFill(need > 0 ? std::clamp(float(stock) / float(need), 0.f, 1.f) : 1);
}

void SolSoldiersProgress::RecruitClick() const { MainManager::Goto().OnGoTo(soldierArm(mJob).recruits); }
