#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"

namespace Features::BlackJack {

// What one value of a hand pays.
class BlackJackRulesRewardView final : public engine::Component {
public:
    int ScoreCount() const { return _scoreCount; }
    void Initialize(std::string text) { _rewardText->SetText(std::move(text)); }
    // Shows another card until ResetSprite.
    void SetSprite(engine::SpriteHandle sprite);
    void ResetSprite();

private:
    int _scoreCount = 0;
    engine::Ref<engine::Text> _rewardText;
    engine::Ref<engine::Image> _cardIcon;
    engine::SpriteHandle _cachedSprite;
    BOOST_DESCRIBE_CLASS(BlackJackRulesRewardView, (), (), (), (_scoreCount, _rewardText, _cardIcon))
};

}
