/*
 * Each row remembers the uid of its treasure for the button, and the page fills its rows from the
 * shared hunt data.
 */
#pragma once
// Dialog that lists the treasures of all exile maps.
#include "layouts/Page_ThuntList.h"
#include "protocol/world/Thunt.h"
#include "ui/AwardIcons.h"
#include "ui/ScrollList.h"

class SolThuntInfoList : public layout::SolThuntInfoList<> {
public:
  void InitData(const CLS_ThuntInfoTreasure& data);

private:
  // Set by InitData() and read when Btn_Go is clicked.
  std::int64_t uid_ = 0;

  void OnLoadedUIObj() override;
};

class Page_ThuntList : public layout::Page_ThuntList<> {
protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolThuntInfoList> mScroll{*this, Tran_Info, Sol_ThuntInfoList, {.childOnTouch = true}};

  void show();
};
