#pragma once
// Icon for goods in the trading house: an item, a piece of equipment or a general.
#include "stores/CocInfo.h"
#include "ui/UIBase.h"

class Com_HeadIconNarrow;
class Com_PropIcon;
class Com_WarriorAttributeShow;

class GoodsIcon {
public:
  void show(const CocInfo& info, UIBase& screen, Node& parent, bool showsDetails);  // `showsDetails`: a tap shows details

private:
  Ref<Com_PropIcon> item_;
  Ref<Com_HeadIconNarrow> head_;
  Ref<Com_WarriorAttributeShow> card_;

  void openTip(const CocInfo& info, UIBase& screen, const Node& beside);
};

std::string qualityName(int quality);
void showGoodsName(const Text& text, const CocInfo& info);  // shows the name in the colour of the goods' quality
