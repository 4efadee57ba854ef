#include "app/CheckServerConfig.h"

#include <sstream>

#include "engine/engine.h"
#include "engine/files.h"
#include "engine/ui/button.h"
#include "engine/ui/canvas.h"
#include "engine/ui/layouts.h"
#include "engine/ui/slider.h"
#include "engine/ui/text.h"

namespace {

// Reads a text from config/start_texts.txt. The normal text table isn't loaded yet, because an update may replace it.
std::string textOf(const std::string& key) {
  std::istringstream lines(files::readContent("config/start_texts.txt").value_or(""));
  for (std::string line; std::getline(lines, line);)
    if (line.starts_with(key + "=")) return line.substr(key.size() + 1, line.rfind("  // ") - key.size() - 1);
  return key;
}

}  // namespace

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
  Tran_PopUp->find("Txt_desc")->get<ui::Text>()->setText(textOf(desc));
  Tran_PopUp->findDeep("Txt_BtnString")->get<ui::Text>()->setText(textOf(btnString));
  mPopBtnClickCallback = std::move(callback);
}

void CheckServerConfig::HidePopUp() { Tran_PopUp->setActive(false); }

void CheckServerConfig::ShowDownLoadPgs() {
  Tran_DownLoadPgs->setActive(true);
  UpdataPgs(0);
}

void CheckServerConfig::UpdataPgs(float value) { Tran_DownLoadPgs->find("Sld_Pgs")->get<ui::Slider>()->setValue(value); }

void CheckServerConfig::HideDownLoadPgs() { Tran_DownLoadPgs->setActive(false); }
