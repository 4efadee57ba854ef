#pragma once
// Shows the step at which the newcomer's guide stands. Its manager opens it once, and refreshes it for each step.
#include "features/guide/GuidePage.h"

struct ConfigGuide;

class Page_NewbieGuide : public GuidePage {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override { Init(); }

private:
  void Init();
  void GuideInit();
  void DoText(const ConfigGuide& row);
  void Img_BGoneClick();

  void DoClick(const ConfigGuide& row);
  const Node* controlOf(const ConfigGuide& row) const;
  bool CheckAndSetClick(const ConfigGuide& row);
  void ShowImg_Click(const ConfigGuide& row);
  void CheckAutoGoNext(const ConfigGuide& row);
  void AutoGoNextGuide();

  void NextGuide();
  void GoNextGuide();            // the tap has reached the server
  void RefreshNewbieGuideMsg();  // a script has done what the step asks for
};
