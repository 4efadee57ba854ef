#pragma once
// A small icon for an award, item, piece of equipment, general or currency, with a count and a frame in the colour of its
// quality.
#include "layouts/Com_PropIcon.h"
#include "protocol/core/ItemRecords.h"
#include "ui/PointerCallback.h"

class Com_PropIcon : public layout::Com_PropIcon<> {
public:
  enum class ClickType { None, click, downAndUp };  // only `click` runs the callback
  enum class eAddInfo { Strenth, None };

  // `rId`: id of the item, piece of equipment or general; 0 for other awards, such as silver. A count of 0 isn't shown.
  void SetIcon(std::int32_t rId, EAwardType rType, ClickType rClickType = ClickType::click, std::int64_t rPropNum = 0,
               PointerCallback callBack = {}, bool showQualityBg = true);
  // Shows an item that an upgrade needs. The icon is gray if the player has none (`rPropNum` is 0).
  void SetIconInUpgrade(std::int32_t rId, EAwardType rType, ClickType rClickType = ClickType::click, std::int64_t rPropNum = 0,
                        PointerCallback callBack = {}, bool showQualityBg = true);
  void SetSprite(std::string_view rIconName, std::int32_t rQua, std::int64_t rNum = 0, ClickType rClickType = ClickType::click,
                 PointerCallback callBack = {}, bool showQualityBg = true);
  void SetEmpty(ClickType rType = ClickType::click, std::int64_t num = 0, PointerCallback callBack = {});

  // --- marks. Set them after the icon, because SetIcon() and similar functions remove some marks.
  void SetClickType(ClickType rType);
  void SetState(const std::string& str);  // turns the icon gray and shows a text over it
  void ShowDebris(bool isRight, std::string_view sprite);
  void AddTipInfo(eAddInfo rType, std::int32_t rLevel);
  void AddTipInfo(std::int64_t equipId);  // shows the piece's enhancement level; only works if no general wears it
  void SetEquiped(bool equiped) { Img_eq.setActive(equiped); }
  bool GetEquiped() const { return Img_eq.node().activeSelf(); }
  void SetEquipedName(const std::string& name);
  void ShowSelectedFrame(bool isTrue) { Img_Selected.setActive(isTrue); }
  void ShowBound(bool isbound) { Img_Bound.setActive(isbound); }
  void ShowRedHot(bool isTrue);
  void DoNormalRedHotShowCheck();  // shows a red dot if GameHelper::hasRedDot() is true for the item

  std::int32_t getPropId() const { return propId; }
  const std::string& getPropName() const { return mPropName; }  // key of the translated name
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
