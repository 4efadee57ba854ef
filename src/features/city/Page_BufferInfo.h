#pragma once
// Dialog that lists the player's active bonuses.
#include "features/city/SolBufferInfo.h"
#include "layouts/Page_BufferInfo.h"
#include "ui/ScrollList.h"

class Page_BufferInfo : public layout::Page_BufferInfo<> {
protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolBufferInfo> list_{*this, Tran_ImgParent, Sol_BufferInfo};

  void show();
};
