#pragma once
// A science of the academy in detail: what it brings, what its next level needs, and how far research has come.
#include "features/buildings/EffectSpot.h"
#include "features/buildings/SolScienceUpdate.h"
#include "ui/Com_Time.h"
#include "ui/ScrollList.h"

struct ConfigScience;

class SolScienceDes : public UIBase {
public:
  void SetScience(const ConfigScience& level);

private:
  Text Txt_DesLevel{this, "Txt_DesLevel"}, Txt_DesPassive{this, "Txt_DesPassive"};
};

class ScienceDetail : public UIBase {
public:
  std::function<void()> toAcademy;  // the player wants to raise it

  void show(const CLS_ScienceInfo& science);
  int type() const { return science_.ScienceType; }
  bool isOpen() const { return node().activeSelf(); }

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_ScienceBg{this, "Img_ScienceBg"};  // a tap beside it closes it
  Button Btn_close{this, "Btn_close"};
  Image Img_InfoScience{this, "Img_InfoScience"};
  Text Txt_InfoScience{this, "Txt_InfoScience"}, Txt_InfoSciencePro{this, "Txt_InfoSciencePro"},
      Txt_InfoScienceProUp{this, "Txt_InfoScienceProUp"};
  Image Img_InfoScienceUp{this, "Img_InfoScienceUp"};
  Text Txt_InfoScienceDes{this, "Txt_InfoScienceDes"};
  Tran Tran_UpdateInfo{this, "Tran_UpdateInfo"};
  RowTemplate<SolScienceUpdate> Sol_ScienceUpdate{this, "Tran_UpdateInfo/Sol_ScienceUpdate"};
  Text Txt_Busy{this, "Tran_UpdateInfo/Txt_Busy"};  // as many as can be researched at a time are
  Tran Tran_Needs{this, "Tran_UpdateInfo/Tran_Needs"};
  ScrollList<SolScienceUpdate> mUpdateList{*this, Tran_Needs, Sol_ScienceUpdate, {.cellsize = glm::vec2(640, 48)}};
  Tran Tran_Updateing{this, "Tran_Updateing"};
  Slider Sld_Learning{this, "Tran_Updateing/Sld_Learning"};
  Control<Com_Time> mTimeCom{this, "Tran_Updateing/Sld_Learning/Txt_LearningTime"};
  EffectSpot Tran_Effect{this, "Tran_Effect", "eff_ui_jicefu_zz"};
  Tran Tran_UpdateMax{this, "Tran_UpdateMax"};
  Image Img_Time{this, "Img_Time"}, Img_Money{this, "Img_Money"};
  Text Txt_Time{this, "Img_Time/Txt_Time"}, Txt_Money{this, "Img_Money/Txt_Money"};
  Button Btn_Learn{this, "Btn_Learn"}, Btn_LearnFast{this, "Btn_LearnFast"};  // while it is researched: speed up, cancel
  Text Txt_LearnRight{this, "Btn_Learn/Txt_LearnRight"}, Txt_LearnLeft{this, "Btn_LearnFast/Txt_LearnLeft"};

  Button Btn_Des{this, "Btn_Des"};
  Tran Tran_ScienceInfoDes{this, "Tran_ScienceInfoDes"};  // what each level brings
  Button Btn_DesClose{this, "Tran_ScienceInfoDes/Btn_DesClose"};
  Tran Tran_PassiveInfo{this, "Tran_ScienceInfoDes/Tran_PassiveInfo"};
  RowTemplate<SolScienceDes> Sol_ScienceDes{this, "Tran_ScienceInfoDes/Sol_ScienceDes"};
  ScrollList<SolScienceDes> mSolScienceDesList{*this, Tran_PassiveInfo, Sol_ScienceDes};

  CLS_ScienceInfo science_;

  void showNeeds(const ConfigScience& level);
  void showResearch(const ConfigScience& level);
  void ClickScienceLearn();
  void learnAtOnce();
  void cancel();
  void ScienceDes();
};
