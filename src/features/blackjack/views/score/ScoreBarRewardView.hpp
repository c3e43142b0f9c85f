#pragma once

#include "engine/drawing/Text.hpp"

namespace Features::BlackJack {

// A mark of the score bar: the hand's value that pays.
class ScoreBarRewardView final : public engine::Component {
public:
    int Counter = 0;
    engine::Ref<engine::Transform> ScalableRoot;
    void Init(std::string rewardText) { _rewardText->SetText(std::move(rewardText)); }

private:
    engine::Ref<engine::Text> _rewardText;
    BOOST_DESCRIBE_CLASS(ScoreBarRewardView, (), (Counter, ScalableRoot), (), (_rewardText))
};

}
