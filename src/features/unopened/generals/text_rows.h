#pragma once
// Lines of text for lists on screens that show a general. No screen uses them yet.
#include <optional>

#include "ui/UIBase.h"

class SolAttributeItem : public UIBase {  // name and value of an attribute; the height adapts to the value's text
public:
  void SetAttributeItem(std::string TypeName, std::string AttrNum);

  Text Txt_TypeName{this, "Txt_TypeName"}, Txt_AtrNum{this, "Txt_AtrNum"};
};

// The next two classes expect an attribute as a text such as "攻击+20" (attack +20).
class SolAOWattribute : public UIBase {
public:
  void SetAOWAttributeData(std::string_view attribute);

  Text Txt_attribute{this, "Txt_attribute"}, Txt_attributenum{this, "Txt_attributenum"};
};

class SolAOWAttributeBig : public UIBase {
public:
  void SetAOWAttributeBigData(std::string_view attribute, std::optional<std::string_view> nextAttribute = {});

  Text Txt_AttributeBig{this, "Txt_AttributeBig"}, Txt_AttributeBigNum{this, "Txt_AttributeBigNum"};
  Image Img_NextLelAttribute{this, "Img_NextLelAttribute"};
  Text Txt_NextAttributeBig{this, "Img_NextLelAttribute/Txt_NextAttributeBig"};
};

class SolHireFuName : public UIBase {  // the employer of a hired general
public:
  void SetData(std::string guzhuName, std::string fuName, std::string fuLel);

  Text Txt_GuZhu{this, "Txt_GuZhu"}, Txt_GuZhuName{this, "Txt_GuZhuName"};
  Image Img_futubiao{this, "Img_fudikuang/Img_futubiao"};
  Text Txt_fulel{this, "Img_fudikuang/Img_fulel/Txt_fulel"};
};

class SolHireStateShow1 : public UIBase {
public:
  void SetData(std::string s1, std::string s2);

  Text Txt_HireStateShow1{this, "Txt_HireStateShow1"}, Txt_HireStateShow11{this, "Txt_HireStateShow1/Txt_HireStateShow11"};
};
