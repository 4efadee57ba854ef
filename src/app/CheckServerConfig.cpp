#include "app/CheckServerConfig.h"

#include "engine/engine.h"
#include "engine/ui/button.h"
#include "engine/ui/canvas.h"
#include "engine/ui/layouts.h"
#include "engine/ui/slider.h"
#include "engine/ui/text.h"

CheckServerConfig& CheckServerConfig::Instance() {
  const auto placed = engine().findAll<CheckServerConfig>();
  return placed.empty() ? engine().activeScene().addChild("CheckServerConfig").add<CheckServerConfig>() : *placed.front();
}

void CheckServerConfig::onCreate() {
  node().setRect(Rect::fill());
  node().add<ui::Canvas>();
  ui::layouts().build("CheckServerConfig", node());
  ServerCfg = node().findDeep("BG");
  Tran_DownLoadPgs = node().findDeep("Tran_DownLoadPgs");
  Tran_PopUp = node().findDeep("Tran_PopUp");
  for (const auto& later : {ServerCfg, Tran_DownLoadPgs, Tran_PopUp}) later->setActive(false);
  Tran_PopUp->find("Btn_Ok")->get<ui::Button>()->clicked.add(scope(), [this] {
    if (const auto action = mPopBtnClickCallback) action();
  });
}

void CheckServerConfig::ShowServerCfgBG() { ServerCfg->setActive(true); }

void CheckServerConfig::ShowPopUp(const std::string& desc, const std::string& btnString, std::function<void()> callback) {
  Tran_PopUp->setActive(true);
  Tran_PopUp->find("Txt_desc")->get<ui::Text>()->setText(desc);
  Tran_PopUp->findDeep("Txt_BtnString")->get<ui::Text>()->setText(btnString);
  mPopBtnClickCallback = std::move(callback);
}

void CheckServerConfig::HidePopUp() { Tran_PopUp->setActive(false); }

void CheckServerConfig::ShowDownLoadPgs() {
  Tran_DownLoadPgs->setActive(true);
  UpdataPgs(0);
}

void CheckServerConfig::UpdataPgs(float value) { Tran_DownLoadPgs->find("Sld_Pgs")->get<ui::Slider>()->setValue(value); }

void CheckServerConfig::HideDownLoadPgs() { Tran_DownLoadPgs->setActive(false); }
