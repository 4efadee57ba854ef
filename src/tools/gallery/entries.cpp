/*
 * Gallery samples for number entry, a warning and a help page, each opened by a click.
 */
#include "engine/ui/layouts.h"
#include "tools/GalleryPage.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_UpLvPrompt.h"
#include "ui/Page_help.h"

static const GalleryItem keypad{
    "Page_numerKeyBoard", [](GalleryPage& page) {
      for (const int y : {0, 1, 2, 3}) {
        Node& place = page.place("a number up to 9999", {900, 90});
        Node& field = ui::layouts().add("button", "Btn_number", place, "plain");
        auto& number = *ui::layouts().add("text", "Txt_number", field, "caption").get<ui::Text>();
        number.setText(std::to_string(y));
        // field and number are references to nodes, so capturing them by reference reaches the
        // nodes themselves after the loop has moved on. y is a local of the loop and must not be
        // used in here.
        page.setOnClick(
            [&] { MainManager::UI().ShowNumKeyBoard(field, 0, 9999, [&](const std::string& text) { number.setText(text); }); },
            field);
      }
    }};

static const GalleryItem warnings{"Page_UpLvPrompt", [](GalleryPage& page) {
                                    page.button("a warning", [] {
                                      MainManager::OpenUI().OpenWith("Page_UpLvPrompt", PopUpLvData{.Content = "升级后无法还原"});
                                    });
                                  }};

static const GalleryItem rules{
    "Page_help", [](GalleryPage& page) { page.button("the rules of a feature", [] { Page_help::Open("901017"); }); }};
