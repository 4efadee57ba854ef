#pragma once
// A keypad for numbers, which opens above or below an input field.
#include "engine/input.h"
#include "layouts/Page_numerKeyBoard.h"
#include "ui/NumberEntry.h"
#include "ui/NumerKeyBoardData.h"

class Page_numerKeyBoard : public layout::Page_numerKeyBoard<UIRefreshed<NumerKeyBoardData>> {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override {
    input().textField.reset();
    input().takeComposing();  // otherwise, unfinished letters would appear in the next text field
  }
  void onUpdate() override;  // reads the keys of a hardware keyboard
  void refresh(const NumerKeyBoardData& request) override;

private:
  Button digits[10]{{this, "RImg_bg/Img_keyBoardBg/Btn_0"}, {this, "RImg_bg/Img_keyBoardBg/Btn_1"},
                    {this, "RImg_bg/Img_keyBoardBg/Btn_2"}, {this, "RImg_bg/Img_keyBoardBg/Btn_3"},
                    {this, "RImg_bg/Img_keyBoardBg/Btn_4"}, {this, "RImg_bg/Img_keyBoardBg/Btn_5"},
                    {this, "RImg_bg/Img_keyBoardBg/Btn_6"}, {this, "RImg_bg/Img_keyBoardBg/Btn_7"},
                    {this, "RImg_bg/Img_keyBoardBg/Btn_8"}, {this, "RImg_bg/Img_keyBoardBg/Btn_9"}};

  NumerKeyBoardData keyBoardData;
  NumberEntry entry;

  void onNumUp(char key);
  void onBgClick();
  Task<> Loadspace();
};
