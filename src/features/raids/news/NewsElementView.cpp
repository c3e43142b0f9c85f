/*
 * Puts one attack record into the texts and the picture of a template, once for each call of
 * Initialize().
 */
#include "features/raids/news/NewsElementView.hpp"

#include "features/raids/news/PassedTimeText.hpp"
#include "foundation/text/PlayerNameConverter.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "foundation/values/CurrentTime.hpp"

namespace Features::Raids {

using Foundation::TextToLettersConverter;

void NewsElementView::Initialize(const BotsNewsData& news) {
    _nameText->SetText(Foundation::PlayerNameConverter::FormatName(news.FakePlayer.Name, 8));
    _playerImage->SetSprite(news.FakePlayer.Icon);
    if (news.MoneyStolen != 0) // otherwise the template's own words stay
        _moneyStolenText->SetText(TextToLettersConverter::FormatWithSpace(news.MoneyStolen));
    // A template may do without the time. Where it has one, the text is worked out here from the
    // present moment and doesn't count on by itself.
    if (_timerText)
        _timerText->SetText(PassedTimeText(Foundation::CurrentTime::Now() - engine::DateTime(news.DateTime)));
}

}
