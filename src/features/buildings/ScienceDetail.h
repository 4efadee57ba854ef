#pragma once
// Panel with the details of a science: its effect, the requirements of the next level, and the progress of its research.
#include "features/buildings/EffectSpot.h"
#include "features/buildings/SolScienceUpdate.h"
#include "layouts/ScienceDetail.h"
#include "ui/Com_Time.h"
#include "ui/ScrollList.h"

struct ConfigScience;

class SolScienceDes : public layout::SolScienceDes<> {
public:
  void SetScience(const ConfigScience& level);
};

class ScienceDetail : public layout::ScienceDetail<> {
public:
  std::function<void()> toAcademy;  // called when the player taps the requirement of a higher academy level

  void show(const CLS_ScienceInfo& science);
  int type() const { return science_.ScienceType; }
  bool isOpen() const { return node().activeSelf(); }

protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolScienceUpdate> mUpdateList{*this, Tran_Needs, Sol_ScienceUpdate, {.cellsize = glm::vec2(640, 48)}};
  Widget<Com_Time> mTimeCom{this, "Tran_Updateing/Sld_Learning/Txt_LearningTime"};
  EffectSpot Tran_Effect{this, "Tran_Effect", "eff_ui_jicefu_zz"};

  ScrollList<SolScienceDes> mSolScienceDesList{*this, Tran_PassiveInfo, Sol_ScienceDes};

  CLS_ScienceInfo science_;

  void showNeeds(const ConfigScience& level);
  void showResearch(const ConfigScience& level);
  void ClickScienceLearn();
  void learnAtOnce();
  void cancel();
  void ScienceDes();
};
