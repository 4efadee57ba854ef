/*
 * Draws one chat message, on the right if the player wrote it and otherwise on the left, and
 * reacts to taps on it. SetData() stores the message and sets `Uid` before isOwn() is asked,
 * because the side depends on it. It also undoes what an earlier message left in the row, such as
 * link colours or the playing mark.
 */
#include "features/social/chat/SolChatItem.h"

#include <algorithm>

#include "data/lord.h"
#include "features/social/chat/place_link.h"
#include "handlers/Friend.h"
#include "sdk/IMManager.h"
#include "sdk/record_json.h"
#include "stores/chat_store.h"
#include "ui/LinkLine.h"
#include "ui/LordHead.h"

void SolChatItem::OnLoadedUIObj() {
  setOnClick([this] { ClickHead(); }, left.icon);
  for (auto* each : {&left, &right}) {
    setOnClick([this] { tapped(); }, each->bubble);
    // Keeps the layout's colours before SetData() changes them, so that a row that has shown a
    // link can get them back.
    each->defaultBubbleColor = each->bubble->color();
    each->defaultTextColor = each->text->color();
  }
}

bool SolChatItem::isOwn() const { return lord().Puid == Uid; }

void SolChatItem::SetData(const ChatMessage& data, EChatRoomType room) {
  msgData = data;
  Uid = IMManager::GetChatUserGameID(data.sender);
  left.root.setActive(!isOwn());
  right.root.setActive(isOwn());

  const auto& shown = side();
  const auto card = recordJson::parse<ChatParam>(data.param);
  MainManager::LoadSprite().setImageSprite(*shown.icon, lordHead(card.headIndex));
  shown.name->setPlain(card.name);
  // Links work only in the clan's room. In other chats, the same text is shown as it was written.
  const bool voice = data.body == ChatMessage::Body::Voice,
             link = !voice && room == EChatRoomType::GUILDE && PlaceLink::isLink(data.text);
  if (voice) shown.text->setPlain(fmt::format("{}''", data.duration));
  else if (link) shown.text->setText(UIDataManager::ReplaceChatJumpStr(data.text));
  else shown.text->setPlain(data.text);
  // The text of a link to a place on the map has colours that need a dark background.
  constexpr Color board{64, 46, 36};
  shown.bubble->setColor(link ? board : shown.defaultBubbleColor);
  shown.text->setColor(link ? Color::white : shown.defaultTextColor);
  // Removes the line of an earlier link, because tapped() recognises a link by the presence of a
  // LinkLine.
  if (auto* line = shown.text.node().get<LinkLine>(); line && !link) line->RemoveSelf();
  if (link) shown.text.node().getOrAdd<LinkLine>().ClickEvent = [this] { tapped(); };
  shown.voice.setActive(voice);
  shown.playing.setActive(false);

  constexpr float widest = 700, margins = 44, voiceWidth = 160;
  // A text 300 wide gets a bubble of 344. From 656 on, the bubble stays at 700.
  const float width = voice ? voiceWidth : std::min(shown.text->preferredWidth() + margins, widest);
  shown.bubble.node().changeRect([&](Rect& rect) { rect.sizeDelta.x = width; });
}

// Plays a voice message, or opens the place on the map to which a text message links.
void SolChatItem::tapped() {
  if (msgData.body == ChatMessage::Body::Voice) {
    auto& chat = MainManager::Im();
    chat.PlayAudio(chat.GetLocalVoicePath(msgData.reqID), msgData.reqID);
    // The mark stays on until PlayCompleted() or the next SetData() turns it off.
    side().playing.setActive(true);
  } else if (side().text.node().get<LinkLine>()) {
    PlaceLink::follow(msgData.text);
  }
}

void SolChatItem::PlayCompleted() { side().playing.setActive(false); }

void SolChatItem::ClickHead() {
  if (Uid != 0) GameMsgHandler::GetPlayerData(Uid);
}
