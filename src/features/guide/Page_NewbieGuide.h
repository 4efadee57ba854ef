#pragma once
// Shows the current step of the guide for new players (GuideManager).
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
  void GoNextGuide();            // goes to the next step; called when the server has confirmed the player's tap
  void RefreshNewbieGuideMsg();  // ends the current step; called when a script reports that the player has completed it
};
