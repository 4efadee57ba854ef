#pragma once
// Groups of mail types. Each kind of battle has two values in EMailType: an even one for a victory, an odd one for a defeat.
#include "protocol/social/Mail.h"

inline bool isBattleReport(EMailType type) {
  return type >= EMailType::战报邮件征讨匪寇胜利 && type <= EMailType::战报邮件流亡军支援失败;
}
inline bool isWon(EMailType type) { return isBattleReport(type) && int(type) % 2 == 0; }
inline bool isOfBandits(EMailType type) {
  return type == EMailType::战报邮件征讨匪寇胜利 || type == EMailType::战报邮件征讨匪寇失败;
}
inline bool isScoutReport(EMailType type) { return type >= EMailType::侦查邮件被侦查 && type <= EMailType::侦查邮件侦查失败; }

inline bool holdsSomething(const CLS_MailInfo& mail) { return mail.HasAttachments && !mail.Got; }
