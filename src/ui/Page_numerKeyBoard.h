#pragma once
// The number keypad beside a field.
#include "ui/NumberEntry.h"
#include "ui/NumerKeyBoardData.h"
#include "ui/UIBase.h"

class Page_numerKeyBoard : public UIRefreshed<NumerKeyBoardData> {
public:
  bool back() override { return onBgClick(), true; }

protected:
  void OnLoadedUIObj() override;
  void refresh(const NumerKeyBoardData& request) override;

private:
  RawImage RImg_bg{this, "RImg_bg"};
  Tran RecTran_numerpos{this, "RImg_bg/RecTran_numerpos"};  // the keypad stays below its upper edge
  Image Img_keyBoardBg{this, "RImg_bg/Img_keyBoardBg"};
  Image Img_arrow_up{this, "RImg_bg/Img_arrow_up"}, Img_arrow_down{this, "RImg_bg/Img_arrow_down"};
  Text Txt_showNum{this, "RImg_bg/Img_keyBoardBg/Image/Txt_showNum"};
  Button digits[10]{{this, "RImg_bg/Img_keyBoardBg/Btn_0"}, {this, "RImg_bg/Img_keyBoardBg/Btn_1"},
                    {this, "RImg_bg/Img_keyBoardBg/Btn_2"}, {this, "RImg_bg/Img_keyBoardBg/Btn_3"},
                    {this, "RImg_bg/Img_keyBoardBg/Btn_4"}, {this, "RImg_bg/Img_keyBoardBg/Btn_5"},
                    {this, "RImg_bg/Img_keyBoardBg/Btn_6"}, {this, "RImg_bg/Img_keyBoardBg/Btn_7"},
                    {this, "RImg_bg/Img_keyBoardBg/Btn_8"}, {this, "RImg_bg/Img_keyBoardBg/Btn_9"}};
  Button Btn_cancel{this, "RImg_bg/Img_keyBoardBg/Btn_cancel"};
  Button Btn_ok{this, "RImg_bg/Img_keyBoardBg/Btn_ok"};            // for whole numbers
  Text Txt_ok{this, "RImg_bg/Img_keyBoardBg/Btn_ok/Txt_ok"};
  Button Btn_percent{this, "RImg_bg/Img_keyBoardBg/Btn_percent"};  // the decimal point takes its place

  NumerKeyBoardData keyBoardData;
  NumberEntry entry;

  void onNumUp(char key);
  void onBgClick();
  Task<> Loadspace();
};
