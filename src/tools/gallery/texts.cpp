/*
 * Shows sample texts in several styles, among them colour markup, Korean letters and a line with
 * coordinates that LinkLine handles.
 */
#include "engine/ui/fit.h"
#include "engine/ui/layouts.h"
#include "tools/GalleryPage.h"
#include "ui/LinkLine.h"

static const GalleryItem texts{
    "Texts", [](GalleryPage& page) {
      const auto write = [&](std::string_view caption, glm::vec2 size, std::string classes, std::string words) -> Node& {
        Node& text = ui::layouts().add("text", "Txt_sample", page.place(caption, size), std::move(classes));
        // Fit is switched off in both directions before the text is stretched over its place, so
        // the given size decides the box and not the words.
        text.getOrAdd<ui::Fit>().set(false, false);
        text.setRect(Rect::fill());
        text.get<ui::Text>()->setText(std::move(words));
        return text;
      };
      write("title", {300, 44}, "title", "群雄逐鹿");
      write("caption", {200, 44}, "caption", "确定");
      write("body", {420, 90}, "body", "建安五年，曹操与袁绍相持于官渡。主公可<color=#f0c768>派遣武将</color>前往支援。");
      write("small", {260, 30}, "small", "剩余 02:35:10");
      write("Korean", {300, 44}, "body", "삼국지 영웅들의 전쟁");
      write("LinkLine", {260, 60}, "body", "[虎牢关 120,88] 速来集结，共讨董卓！").add<LinkLine>();
    }};
