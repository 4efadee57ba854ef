#pragma once
// A place for a general on an affair: the arm that it wants, and who is in it.
#include <functional>

#include "data/UserDataManager.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/RowAction.h"

int armOfGeneral(const Warrior& general);  // his arm

class SolMapEventWarriorItem : public UIBase {
public:
  void show(int job, const Warrior& general, bool chosen, std::function<void()> tapped);

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_warJob{this, "Img_warJob"}, Img_accord{this, "Img_accord"};  // what it wants; he is that
  Control<Com_HeroHeadIcon> head_{this, "Tran_head/Com_HeroHeadIcon"};
  Image Img_sclect{this, "Img_sclect"};
  RowAction<> tapped_;
};
