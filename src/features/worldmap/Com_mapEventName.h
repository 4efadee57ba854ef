#pragma once
// The name over a building of the world map.
#include "ui/UIBase.h"

class Com_mapEventName : public UIBase {
public:
  void SetShowName(const std::string& name, Node* anchor);  // without an anchor it hides

protected:
  void onLateUpdate() override;

private:
  Text Txt_GetNumer{this, "Img_IconBg/Txt_GetNumer"};
  Ref<Node> mPar;
};
