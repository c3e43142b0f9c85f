/*
 * Prepares the look of the shield reward before it's shown: the number on it, and which of two
 * sets of objects is visible.
 */
#pragma once

#include "engine/drawing/WorldText.hpp"

namespace Features::BlackJack {

// The shields that a pair has won, as they rise from the cards.
class BlackJackDoubleShieldViewMonoComponent final : public engine::Component {
public:
    // One shield needs no number.
    void Initialize(std::int64_t rewardCount) {
        // A count of 1 or less gives an empty text, 2 gives "2".
        _countText->SetText(rewardCount < 2 ? "" : std::to_string(rewardCount));
        // Back to full, in case an earlier showing faded the number out.
        _countText->SetAlpha(1);
    }
    // Exactly one set is on at a time, so each call also undoes the choice of the one before.
    void SetOverflowEffects(bool isShieldsMoreThenRequired) {
        for (const auto& view : _defaultShieldViews)
            view->SetActive(!isShieldsMoreThenRequired);
        for (const auto& view : _overflowShieldViews)
            view->SetActive(isShieldsMoreThenRequired);
    }

private:
    engine::Ref<engine::WorldText> _countText;
    std::vector<engine::Ref<engine::SceneObject>> _defaultShieldViews, _overflowShieldViews;
    BOOST_DESCRIBE_CLASS(BlackJackDoubleShieldViewMonoComponent, (), (), (),
                         (_countText, _defaultShieldViews, _overflowShieldViews))
};

}
