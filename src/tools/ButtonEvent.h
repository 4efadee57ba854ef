#pragma once
// A panel with buttons that test the publisher's SDK. Open it with ./run --sdk-panel. The results are in the log.
#include "layouts/ButtonEvent.h"
#include "sdk/KestoSDK.h"
#include "ui/Rows.h"

class ButtonEvent : public layout::ButtonEvent<> {
public:
  static inline StoreType TestStoreType = StoreType::Google;
  static inline std::vector<KestoSDK::PurchaseProductData> TempProductList;  // products that the latest query returned

  struct Handler {
    const char* name;
    void (*click)();
  };
  static const std::vector<Handler>& handlers();

private:
  struct SolButton : UIBase {
    Text Txt_name{this, "Txt_name"};
  };
  RowTemplate<SolButton> Sol_button{this, "Tran_buttons/Sol_button"};
  Rows<SolButton> buttons_{Sol_button};

  void OnLoadedUIObj() override;
};
