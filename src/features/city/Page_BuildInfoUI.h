#pragma once
// What hangs over the ground, below every other screen: a plate over each building of a city, and the ways into the story.
#include "features/city/Com_CityBuildInformation.h"

class Page_BuildInfoUI : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override;

private:
  Tran Tran_MoveUI{this, "Tran_MoveUI"};  // the plates
  Tran Tran_FubenEnteranceRoot{this, "Tran_FubenEnteranceRoot"};
  Button Btn_Plot{this, "Tran_FubenEnteranceRoot/Tran_FubenEnterance/Bg/Btn_Plot"};  // the story's levels
  Image Img_PlotRedPoint{this, "Tran_FubenEnteranceRoot/Tran_FubenEnterance/Bg/Btn_Plot/Img_PlotRedPoint"};
  Button Btn_Challenge{this, "Tran_FubenEnteranceRoot/Tran_FubenEnterance/Bg/Btn_Challenge"};
  Button Btn_Active{this, "Tran_FubenEnteranceRoot/Tran_FubenEnterance/Bg/Btn_Active"};
  Tran Tran_BanditsEffObj{this, "Tran_BanditsEffObj"};

  OrderedMap<int, Ref<Com_CityBuildInformation>> buildInfoDic;  // by the buildings' places
  glm::vec3 buildPos{0};                                        // of the story's building

  void initBuildInfo();
  template <class Building>
  void add(int place, const Building& building);
  void RefreshBuildLevel(bool harvestedAll = false);
  void refreshHarvest();

  void InitLevel();
  void CreatFubenEnterance();
  void DoSystemLockLevelCheck();
};
