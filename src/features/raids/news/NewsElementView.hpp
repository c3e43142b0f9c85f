/*
 * Shows one attack, both as a row of the news panel and inside the notification that drops in.
 */
#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "features/raids/BotsNewsData.hpp"

namespace Features::Raids {

// Who has attacked, when, and what he has taken.
class NewsElementView final : public engine::Component {
public:
    void Initialize(const BotsNewsData& news);

private:
    // _timerText may be empty; _nameText must be set, and _moneyStolenText too for news with
    // stolen money.
    engine::Ref<engine::Text> _nameText, _moneyStolenText, _timerText;
    engine::Ref<engine::Image> _playerImage;
    BOOST_DESCRIBE_CLASS(NewsElementView, (), (), (), (_nameText, _moneyStolenText, _timerText, _playerImage))
};

}
