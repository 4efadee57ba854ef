#pragma once
// Something that a research needs. What is missing has a button that leads to where it can be had.
#include "features/buildings/SolUpdateRes.h"

class SolScienceUpdate : public SolUpdateRes {
public:
  using Jump = std::function<void()>;

  void SetUpdateRes(const BuildUpdateResInfo& res, Jump jump);

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_False{this, "Img_False"};
  Button Btn_tiaozhuan{this, "Btn_tiaozhuan"};
  Image Img_tiaozhuan{this, "Btn_tiaozhuan/Img_tiaozhuan"};
  Jump mBreakCall;
};
