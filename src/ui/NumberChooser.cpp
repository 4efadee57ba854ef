/*
 * Keeps the slider and the picker on the same number; the slider holds the value.
 */
#include "ui/NumberChooser.h"

void NumberChooser::OnLoadedUIObj() {
  picker_.bind();
  picker_.onChange = [this] { SetValue(int(picker_.value())); };
  Sld_input->setWhole(true);
  Sld_input->changed.add(scope(), [this](float) {
    // picker_.set() doesn't run onChange, so the change doesn't loop back to the slider.
    picker_.set(value());
    if (changed) changed(value());
  });
}

void NumberChooser::rename(const std::string& use) const {
  Btn_sub.node().name = "Btn_" + use + "sub";
  Btn_add.node().name = "Btn_" + use + "add";
  Sld_input.node().name = "Sld_" + use + "input";
}

void NumberChooser::SetRange(int min, int max) {
  picker_.setRange(min, max);
  Sld_input->setRange(float(min), float(std::max(min, max)));
  picker_.set(value());
}
