#pragma once
// The testers' screen: groups of commands on the left, the fields and buttons of the chosen group on the right.
#include <deque>

#include "layouts/Page_GMAssistant.h"
#include "ui/Rows.h"

class Page_GMAssistant : public layout::Page_GMAssistant<> {
public:
  Page_GMAssistant();

protected:
  void OnLoadedUIObj() override;

private:
  struct SolGMAssistantItem : UIBase {
    Image Img_GMAssistantItembg{this, "Img_GMAssistantItembg"};
    Text Txt_GMAssistantItemtext{this, "Txt_GMAssistantItemtext"};
  };
  RowTemplate<SolGMAssistantItem> Sol_GMAssistantItem{this, "Tran_GMAssistantScroll/Sol_GMAssistantItem"};
  Rows<SolGMAssistantItem> groups_{Sol_GMAssistantItem};
  std::deque<Tran> panels_;

  struct Function;
  struct Form {  // controls of one command
    const Function& function;
    Button button;
    std::deque<Control<ui::Input>> fields;
    Form(UIBase* screen, const Function& function);
  };
  std::deque<Form> forms_;

  Control<ui::Dropdown> Drop_WuJiangList{this, "Tran_General/Drop_WuJiangList"};
  Control<ui::Dropdown> Drop_PlayerPositions{this, "Tran_GM_RightControl/Drop_PlayerPositions"};

  std::vector<std::int64_t> generals_;  // ids of the generals in the drop-down list

  static const Function functions[];

  void choose(std::size_t group);
  void listGenerals();
  void submit(const Form& form);
  void flash(const Tran& notice, double seconds);
};
