#pragma once
// One reward, item, piece of equipment, general or currency, as a small icon with a frame by quality and a count.
// It opens nothing itself: who shows it says what a tap does.
#include "layouts/Com_PropIcon.h"
#include "protocol/core/ItemRecords.h"
#include "ui/PointerCallback.h"

class Com_PropIcon : public layout::Com_PropIcon<> {
public:
  enum class ClickType { None, click, downAndUp };  // only `click` reports taps
  enum class eAddInfo { Strenth, None };

  // An award; id 0 is the type's own item. A count of 0 isn't shown.
  void SetIcon(std::int32_t rId, EAwardType rType, ClickType rClickType = ClickType::click, std::int64_t rPropNum = 0,
               PointerCallback callBack = {}, bool showQualityBg = true);
  // A material that an upgrade takes: gray when there is none of it.
  void SetIconInUpgrade(std::int32_t rId, EAwardType rType, ClickType rClickType = ClickType::click, std::int64_t rPropNum = 0,
                        PointerCallback callBack = {}, bool showQualityBg = true);
  void SetSprite(std::string_view rIconName, std::int32_t rQua, std::int64_t rNum = 0, ClickType rClickType = ClickType::click,
                 PointerCallback callBack = {}, bool showQualityBg = true);
  void SetEmpty(ClickType rType = ClickType::click, std::int64_t num = 0, PointerCallback callBack = {});

  // --- marks: they stay until they are changed, except those of the state and the fragment
  void SetClickType(ClickType rType);
  void SetState(const std::string& str);  // over a gray icon
  void ShowDebris(bool isRight, std::string_view sprite);
  void AddTipInfo(eAddInfo rType, std::int32_t rLevel);
  void AddTipInfo(std::int64_t equipId);  // the level of one of the player's own
  void SetEquiped(bool equiped) { Img_eq.setActive(equiped); }
  bool GetEquiped() const { return Img_eq.node().activeSelf(); }
  void SetEquipedName(const std::string& name);
  void ShowSelectedFrame(bool isTrue) { Img_Selected.setActive(isTrue); }
  void ShowBound(bool isbound) { Img_Bound.setActive(isbound); }
  void ShowRedHot(bool isTrue);
  void DoNormalRedHotShowCheck();  // for an item that the player can use by now

  std::int32_t getPropId() const { return propId; }
  const std::string& getPropName() const { return mPropName; }  // a key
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
