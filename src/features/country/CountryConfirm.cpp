/*
 * Shows one dialog as a question or as a plain message, depending on whether an action is given.
 * The action waits in GotoBack until the player confirms, and each new call replaces it.
 */
#include "features/country/CountryConfirm.h"

#include "engine/ui/exit.h"
#include "features/country/Page_Country.h"

void CountryConfirm::OnLoadedUIObj() {
  setOnClick([this] { CloseConfim(); }, Btn_Calcel);
  setOnClick(
      [this] {
        // Empties GotoBack before the call, so that an action runs only once.
        if (const auto ok = std::exchange(GotoBack, {})) ok();
        CloseConfim();
      },
      Btn_OK);
}

void CountryConfirm::ShowWaring(std::string_view question, Action ok) {
  Txt_Desc1.say(question);
  Btn_Calcel.setActive(bool(ok));
  // Without a cancel button, OK acts as the dialog's exit. Must be set before `ok` is moved away.
  Btn_OK->node().getOrAdd<ui::Exit>().setEnabled(!ok);
  GotoBack = std::move(ok);
  node().setActive(true);
}

void CountryConfirm::tell(std::string_view message) { ShowWaring(message, {}); }

void CountryConfirm::CloseConfim() { node().setActive(false); }

// Works only for panels placed inside a Page_Country.
CountryConfirm& CountryPanel::dialog() const { return *node().getInParents<Page_Country>()->Tran_Confirm; }
