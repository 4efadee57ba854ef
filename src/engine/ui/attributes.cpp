/*
 * Turns the text attributes of a control into changes of its node and components. Two tables map
 * attribute names to functions: those for position and size only collect values in a Place, the
 * others act on the node at once. applyAttributes() goes through the attributes in their given
 * order, then completes the Place with the size of a sprite and sets the node's rectangle. A value
 * that can't be used throws Unusable, which becomes a message in the result, and the next
 * attribute is still applied.
 */
#include "engine/ui/attributes.h"

#include <fmt/format.h>

#include <functional>
#include <glm/gtc/quaternion.hpp>
#include <map>

#include "engine/markup.h"
#include "engine/split.h"
#include "engine/ui/alpha_group.h"
#include "engine/ui/button.h"
#include "engine/ui/canvas.h"
#include "engine/ui/dropdown.h"
#include "engine/ui/exit.h"
#include "engine/ui/fit.h"
#include "engine/ui/image.h"
#include "engine/ui/input.h"
#include "engine/ui/layout.h"
#include "engine/ui/layout_item.h"
#include "engine/ui/motion.h"
#include "engine/ui/scroll_view.h"
#include "engine/ui/scrollbar.h"
#include "engine/ui/second_tap.h"
#include "engine/ui/slider.h"
#include "engine/ui/text.h"
#include "engine/ui/toggle.h"

namespace ui {

namespace {

// --- values -----------------------------------------------------------------------------------------------------------

using markup::choice, markup::number, markup::Unusable, markup::words, markup::yes;

// A single number counts for both coordinates: "2" gives (2, 2), and "2 3" gives (2, 3).
glm::vec2 pair(std::string_view text) {
  const auto parts = words(text);
  if (parts.size() == 1) return glm::vec2(number(parts[0]));
  if (parts.size() == 2) return {number(parts[0]), number(parts[1])};
  throw Unusable("one or two numbers are needed");
}

// Reads one number for all sides, or four for left, right, top and bottom.
Layout::Padding sides(std::string_view text) {
  const auto parts = words(text);
  if (parts.size() == 1) return {number(parts[0]), number(parts[0]), number(parts[0]), number(parts[0])};
  if (parts.size() == 4) return {number(parts[0]), number(parts[1]), number(parts[2]), number(parts[3])};
  throw Unusable("one number is needed, or four: left right top bottom");
}

// The names match the values of Align one to one; shareOf() later turns them into coordinates.
Align align(std::string_view text) {
  return choice<Align>(text, {{"top-left", Align::TopLeft},
                              {"top", Align::Top},
                              {"top-right", Align::TopRight},
                              {"left", Align::Left},
                              {"center", Align::Center},
                              {"right", Align::Right},
                              {"bottom-left", Align::BottomLeft},
                              {"bottom", Align::Bottom},
                              {"bottom-right", Align::BottomRight}});
}

// A choice for each of the two axes. The attribute "direction" uses it, too, with width for
// horizontal and height for vertical.
struct Axes {
  bool width, height;
};
Axes axes(std::string_view text) {
  return choice<Axes>(text,
                      {{"both", {true, true}}, {"width", {true, false}}, {"height", {false, true}}, {"none", {false, false}}});
}

// --- position and size ------------------------------------------------------------------------------------------------

struct Place {
  // Point of the parent that the object is attached to. It is also the pivot if none is given.
  Align anchor = Align::Center;
  // Not set until the attribute "pivot" is read, so that rect() can tell a chosen pivot from a
  // missing one.
  std::optional<glm::vec2> pivot;
  glm::vec2 at{0}, size{100, 100};
  // Axes on which the object stretches with its parent. On these, rect() ignores `at` and `size`
  // and uses the margin; on the others, it ignores the margin.
  Axes fill{false, false};
  Layout::Padding margin;

  // Combines the collected values once all attributes are read, because the result for an axis
  // depends on several of them and they can come in any order. Without `fill`, both anchors are
  // the same point and sizeDelta is the size itself.
  Rect rect() const {
    const glm::vec2 share = shareOf(anchor), low(margin.left, margin.bottom), high(margin.right, margin.top);
    Rect rect{.anchorMin = share, .anchorMax = share, .pivot = pivot.value_or(share), .anchoredPosition = at, .sizeDelta = size};
    for (const int axis : {0, 1}) {
      if (!(axis == 0 ? fill.width : fill.height)) continue;
      rect.anchorMin[axis] = 0;
      rect.anchorMax[axis] = 1;
      // On a filled axis, the pivot moves to the middle unless one was given, whatever the anchor
      // is.
      if (!pivot) rect.pivot[axis] = 0.5f;
      // With the anchors at 0 and 1, sizeDelta is the difference to the parent's size. Margins of
      // 30 on the left and 10 on the right give -40.
      rect.sizeDelta[axis] = -low[axis] - high[axis];
      // The position is that of the pivot, so it depends on the size and pivot set above. With
      // margins of 30 and 10 and the pivot at 0.5, it is 30 - 40 * 0.5 = 10: the middle lies 10 to
      // the right of the parent's middle.
      rect.anchoredPosition[axis] = low[axis] + rect.sizeDelta[axis] * rect.pivot[axis];
    }
    return rect;
  }
};

using PlaceWriter = std::function<void(Place&, std::string_view)>;
// These functions write to the Place only and never touch the node. "width" and "height" overwrite
// one axis of "size", so if both are given, the later attribute wins.
const std::map<std::string_view, PlaceWriter> placeWriters{
    {"anchor", [](Place& place, std::string_view value) { place.anchor = align(value); }},
    {"pivot", [](Place& place, std::string_view value) { place.pivot = pair(value); }},
    {"at", [](Place& place, std::string_view value) { place.at = pair(value); }},
    {"size", [](Place& place, std::string_view value) { place.size = pair(value); }},
    {"width", [](Place& place, std::string_view value) { place.size.x = number(value); }},
    {"height", [](Place& place, std::string_view value) { place.size.y = number(value); }},
    {"fill", [](Place& place, std::string_view value) { place.fill = axes(value); }},
    {"margin", [](Place& place, std::string_view value) { place.margin = sides(value); }},
};

// --- appearance -------------------------------------------------------------------------------------------------------

template <class T>
T& control(Node& node) {
  // For attributes that make sense only with a certain component. It isn't added if it is missing;
  // the exception ends up as a message for this attribute.
  if (auto* found = node.get<T>()) return *found;
  throw Unusable("this kind of control doesn't have it");
}

// The styles decide what counts as a colour; a text they don't know is refused with a message that
// quotes it.
Color color(std::string_view text, const Styles& styles) {
  if (const auto color = styles.color(text)) return *color;
  throw Unusable(fmt::format("\"{}\" isn't a colour: use #RRGGBB, #RRGGBBAA or a name from styles.xml", text));
}

using Writer = std::function<void(Node&, std::string_view, const Styles&)>;

// Makes a Writer from a function that changes the settings of a Layout. The change goes through
// Layout::change(), and an object without a Layout is refused by control().
template <class Change>
Writer layout(Change change) {
  return [change](Node& node, std::string_view value, const Styles&) {
    control<Layout>(node).change([&](Layout::Settings& settings) { change(settings, value); });
  };
}

// These functions act on the node at once, in the order of the attributes. Those that call
// getOrAdd() create a missing component, while those that call control() refuse the attribute. A
// name that is in placeWriters as well would never be looked up here.
const std::map<std::string_view, Writer> writers{
    // attributes of all objects
    {"hidden", [](Node& node, auto value, auto&) { node.setActive(!yes(value)); }},
    {"tag", [](Node& node, auto value, auto&) { node.tag = value; }},
    {"scale", [](Node& node, auto value, auto&) { node.setScale({pair(value), 1}); }},
    {"turn",
     [](Node& node, auto value, auto&) { node.setRotation(glm::angleAxis(glm::radians(number(value)), glm::vec3(0, 0, 1))); }},
    {"opacity", [](Node& node, auto value, auto&) { node.getOrAdd<AlphaGroup>().setAlpha(number(value)); }},
    {"motion", [](Node& node, auto value, auto&) { node.getOrAdd<Motion>().seconds = number(value); }},
    {"zoom", [](Node& node, auto value, auto&) { node.getOrAdd<Motion>().zoom = pair(value); }},
    {"fade", [](Node& node, auto value, auto&) { node.getOrAdd<Motion>().fade = pair(value); }},
    {"spin", [](Node& node, auto value, auto&) { node.getOrAdd<Motion>().spin = pair(value); }},
    {"repeat", [](Node& node, auto value, auto&) { node.getOrAdd<Motion>().repeat = yes(value); }},
    {"order",
     [](Node& node, auto value, auto&) {
       // The order belongs to a Canvas, so the object gets one if it has none. The next line can
       // use get() without a check for that reason.
       node.getOrAdd<Canvas>().setOverrideSorting(true);
       node.get<Canvas>()->setOrder(int(number(value)));
     }},
    {"grow", [](Node& node, auto value, auto&) { node.getOrAdd<LayoutItem>().grow = number(value); }},
    {"exit", [](Node& node, auto value, auto&) { node.getOrAdd<Exit>().setEnabled(yes(value)); }},
    {"costly",
     [](Node& node, auto value, auto&) {
       // The component's presence is the whole setting. "no" adds nothing, but doesn't remove a
       // component that is already there.
       if (yes(value)) node.getOrAdd<Costly>();
     }},
    {"free", [](Node& node, auto value, auto&) { node.getOrAdd<LayoutItem>().ignored = yes(value); }},

    // attributes of visible objects, most of them for images
    {"color", [](Node& node, auto value, auto& styles) { control<Graphic>(node).setColor(color(value, styles)); }},
    {"hit", [](Node& node, auto value, auto&) { control<Graphic>(node).setHit(yes(value)); }},
    {"gray", [](Node& node, auto value, auto&) { control<Graphic>(node).setEffect(yes(value) ? Effect::Gray : Effect::None); }},
    {"sprite", [](Node& node, auto value, auto&) { control<Image>(node).setSprite(value); }},
    {"opaque", [](Node& node, auto value, auto&) { control<Image>(node).setOpaque(yes(value)); }},
    {"ratio", [](Node& node, auto value,
                 auto&) { control<Image>(node).setKeepRatio(choice<bool>(value, {{"keep", true}, {"free", false}})); }},
    {"tiled",
     [](Node& node, auto value, auto&) { control<Image>(node).setKind(yes(value) ? Image::Kind::Tiled : Image::Kind::Simple); }},
    {"part", [](Node& node, auto value, auto&) { control<Image>(node).setFill(number(value)); }},
    {"from",
     [](Node& node, auto value, auto&) {
       using enum Image::Fill;
       // The attribute names the side where the filling starts, and the enum the direction in
       // which it grows. So "left" becomes Right, and "bottom" becomes Up.
       control<Image>(node).setFillDirection(choice<Image::Fill>(value, {{"left", Right},
                                                                         {"right", Left},
                                                                         {"bottom", Up},
                                                                         {"top", Down},
                                                                         {"clockwise", Clockwise},
                                                                         {"counterclockwise", CounterClockwise}}));
     }},

    // attributes of texts
    {"text", [](Node& node, auto value, auto&) { control<Text>(node).setText(std::string(value)); }},
    {"font",
     [](Node& node, auto value, auto&) {
       // Weight and size can come in any order, and either can be left out: "bold 24" and "24
       // bold" do the same. Each word is applied at once, so the words before an unusable one keep
       // their effect.
       for (const auto word : words(value))
         if (word == "bold" || word == "regular") control<Text>(node).setBold(word == "bold");
         else control<Text>(node).setFontSize(int(number(word)));
     }},
    {"align",
     [](Node& node, auto value, auto&) {
       // The same attribute serves two kinds of objects. If an object has both a Text and a
       // Layout, only the text is aligned.
       if (auto* text = node.get<Text>()) text->setAlignment(align(value));
       else control<Layout>(node).change([&](auto& settings) { settings.align = align(value); });
     }},
    {"line", [](Node& node, auto value, auto&) { control<Text>(node).setLineSpacing(number(value)); }},
    {"letter-spacing", [](Node& node, auto value, auto&) { control<Text>(node).setLetterSpacing(number(value)); }},
    {"wrap", [](Node& node, auto value, auto&) { control<Text>(node).setWrap(yes(value)); }},
    {"shrink", [](Node& node, auto value, auto&) { control<Text>(node).setShrink(int(number(value))); }},
    {"outline",
     [](Node& node, auto value, auto& styles) {
       // The value is a colour and, if wanted, a width, which is 1 if it is missing.
       const auto parts = words(value);
       // "none" must be tested first, as it would otherwise be looked up as a colour.
       if (value == "none") control<Text>(node).setOutline({});
       else if (parts.empty()) throw Unusable("a colour is needed, and a width");
       else control<Text>(node).setOutline(Text::Outline{color(parts[0], styles), parts.size() > 1 ? number(parts[1]) : 1});
     }},
    {"gradient",
     [](Node& node, auto value, auto& styles) {
       const auto parts = words(value);
       // Both colours are required, and the check must come before parts[0] and parts[1] are read.
       if (parts.size() != 2) throw Unusable("two colours are needed: top and bottom");
       control<Text>(node).setGradient(Text::Gradient{color(parts[0], styles), color(parts[1], styles)});
     }},

    // attributes of rows, columns and grids
    {"gap", layout([](auto& settings, auto value) { settings.spacing = pair(value); })},
    {"padding", layout([](auto& settings, auto value) { settings.padding = sides(value); })},
    {"cell", layout([](auto& settings, auto value) { settings.cell = pair(value); })},
    {"count", layout([](auto& settings, auto value) { settings.constraint = int(number(value)); })},
    {"columns-first", layout([](auto& settings, auto value) { settings.columnsFirst = yes(value); })},
    {"stretch", layout([](auto& settings, auto value) { settings.stretch = yes(value); })},
    {"fit",
     [](Node& node, auto value, auto&) {
       // "cover" isn't a choice of axes, so it is handled before axes() reads the value. It goes
       // to a Fit even if the object has a Layout.
       if (value == "cover") return node.getOrAdd<Fit>().setCover();
       const auto [width, height] = axes(value);
       // A Layout can fit its object's size itself, so a Fit is only added to objects without one.
       if (auto* layout = node.get<Layout>())
         layout->change([&](auto& settings) { settings.fitWidth = width, settings.fitHeight = height; });
       else node.getOrAdd<Fit>().set(width, height);
     }},

    // attributes of controls
    {"usable",
     [](Node& node, auto value, auto&) {
       // Takes the first of these controls that the node has. The last case uses control(), so an
       // object with none of them yields a message.
       if (auto* button = node.get<Button>()) button->setInteractable(yes(value));
       else if (auto* slider = node.get<Slider>()) slider->setInteractable(yes(value));
       else if (auto* toggle = node.get<Toggle>()) toggle->setInteractable(yes(value));
       else control<Input>(node).setInteractable(yes(value));
     }},
    {"press",
     [](Node& node, auto value, auto&) {
       using enum Button::Transition;
       control<Button>(node).setTransition(choice<Button::Transition>(value, {{"tint", Tint}, {"none", None}}));
     }},
    {"on", [](Node& node, auto value, auto&) { control<Toggle>(node).setOn(yes(value)); }},
    {"allow-none", [](Node& node, auto value, auto&) { node.getOrAdd<ToggleGroup>().allowNone = yes(value); }},
    {"range", [](Node& node, auto value, auto&) { control<Slider>(node).setRange(pair(value).x, pair(value).y); }},
    {"whole", [](Node& node, auto value, auto&) { control<Slider>(node).setWhole(yes(value)); }},
    {"value",
     [](Node& node, auto value, auto&) {
       // Scrollbar and Slider share this attribute; if neither is there, control() reports it.
       if (auto* bar = node.get<Scrollbar>()) bar->setValue(number(value));
       else control<Slider>(node).setValue(number(value));
     }},
    {"direction",
     [](Node& node, auto value, auto&) {
       // `across` is the horizontal axis and `along` the vertical one. "vertical" gives false and
       // true, "both" gives true twice.
       const auto [across, along] =
           choice<Axes>(value, {{"horizontal", {true, false}}, {"vertical", {false, true}}, {"both", {true, true}}});
       // A slider or scrollbar has a single direction, so only `along` matters to it, and "both"
       // has the same effect as "vertical". A ScrollView keeps the two axes apart.
       if (auto* slider = node.get<Slider>()) return slider->setVertical(along);
       if (auto* bar = node.get<Scrollbar>()) return bar->setVertical(along);
       control<ScrollView>(node).horizontal = across;
       control<ScrollView>(node).vertical = along;
     }},
    {"elastic", [](Node& node, auto value, auto&) { control<ScrollView>(node).elastic = yes(value); }},
    {"accepts",
     [](Node& node, auto value, auto&) {
       using enum Input::Kind;
       // choice() turns the word into one of the three kinds; "numbers" stands for Number.
       control<Input>(node).setKind(choice<Input::Kind>(value, {{"any", Any}, {"numbers", Number}, {"password", Password}}));
     }},
    {"limit", [](Node& node, auto value, auto&) { control<Input>(node).setLimit(int(number(value))); }},
    {"many-lines", [](Node& node, auto value, auto&) { control<Input>(node).setManyLines(yes(value)); }},
    {"options",
     [](Node& node, auto value, auto&) {
       // The options are separated by "|", so they can contain spaces: "Very low|High" gives two
       // options.
       const auto options = split(value, '|');
       control<Dropdown>(node).setOptions({options.begin(), options.end()});
     }},
};

}  // namespace

// Returns true for attributes that are only used by the build. They name the control's C++ class (scripts/controls.py).
static bool isForBuild(std::string_view name) { return name == "row" || name == "widget" || name == "as"; }

// Checks the name alone, without a node. An attribute accepted here can still fail in
// applyAttributes() if its value is unusable or the node lacks the component.
bool isAttribute(std::string_view name) {
  return name == "name" || name == "class" || isForBuild(name) || placeWriters.contains(name) || writers.contains(name);
}

// Goes through the attributes first and sets the rectangle last, because the sprite, the margins
// and the size can come in any order. Problems are collected and don't stop the work, so the node
// always gets a rectangle, by default one of 100 x 100 in the middle of its parent.
std::vector<std::string> applyAttributes(Node& node, const Attributes& attributes, const Styles& styles) {
  std::vector<std::string> problems;
  Place place;
  Axes sized{false, false};
  for (const auto& [name, value] : attributes) {
    if (name == "name" || isForBuild(name)) continue;
    if (name == "class") {
      // Only checks that the classes exist. The attributes they contain aren't applied here.
      for (const auto style : words(value))
        if (!styles.has(style)) problems.push_back(fmt::format("there is no class {} in styles.xml", style));
      continue;
    }
    // The try block is inside the loop, so an unusable value costs only its own attribute.
    // Exceptions of other types leave the function.
    try {
      if (const auto writer = placeWriters.find(name); writer != placeWriters.end()) {
        writer->second(place, value);
        // Reached only if the writer didn't throw. An unusable "width" therefore counts as
        // missing, and the size of the content can still take its place.
        sized.width = sized.width || name == "size" || name == "width";
        sized.height = sized.height || name == "size" || name == "height";
      } else if (const auto look = writers.find(name); look != writers.end()) {
        look->second(node, value, styles);
      } else {
        problems.push_back("there is no attribute " + name);
      }
    } catch (const Unusable& problem) {
      problems.push_back(name + ": " + problem.what());
    }
  }
  // Without a size attribute, an image gets the size of its sprite, and a text the size of its letters. If the text changes
  // later, its size changes, too.
  if (const auto* image = node.get<Image>(); image && image->sprite()) {
    // Each axis is decided on its own: with a sprite of 200 x 80 and width="50", the object
    // becomes 50 x 80. The ratio isn't kept here. On a filled axis, rect() ignores this size.
    if (!sized.width) place.size.x = image->preferredSize().x;
    if (!sized.height) place.size.y = image->preferredSize().y;
  }
  node.setRect(place.rect());
  // An axis is fitted to the text only if neither a size nor `fill` determines it. With
  // width="300" alone, the width stays and the height follows the text.
  const Axes fits{!sized.width && !place.fill.width, !sized.height && !place.fill.height};
  // A Fit that the attribute "fit" has already added is left alone, so an explicit choice wins
  // over this default, even "none".
  if (node.get<Text>() && !node.get<Fit>() && (fits.width || fits.height)) node.add<Fit>().set(fits.width, fits.height);
  return problems;
}

}  // namespace ui
