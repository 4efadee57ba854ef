#pragma once
// Short messages over everything: three at the most, a fourth pushes the oldest out. The page goes with its last one.
#include <deque>

#include "engine/tween.h"
#include "ui/UIBase.h"

class SolHurryTemplate : public UIBase {
public:
  void show(const std::string& text);
  void onVary();  // fades out

private:
  Text Txt_Hurry{this, "Txt_Hurry"};

  void fade(float alpha, double seconds);
};

class Page_HurryTemplate : public UIRefreshed<std::string> {
public:
  bool back() override { return false; }

protected:
  void refresh(const std::string& text) override;

private:
  static constexpr std::size_t HurryTemplateMax = 3;

  Tran Tran_HurryTemplate{this, "Tran_HurryTemplate"};
  RowTemplate<SolHurryTemplate> Sol_HurryTemplate{this, "Sol_HurryTemplate"};

  std::deque<Ref<SolHurryTemplate>> mHurryHintOB;  // on show, oldest first

  Task<> wait(Ref<SolHurryTemplate> row);
  void RemoveHurry(Ref<SolHurryTemplate> row);
};
