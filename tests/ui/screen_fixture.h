/*
 * WithScreen opens Page_Test and gives tests its manager, page and root node. These members are
 * initialised in this order, and each needs the one before it.
 */
#pragma once
// Opens an empty screen for tests of widgets.
#include "app_fixture.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

class Page_Test : public UIBase {};

class WithScreen : public WithApp {
protected:
  UIManager& manager = MainManager::UI();
  UIBase& page = openPage();
  Node& place = *page.mUIShowObj;

  template <class Component>
  static Component& part(const UIBase& widget, std::string_view path) {
    return *widget.mUIShowObj->find(path)->get<Component>();
  }

private:
  UIBase& openPage() {
    static const Screen<Page_Test> screen;
    manager.OpenUI<Page_Test>(EUIOderType::SupUI);
    frames(2);
    return *manager.GetTargetUI("Page_Test");
  }
};
