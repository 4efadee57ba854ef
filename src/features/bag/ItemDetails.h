#pragma once
// Details of the selected item in the bag, with the buttons to use or sell it.
#include "layouts/Page_bag.h"
#include "protocol/core/ItemRecords.h"
#include "ui/Com_PropIcon.h"

struct ConfigItem;

bool isPartOfBook(const ConfigItem& row);

class ItemDetails : public layout::ItemDetails<> {
public:
  void show(const CLS_ItemInfo& item, const ConfigItem& row);

private:
  Widget<Com_PropIcon> icon{this, "Tran_icon/Com_PropIcon"};
};
