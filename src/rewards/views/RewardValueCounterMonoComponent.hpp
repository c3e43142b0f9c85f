#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/tasks/Task.hpp"

namespace Rewards {

// Counts a number up or down before the player's eyes.
class RewardValueCounterMonoComponent final : public engine::Component {
public:
    // Ends on exactly the target. When the token is cancelled, the number stays where it is.
    engine::Task<> StartValueEnumerator(std::int64_t startValue, std::int64_t targetValue, float duration,
                                        engine::CancellationToken token);
    void SetPointsText(std::int64_t targetCounter);

private:
    engine::Ref<engine::Text> _valueText;
    std::int64_t _currentCountValue = 0;

    BOOST_DESCRIBE_CLASS(RewardValueCounterMonoComponent, (), (), (), (_valueText))
};

}
