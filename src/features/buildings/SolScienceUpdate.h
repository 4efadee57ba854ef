#pragma once
// Row for a requirement of a science's next level. If the requirement isn't met, the row has a button that leads to the place
// where the player can meet it.
#include "features/buildings/SolUpdateRes.h"
#include "layouts/ScienceDetail.h"

class SolScienceUpdate : public layout::SolScienceUpdate<SolUpdateRes> {
public:
  using Jump = std::function<void()>;

  void SetUpdateRes(const BuildUpdateResInfo& res, Jump jump);

protected:
  void OnLoadedUIObj() override;

private:
  Jump mBreakCall;
};
