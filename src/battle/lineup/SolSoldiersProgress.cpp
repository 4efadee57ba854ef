/*
 * Compares the soldiers the player owns of one job with the number the line-up needs. RefreshData
 * also remembers the job, so that a click on the button leads to the recruiting place for it.
 */
#include "battle/lineup/SolSoldiersProgress.h"

#include <algorithm>

#include "data/arms.h"
#include "engine/log.h"
#include "stores/PreBattleData.h"
#include "ui/GameGotoManager.h"
#include "ui/TextColorManager.h"

void SolSoldiersProgress::OnLoadedUIObj() {
  setOnClick([this] { RecruitClick(); }, Btn_Add);
}

void SolSoldiersProgress::RefreshData(int job) {
  mJob = job;
  const std::int64_t stock = soldierArm(job).owned(), need = PreBattleData::Instance().GetHp(job);
  Img_JobIcon.show(soldierArm(job).icon);
  Txt_Need.show(fmt::format("/{}", need));
  Txt_Cur.show(stock);
  Txt_Cur->setColor(TextColorManager::GetColorByIndex(stock < need ? textColor::red : textColor::white));
  // Owning 30 of 120 fills a quarter, and a surplus stops at full. A need of 0 counts as met,
  // which also avoids dividing by zero.
  Img_Progress->setFill(need > 0 ? std::clamp(float(stock) / float(need), 0.f, 1.f) : 1);
}

void SolSoldiersProgress::RecruitClick() const { MainManager::Goto().OnGoTo(soldierArm(mJob).recruits); }
