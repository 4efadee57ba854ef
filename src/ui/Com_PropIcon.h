#pragma once
// A small icon for an award, item, piece of equipment, general or currency, with a count and a frame in the colour of its
// quality. A tap runs the callback; it doesn't open a tip.
#include "layouts/Com_PropIcon.h"
#include "protocol/core/ItemRecords.h"
#include "ui/PointerCallback.h"

class Com_PropIcon : public layout::Com_PropIcon<> {
public:
  enum class ClickType { None, click, downAndUp };  // only `click` runs the callback
  enum class eAddInfo { Strenth, None };

  // If `rId` is 0, shows the item that stands for the award type, for example for silver. A count of 0 isn't shown.
  void SetIcon(std::int32_t rId, EAwardType rType, ClickType rClickType = ClickType::click, std::int64_t rPropNum = 0,
               PointerCallback callBack = {}, bool showQualityBg = true);
  // Shows a material that an upgrade needs. The icon is gray if the count is 0.
  void SetIconInUpgrade(std::int32_t rId, EAwardType rType, ClickType rClickType = ClickType::click, std::int64_t rPropNum = 0,
                        PointerCallback callBack = {}, bool showQualityBg = true);
  void SetSprite(std::string_view rIconName, std::int32_t rQua, std::int64_t rNum = 0, ClickType rClickType = ClickType::click,
                 PointerCallback callBack = {}, bool showQualityBg = true);
  void SetEmpty(ClickType rType = ClickType::click, std::int64_t num = 0, PointerCallback callBack = {});

  // --- marks. The functions above remove the state text and the enhancement level. The equipped and selected marks stay.
  void SetClickType(ClickType rType);
  void SetState(const std::string& str);  // shows a text over the icon, which turns gray
  void ShowDebris(bool isRight, std::string_view sprite);
  void AddTipInfo(eAddInfo rType, std::int32_t rLevel);
  void AddTipInfo(std::int64_t equipId);  // shows the enhancement level of a piece of equipment that nobody wears
  void SetEquiped(bool equiped) { Img_eq.setActive(equiped); }
  bool GetEquiped() const { return Img_eq.node().activeSelf(); }
  void SetEquipedName(const std::string& name);
  void ShowSelectedFrame(bool isTrue) { Img_Selected.setActive(isTrue); }
  void ShowBound(bool isbound) { Img_Bound.setActive(isbound); }
  void ShowRedHot(bool isTrue);
  void DoNormalRedHotShowCheck();  // shows a red dot if the player can use the item now

  std::int32_t getPropId() const { return propId; }
  const std::string& getPropName() const { return mPropName; }  // a text key
  EAwardType GetPropType() const { return CurEAwardType; }

private:
  ClickType curClickType = ClickType::click;
  PointerAction OnClickObjEvent;
  std::int32_t propId = 0;
  std::string mPropName;
  EAwardType CurEAwardType = EAwardType::体力;

  void OnLoadedUIObj() override;
  void showAward(EAwardType kind, std::int32_t id, std::int64_t num, ClickType click, PointerCallback callBack, bool frame);
  ui::Image& picture() const { return *Btn_Icon.node().get<ui::Image>(); }
  void gray(bool gray);
};
