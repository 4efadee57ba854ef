#pragma once
// One reward, item, piece of equipment, general or currency, as a small icon with a frame by quality and a count.
// It opens nothing itself: who shows it says what a tap does.
#include "protocol/core/ItemRecords.h"
#include "ui/PointerCallback.h"
#include "ui/UIBase.h"

class Com_PropIcon : public UIBase {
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

  Image Img_Frame{this, "Img_Frame"};
  Button Btn_Icon{this, "Btn_Icon"};
  Image Img_Debris{this, "Img_Debris"};
  Tran Tran_Strenth{this, "Tran_Strenth"};
  Text Txt_StrenthLevel{this, "Tran_Strenth/Txt_StrenthLevel"};
  Text Txt_Num{this, "Txt_Num"};
  Image Img_eq{this, "Img_eq"};
  Text Txt_eqName{this, "Img_eq/Txt_eqName"};
  Image Img_haveto{this, "Img_haveto"};
  Text Txt_haveName{this, "Img_haveto/Txt_haveName"};
  Tran Tran_StateBg{this, "Tran_StateBg"};
  Text Txt_StateShow{this, "Tran_StateBg/Txt_StateShow"};
  Image Img_Bound{this, "Img_Bound"};
  Image Img_Selected{this, "Img_Selected"};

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
