#pragma once
// All of the player's bonuses.
#include "features/city/SolBufferInfo.h"
#include "ui/ScrollList.h"

class Page_BufferInfo : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override { show(); }

private:
  Image Img_Bgd{this, "Img_Bgd"};
  Tran Tran_ImgParent{this, "Tran_ImgParent"};
  RowTemplate<SolBufferInfo> Sol_BufferInfo{this, "Tran_ImgParent/Sol_BufferInfo"};
  ScrollList<SolBufferInfo> list_{*this, Tran_ImgParent, Sol_BufferInfo};

  void show();
};
