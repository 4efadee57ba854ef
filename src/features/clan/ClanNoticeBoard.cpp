// Panel that shows the clan's latest events, and two texts that the leader can edit: the clan's manifesto and a notice.
#include "layouts/ClanNoticeBoard.h"

#include "engine/ui/plain.h"
#include "features/clan/ClanPanel.h"
#include "handlers/Guild.h"

namespace {

using namespace clan;

// The event types that SetClanMainEventItem() can put into words. The table is searched by type,
// so its order doesn't matter.
struct EventWords {
  EGameLogType type;
  // `kind` and `line`: text keys for the event's kind and description. `colour`: colour of the kind; null: default colour
  const char *colour, *kind, *line;
};

constexpr EventWords eventWords[]{
    {EGameLogType::加入势力, "9CF33FFF", "LangIns_0222_58", "LangIns_0222_59"},
    {EGameLogType::脱离势力, "FE2F2FFF", "LangIns_0222_60", "LangIns_0222_62"},
    {EGameLogType::被踢出势力, "FE2F2FFF", "LangIns_0222_60", "LangIns_0222_61"},
    {EGameLogType::任命太守, "FFFE81FF", "LangIns_0222_55", "LangIns_0222_56"},
    {EGameLogType::撤销太守, "FFFE81FF", "LangIns_0222_55", "LangIns_0222_57"},
    {EGameLogType::诸侯禅让, nullptr, "ShiLi_ZhuHou_1", "ShiLi_ZhuHouDes_1"},
    {EGameLogType::诸侯弹劾, nullptr, "ShiLi_ZhuHou_2", "ShiLi_ZhuHouDes_2"},
};

}  // namespace

class SolClanMainEvent : public layout::SolClanMainEvent<> {
public:
  // Fills one row of the event list. An event type that isn't in the table gets empty texts and
  // shows only its time.
  void SetClanMainEventItem(const CLS_GameLog& log) {
    std::string kind, line;
    if (const auto words = std::ranges::find(eventWords, log.GameLogType, &EventWords::type); words != std::end(eventWords)) {
      const auto first = ui::plain(argument(log, 0)), second = ui::plain(argument(log, 1));
      kind = LanguageManager::GetTextByKey(words->kind);
      if (words->colour) kind = getTextColorString(kind, words->colour);
      // A coloured event passes a text colour as the first argument, so the two values from the
      // log are the second and third. Without a colour they are the first and second. Changing
      // `colour` to or from null in the table therefore needs a `line` text with other argument
      // positions.
      line = words->colour ? Util::StringFormat(words->line, "FEC370FF", first, second)
                           : Util::StringFormat(words->line, first, second);
    }
    Txt_ClanEventType.show(kind);
    Txt_ClanEventInfo.show(line);
    Txt_ClanEventTime.show(ClanDataManager::TimeConversion(log.GameLogTime, false, true));
  }
};

class ClanNoticeBoard : public layout::ClanNoticeBoard<ClanPanel> {
public:
  void opened() override {
    for (const auto* field : {&Ipt_Clan_Main_Declaration, &Ipt_Clan_Main_Notice})
      (*field)->setInteractable(ClanDataManager::isLeader());
    ClanTogShow(Manifesto);
  }

private:
  // The values index `tabs`, so both must keep the same order: Notice is 1, and tabs[1] is
  // Tog_Clan_Notice.
  enum ClanTogType { Manifesto, Notice, Events };

  const std::array<const Toggle*, 3> tabs{&Tog_Clan_Declaration, &Tog_Clan_Notice, &Tog_Clan_Event};
  ScrollList<SolClanMainEvent> ScrollClanEvent{*this, Tran_Clan_Main_Event, Sol_Clan_Main_Event};

  ClanTogType openClanTogType = Manifesto;
  bool isSent_ = false;  // true after the leader has sent the text that he is editing

  // On the Events tab, field() and stored() fall back to the manifesto, whose input is hidden
  // then.
  const Input& field() const { return openClanTogType == Notice ? Ipt_Clan_Main_Notice : Ipt_Clan_Main_Declaration; }
  const std::string& stored() const { return openClanTogType == Notice ? own().Notice : own().Manifesto; }

  void OnLoadedUIObj() override {
    for (const auto tab : {Manifesto, Notice, Events}) setOnClick([this, tab] { ClanTogShow(tab); }, *tabs[tab]);
    for (const auto* input : {&Ipt_Clan_Main_Declaration, &Ipt_Clan_Main_Notice})
      setOnClick([this] { setEditing(ClanDataManager::isLeader()); }, *input);
    setOnClick([this] { ClickSaveBtn(); }, Btn_SaveEditorTxt);
    setOnClick([this] { ClickCloseSaveBtn(); }, Tran_SaveEditorTxt);
    // Editing ends only when the stored text equals the text sent; any other change of the clan's
    // data leaves it open. The active save button marks that editing is going on, so the second
    // step mustn't overwrite the input then. It runs after the first, which may just have hidden
    // the button.
    listen<ClanChanged>([this] {
      if (isSent_ && field()->text() == stored()) setEditing(false);
      if (!Btn_SaveEditorTxt.node().activeSelf()) field()->setText(stored());
    });
    listen(&ClanNoticeBoard::ClanEventR);
  }

  void ClanTogShow(ClanTogType type) {
    // Set first, because field() and stored(), which ClickCloseSaveBtn() uses below, depend on it.
    // Unsaved text on the tab that was left is replaced when that tab is shown again.
    openClanTogType = type;
    (*tabs[type])->setOn(true);
    for (const auto* tab : tabs)
      if (auto* label = tab->node().getBelow<ui::Text>())
        label->setColor(tab == tabs[type] ? Color{255, 255, 255} : Color{134, 139, 182});
    Ipt_Clan_Main_Declaration.setActive(type == Manifesto);
    Ipt_Clan_Main_Notice.setActive(type == Notice);
    // The list stays hidden until ClanEventR() receives the events.
    Tran_Clan_Main_Event.setActive(false);
    ClickCloseSaveBtn();
    if (type == Events) GameMsgHandler::SendRequestClanEvent();
  }

  void setEditing(bool editing) {
    isSent_ = false;
    Tran_SaveEditorTxt.setActive(editing);
    Btn_SaveEditorTxt.setActive(editing);
  }

  void ClickSaveBtn() {
    isSent_ = true;
    // The filtered text goes back into the input before it is sent, because the ClanChanged
    // handler compares the input with the stored text to see whether the change has arrived.
    field()->setText(LanguageManager::ReplaceBadwords(field()->text()));
    if (openClanTogType == Notice) GameMsgHandler::SendRequestModifyNotice(field()->text());
    else GameMsgHandler::SendRequestModifyManifesto(field()->text());
  }

  void ClickCloseSaveBtn() {
    field()->setText(stored());
    setEditing(false);
  }

  void ClanEventR(const G2C_Guild_ListLogRecord& answer) {
    // The player may have switched tabs before the answer came, so the list appears only if Events
    // is still open.
    Tran_Clan_Main_Event.setActive(openClanTogType == Events);
    ScrollClanEvent.show(answer.ListLog, &SolClanMainEvent::SetClanMainEventItem);
  }
};

// Puts a function that creates the panel into ClanPanel::all() at program start.
// Page_Clan::OnLoadedUIObj() calls it for the node with this name, and skips the panel if there is
// no such node.
const ClanPanel::Registration<ClanNoticeBoard> registration{"Tran_Clan_Board"};
