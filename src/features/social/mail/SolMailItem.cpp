/*
 * Fills one row of the mail list from a CLS_MailInfo. Each call sets all parts of the row, so
 * nothing remains of a mail that it showed before.
 */
#include "features/social/mail/SolMailItem.h"

#include "app/Util.h"
#include "features/social/mail/mail_kinds.h"
#include "resources/LoadSpriteManager.h"

void SolMailItem::setData(const CLS_MailInfo& mail, bool isOpen) {
  Id = mail.Id;
  Txt_MailItemName.show(mail.Readed ? mail.Title : Util::StringFormat("LangIns20190521_107", mail.Title));
  Txt_ItemHairMan.say("LangMail_05");
  // For mails that the player has sent, the other party is the receiver.
  Txt_MailItemHairMan->setPlain(mail.Sended ? mail.ReceiveName : mail.SenderName);
  Txt_MailItemDate.show(fmt::format("{} - {} - {}", mail.CreateTime.Year(), mail.CreateTime.Month(), mail.CreateTime.Day()));

  const bool report = isBattleReport(mail.MailType);
  Img_MailIteAccessory.setActive(report || holdsSomething(mail));
  // The result of a battle takes precedence: a report with attachments shows victory or defeat,
  // not the attachment icon.
  LoadSpriteManager::Instance().setImageSprite(&*Img_MailIteAccessory,
                                               !report                ? "ui_yj_fujian"
                                               : isWon(mail.MailType) ? "ui_yj_zb_sheng"
                                                                      : "ui_yj_zb_bai",
                                               true);
  Img_MailItemSelected.setActive(isOpen);
}
